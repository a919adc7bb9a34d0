using System.Numerics;
using Art.Table.Hud;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The cue ball, large enough to choose where the cue hits it.</summary>
public sealed class ControlSpinWidget : KelvoBehavior, ISpinInputListener, ISpinView
{
    private const float Size = HudParts.SpinBallSize;

    private SpinBallPicture _aim;
    private FilteredDrag _filteredDrag;
    private RectTransform _dragZone;

    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onBeginDrag;
    public event Action<Vector2>? onEndDrag;

    /// <summary>As wide as the mark can go.</summary>
    public RectTransform dragZoneTransform => _dragZone;
    public float aimZoneRadius => _dragZone.size.X / 2;
    public Vector3 defaultAimLocalPosition => Vector3.Zero;

    public void SetSpinPosition(Vector2 spinPosition) => _aim.spin = spinPosition;

    protected override Node Build() => Box(Box().Size(Size * SpinBall.Reach, Size * SpinBall.Reach).Name("Zone").As(out _dragZone))
        .Size(Size, Size).As(out _aim).As(out _filteredDrag).Style(_ => _filteredDrag.isImmediate = true);

    protected override void OnEnabled()
    {
        _filteredDrag.onBeginDrag += OnBeginDrag;
        _filteredDrag.onDrag += OnDrag;
        _filteredDrag.onEndDrag += OnEndDrag;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onBeginDrag -= OnBeginDrag;
        _filteredDrag.onDrag -= OnDrag;
        _filteredDrag.onEndDrag -= OnEndDrag;
    }

    private void OnBeginDrag(Vector2 position) => onBeginDrag?.Invoke(position);

    private void OnDrag(Vector2 position, Vector2 delta) => onDrag?.Invoke(position, delta);

    private void OnEndDrag(Vector2 position) => onEndDrag?.Invoke(position);
}
