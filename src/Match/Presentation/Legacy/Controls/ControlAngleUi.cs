/*
 * Turns the cue by small angles as a finger moves up or down beside the table. FilteredDrag
 * reports the movements; OnDrag turns each into a share of the screen's height, scales it by a
 * step that depends on the smoothed speed, and passes it to the cue angle controller. OnUpdate
 * keeps the smoothed speed going between movements. SetUp has to run before the object is enabled,
 * because OnEnabled subscribes to the drag it was given.
 */
using System.Numerics;
using Client.Core.Analytics;
using Common.Core.Components.ControlState;
using Common.Core.Hud;
using Common.Core.Configuration;
using Common.Core.Configuration.AimWheel;
using Common.Core.UI.InputHandlers;
using Orvex;
using Quelnum;

namespace Client.Core.Controls;

/// <summary>The wheel that turns the cue finely, the slower the finer.</summary>
public sealed partial class ControlAngleUi : KelvoBehavior
{
    /// <summary>
    /// Smoothing only creeps toward zero; below this speed it counts as standing still.
    /// </summary>
    private const float SmallestSpeed = 1e-4f;

    private Billiard _billiard = null!;
    private WheelControlAimAngleConfig _wheelControlAimAngleConfig = null!;
    private AimWheelPicture _wheel;
    private FilteredDrag _filteredDrag = null!;

    // in screen heights a second
    private float _dragSpeed;
    private float _dragSpeedSmoothed;
    private float _dragSpeedSmoothVelocity;
    private int _lastDragSpeedUpdateFrame;
    /// <summary>
    /// True only for a drag that began while the controls were available, so one begun too early
    /// does nothing up to its end.
    /// </summary>
    private bool _handlerInUse;

    /// <summary>Touches come from the room around the wheel.</summary>
    public void SetUp(FilteredDrag filteredDrag) => _filteredDrag = filteredDrag;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _wheelControlAimAngleConfig = CoreConfigurationStaticContainer.instance.wheelControlAimAngleConfig;
    }

    protected override void OnEnabled()
    {
        _filteredDrag.onDrag += OnDrag;
        _filteredDrag.onEndDrag += OnEndDrag;
        _filteredDrag.onBeginDrag += OnBeginDrag;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onDrag -= OnDrag;
        _filteredDrag.onEndDrag -= OnEndDrag;
        _filteredDrag.onBeginDrag -= OnBeginDrag;
    }

    protected override void OnStarted() => _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;

    protected override void OnUpdate()
    {
        // Runs on after a release too, so the speed fades out instead of dropping at once.
        if (_dragSpeedSmoothed > 0)
            UpdateSmoothedSpeed();
    }

    protected override void OnDestroyed()
    {
        // At the end of a match the instance may be gone before this object.
        if (Billiard.instance != null)
            _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
    }

    private bool isAvailable => _billiard.inputLockerModel.enableHandlers && _billiard.controlStateModel.state == State.Controlling;

    private void OnBeginDrag(Vector2 position)
    {
        if (!isAvailable)
            return;
        _handlerInUse = true;
        _billiard.analyticsActionList.Add(new WheelAimingMatchAction());
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_handlerInUse || !isAvailable)
            return;
        var config = _wheelControlAimAngleConfig;
        // Measured in screen heights, so the same gesture turns the cue equally at any resolution:
        // 108 pixels of 1080 are .1, and within a frame of .02 seconds that is a speed of 5.
        var part = delta.Y / engine.screenSize.Y;
        _dragSpeed = MathF.Abs(part / frame.unscaledDeltaTime);
        // Comes before the step, which reads the smoothed speed.
        UpdateSmoothedSpeed();
        var step = config.step * config.stepMultiplier.Evaluate(config.dragSpeedToMultiplierCurveCoefficient * _dragSpeedSmoothed);
        // A missing model fails the pattern just as one without a value does, and the step stays
        // as it is.
        if (_billiard.predictAimToTargetModel is { hasValue: true } aimToTarget)
            step *= config.targetBallAimMultiplier * config.targetBallAimCurve.Evaluate(aimToTarget.getValue);
        _billiard.inputCueAngleController.ChangeCueAngle((quelnum)(part * step), true);
        // The picture follows the finger's way in interface units, not the angle, so it rolls
        // equally far at any step.
        _wheel.Roll(delta.Y / engine.density);
    }

    private void UpdateSmoothedSpeed()
    {
        // OnDrag and OnUpdate can both come here in one frame; a second pass would smooth twice
        // for the same stretch of time.
        if (_lastDragSpeedUpdateFrame == frame.number)
            return;
        _lastDragSpeedUpdateFrame = frame.number;
        _dragSpeedSmoothed = Smooth.Damp(_dragSpeedSmoothed, _dragSpeed, ref _dragSpeedSmoothVelocity,
            _wheelControlAimAngleConfig.dragSpeedSmoothTime, frame.deltaTime);
        // Without this cut OnUpdate would go on damping a speed nobody notices. It waits for a
        // target of zero, so a slow drag isn't cut off.
        if (_dragSpeedSmoothed <= SmallestSpeed && _dragSpeed == 0)
            _dragSpeedSmoothed = _dragSpeedSmoothVelocity = 0;
    }

    private void OnEndDrag(Vector2 position) => Stop();

    private void OnHandlersEnableStateChanged()
    {
        if (!isAvailable)
            Stop();
    }

    /// <summary>
    /// Leaves the smoothed speed alone: a drag that follows quickly starts from what remains of it.
    /// </summary>
    private void Stop()
    {
        _dragSpeed = 0;
        _handlerInUse = false;
    }
}
