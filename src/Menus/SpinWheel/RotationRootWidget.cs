/*
 * Turns pointer drags and frame time into the wheel's angle and shows the result. SetWheel creates
 * the motion object and the sectors, and must come before AllowDragging, as isFree then reads that
 * object. Pointer moves turn the wheel at once and are summed up; OnUpdate makes a speed of the
 * sum, adds the slow turning at rest, ticks the motion and poses the wheel. OnPointerUp decides if
 * that speed makes a click, and GetAndClearStartVelocity hands it to the spin.
 */
using System.Numerics;
using Art.Rewards;
using Client.Ui.Utilities.SpinWheelAngle;
using Client.Ui.Views.SpinWheel;
using Common.DataTypes;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.SpinWheel;

/// <summary>The wheel itself. At rest it turns slowly and can be dragged; a flick counts as a click.</summary>
public sealed class RotationRootWidget : KelvoBehavior, IUiInputClickRegistrator, IPointerDown, IPointerMove, IPointerUp, IGrip
{
    public const float Size = 820;

    /// <summary>The force of a flick is the speed at which the wheel is let go, as if gained in this time.</summary>
    private const float FlickSeconds = .1f;

    /// <summary>Over the logo the least movement would be a great angle.</summary>
    private const float LogoSize = 200;

    private readonly List<SectorWheelWidget> _sectors = [];
    private Surface _frame;
    private Surface _logo;
    private RectTransform _rotatingRoot;
    private SectorWheelWidget _sectorPrefab;
    private SectorPointerWidget _sectorPointerWidget;
    private WheelView? _wheelView;
    private Vector2? _lastPointerPosition;
    private float _draggedTurns;
    private float _lastVelocity;
    private bool _isAllowToDrag;

    public Utility spinWheelAngle { get; private set; }

    public IReadOnlyList<SectorWheelWidget> sectors => _sectors;

    public bool isClicked { get; private set; }

    public bool canDrag => _lastPointerPosition != null && isTurnable;

    public bool canAutoRotate => isFree && !canDrag && !isClicked;

    /// <summary>
    /// Any wheel but the basic one needs a ticket to be turned by hand. Neither pattern matches
    /// null, so nothing can be turned before SetWheel.
    /// </summary>
    private bool isTurnable => isFree && _wheelView is { type: WheelType.Basic } or { ticketsCount: > 0 };

    private bool isFree => _isAllowToDrag && spinWheelAngle.state == State.Idle;

    public void SetWheel(WheelView view)
    {
        _wheelView = view;
        var finish = view.type == WheelType.Premium ? WheelFinish.premium : WheelFinish.basic;
        // Braking from a maxSpeed of 1.5 within 3 seconds gives .5 turns per second squared. The
        // new object is idle at angle 0, which agrees with the pointer being hooked in sector 0.
        spinWheelAngle = new(view.rewardViews.Length, view.maxSpeed / view.decelerationDuration,
            view.forwardPointerDeviationOffset, view.backwardPointerDeviationOffset, view.pointerSpringForce);
        _frame.picture = new WheelFrame(finish);
        _logo.picture = new WheelLogo(finish);
        _sectorPointerWidget.Prepare(view, finish);
        _sectors.Clear();
        _rotatingRoot.ResizeGrid(_sectorPrefab, view.rewardViews.Length, (sector, i) =>
        {
            sector.Prepare(view.rewardViews[i], finish);
            _sectors.Add(sector);
        });
        Pose();
    }

    public void AllowDragging() => _isAllowToDrag = true;

    public void ForbidDragging() => _isAllowToDrag = false;

    public void ResetClicked() => isClicked = false;

    public float GetAndClearStartVelocity()
    {
        var velocity = _lastVelocity;
        _lastVelocity = 0;
        return velocity;
    }

    bool IGrip.IsAt(Vector2 screenPoint) => isTurnable;

    public void OnPointerDown(PointerEvent pointer) => (_lastPointerPosition, _lastVelocity, _draggedTurns) = (PlaceOf(pointer), 0, 0);

    public void OnPointerMove(PointerEvent pointer)
    {
        if (!canDrag)
            return;
        var (from, to) = (_lastPointerPosition!.Value, PlaceOf(pointer));
        // Moved on even over the logo, so that leaving it doesn't add the way across as one jump.
        _lastPointerPosition = to;
        if (Math.Min(from.Length(), to.Length()) < LogoSize / 2)
            return;
        // The signed angle between both places, from cross and dot product. A quarter turn against
        // the clock, from (200, 0) to (0, 200), gives -.25, as the angle grows clockwise.
        var turns = -MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)) / MathF.Tau;
        spinWheelAngle.AddAngle(turns);
        _draggedTurns += turns;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // canDrag must be read before the position is cleared, or no flick would count. With a
        // minSwipeForce of 5 the wheel has to be let go at .5 turns per second or more.
        isClicked = canDrag && Math.Abs(_lastVelocity) / FlickSeconds >= _wheelView!.minSwipeForce;
        _lastPointerPosition = null;
        if (!isClicked)
            _lastVelocity = 0;
    }

    protected override void OnUpdate()
    {
        if (_wheelView == null)
            return;
        // The old speed fades with time and not with the number of frames: after .05 seconds it
        // weighs e^-1, about .37. Holding the wheel still before letting go thus takes the force
        // out of a flick.
        if (canDrag)
            _lastVelocity = float.Lerp(_draggedTurns / frame.deltaTime, _lastVelocity, MathF.Exp(-2 * frame.deltaTime / FlickSeconds));
        _draggedTurns = 0;
        if (canAutoRotate)
            spinWheelAngle.AddAngle(_wheelView.autoRotationSpeed * frame.deltaTime);
        spinWheelAngle.Tick(frame.deltaTime);
        Pose();
    }

    protected override void OnDisabled() => _lastPointerPosition = null;

    protected override Node Build()
    {
        Original(out _sectorPrefab);
        return Box(
            Box().At(Anchor.Center).As(out _rotatingRoot),
            Box().At(Anchor.Center).Size(LogoSize, LogoSize).As(out _logo),
            New(out _sectorPointerWidget)).As(out _frame).Size(Size, Size);
    }

    private Vector2 PlaceOf(PointerEvent pointer) => rect.ScreenToLocal(pointer.position) - rect.rect.center;

    private void Pose()
    {
        _rotatingRoot.localEulerAngles = new(0, 0, spinWheelAngle.normalizedAngle * -360);
        _sectorPointerWidget.Follow(spinWheelAngle.normalizedAngle);
        // Neighbours show opposite lamps and swap them on each beat, 1.5 times a second at rest
        // and 8 times in a spin.
        var beat = (int)(frame.time * (spinWheelAngle.state == State.Idle ? 1.5f : 8));
        for (var i = 0; i < _sectors.Count; i++)
            _sectors[i].SetLamps((beat + i) % 2 == 0);
    }
}
