using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Ui.Buttons;

/// <summary>Remembers the direction of a swipe over its element; a slow drag is none.</summary>
public sealed class UiInputSwipeRegistrator : KelvoBehavior, IUiInputSwipeRegistrator, IPointerMove
{
    private int _minDeltaForSwipe = 15;
    private Vector2Int _swipeVector;

    /// <summary>Screen pixels in a sixtieth of a second, however fast the screen is.</summary>
    public int minDeltaForSwipe { get => _minDeltaForSwipe; set => _minDeltaForSwipe = value; }

    public Vector2Int swipeVector => _swipeVector;

    public void ResetSwipe() => _swipeVector = default;

    public void OnPointerMove(PointerEvent pointer)
    {
        if (_swipeVector != default)
            return;
        var delta = pointer.delta / (60 * frame.unscaledDeltaTime);
        _swipeVector = new Vector2Int(Direction(delta.X), Direction(delta.Y));
    }

    private int Direction(float delta) => delta > _minDeltaForSwipe ? 1 : delta < -_minDeltaForSwipe ? -1 : 0;
}
