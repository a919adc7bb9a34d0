using System.Numerics;
using Art.Table.Hud;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The cue ball, large enough to choose where the cue hits it.</summary>
public sealed class ControlSpinWidget : DragWidget, IPointerClick, IGrip, ISpinInputListener, ISpinView
{
    private const float Size = HudParts.SpinBallSize;

    private SpinBallPicture _aim;
    private RectTransform _dragZone;

    /// <summary>As wide as the mark can go.</summary>
    public RectTransform dragZoneTransform => _dragZone;
    public float aimZoneRadius => _dragZone.size.X / 2;
    public Vector3 defaultAimLocalPosition => Vector3.Zero;

    public void SetSpinPosition(Vector2 spinPosition) => _aim.spin = spinPosition;

    /// <summary>A mouse may click without the slightest movement.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.dragging)
            DragOnTheSpot(pointer.position);
    }

    bool IGrip.IsAt(Vector2 screenPoint) => true;

    protected override Node Build() => Box(Box().Size(Size * SpinBall.Reach, Size * SpinBall.Reach).Name("Zone").As(out _dragZone))
        .Size(Size, Size).As(out _aim).With<FilteredDrag>(static drag => drag.isImmediate = true);
}
