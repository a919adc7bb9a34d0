using QuarnMobile.MathHelpers;

namespace Common.Ui.Buttons;

/// <summary>Remembers the direction of a swipe until it is reset.</summary>
public interface IUiInputSwipeRegistrator
{
    Vector2Int swipeVector { get; }

    void ResetSwipe();
}
