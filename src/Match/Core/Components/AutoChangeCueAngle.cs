/*
 * Keeps the state of an automatic turn of the cue: whether it runs, how far it has to go and how
 * fast. Starting captures the controls and stores the handler; stopping releases it and clears the
 * state. The component does not turn the cue itself: its user reads the speed and reports the
 * remaining angle through SetAngleDiff. When the input capture reports a stop or a reset, the turn
 * ends from outside and listeners are told.
 */
using Common.Core.Pool8;
using Quelnum;

namespace Common.Core.Components.AutoChangeCueAngle;

public interface IModel
{
    bool isActive { get; }

    /// <summary>Degrees still to turn.</summary>
    quelnum angleDiff { get; }

    /// <summary>Degrees a second.</summary>
    quelnum angleSpeed { get; }
}

public interface IController
{
    void StartAngleAutoChanging(quelnum angleDiff);
    void StopAngleAutoChanging();
    void SetAngleDiff(quelnum angleDiff);
}

public interface IEvents
{
    event Action? onStartAutoChanging;
    event Action? onAutoChangingStopped;
    event Action? onAutoChangingReset;
}

/// <summary>A turn of the cue that goes on by itself, as after a tap on the table. It owns the controls meanwhile.</summary>
public sealed class Component : IModel, IController, IEvents
{
    /// <summary>
    /// In seconds, and the same for every turn, so a longer turn is a faster one: 30 degrees give
    /// 200 degrees a second.
    /// </summary>
    private const float AutoChangingAngleTime = 0.15f;

    private readonly InputsCapture.IController _inputCaptureController;
    private InputsCapture.IHandler? _inputCaptureHandler;

    public event Action? onStartAutoChanging;
    public event Action? onAutoChangingStopped;
    public event Action? onAutoChangingReset;

    /// <summary>
    /// The subscriptions are not undone here, so the capture's events keep this component
    /// referenced for as long as they live.
    /// </summary>
    public Component(InputsCapture.IController inputCaptureController, InputsCapture.IEvents inputCaptureEvents)
    {
        _inputCaptureController = inputCaptureController;
        inputCaptureEvents.onInputStopped += OnInputStopped;
        inputCaptureEvents.onInputReset += OnInputReset;
    }

    public bool isActive { get; private set; }
    public quelnum angleDiff { get; private set; }
    public quelnum angleSpeed { get; private set; }

    public void StartAngleAutoChanging(quelnum angleDiff)
    {
        _inputCaptureHandler = _inputCaptureController.CaptureControlByAutoInput();
        this.angleDiff = angleDiff;
        isActive = true;
        // Keeps the sign of the angle, so a turn of -15 degrees gets a speed of -100. The state is
        // complete before the event below is raised.
        angleSpeed = angleDiff / (quelnum)AutoChangingAngleTime;
        onStartAutoChanging?.Invoke();
    }

    /// <summary>
    /// Can be called when no turn runs, as the handler is released only if one is held. It raises
    /// no event itself; the input callbacks do that where needed.
    /// </summary>
    public void StopAngleAutoChanging()
    {
        if (_inputCaptureHandler != null)
        {
            _inputCaptureController.ReleaseHandler(_inputCaptureHandler);
            _inputCaptureHandler = null;
        }
        isActive = false;
        angleDiff = quelnum.Zero;
        angleSpeed = quelnum.Zero;
    }

    /// <summary>
    /// Leaves the speed alone, so the turn goes on at its first pace while the remaining angle
    /// shrinks.
    /// </summary>
    public void SetAngleDiff(quelnum angleDiff) => this.angleDiff = angleDiff;

    /// <summary>
    /// Stops of other handlers are ignored. The turn is cleared before the event, so listeners
    /// already see it as inactive.
    /// </summary>
    private void OnInputStopped(InputsCapture.IHandler handler)
    {
        if (handler != _inputCaptureHandler)
            return;
        PvpLogger.Log("CueAngleAutoChanger AutoChanging Stopped");
        StopAngleAutoChanging();
        onAutoChangingStopped?.Invoke();
    }

    /// <summary>
    /// Does nothing unless a handler is held. A reset of this handler ends the turn first; a reset
    /// of another one leaves it running, but the event is raised in both cases.
    /// </summary>
    private void OnInputReset(InputsCapture.IHandler handler)
    {
        if (_inputCaptureHandler == null)
            return;
        if (handler == _inputCaptureHandler)
        {
            PvpLogger.Log("CueAngleAutoChanger AutoChanging Reset");
            StopAngleAutoChanging();
        }
        onAutoChangingReset?.Invoke();
    }
}
