namespace Common.Core.Components.InputsCapture;

/// <summary>Held by what moves the cue by itself, and lost to anyone who asks.</summary>
public sealed class AutoInputHandler : IHandler;

/// <summary>Held by a gesture of the local player.</summary>
public sealed class RealInputHandler : IHandler;

public interface IModel
{
    bool CanCaptureControl();
}

public interface IController
{
    IHandler CaptureControlByAutoInput();
    IHandler CaptureControlByRealInput();
    void ReleaseHandler(IHandler? handler);
    void ForceResetInput();
}

public interface IEvents
{
    /// <summary>The owner must stop and release the controls, keeping what it has done so far.</summary>
    event Action<IHandler>? onInputStopped;

    /// <summary>The owner must abandon its gesture and release the controls.</summary>
    event Action<IHandler>? onInputReset;
}

public interface IHandler;

/// <summary>
/// One owner of the controls at a time. The player's gesture takes them from an automatic owner, never the other way
/// round. Told to stop, an owner keeps the controls until it releases them.
/// </summary>
public sealed class Component : IModel, IController, IEvents
{
    private readonly InputLocker.IModel _inputLockerModel;
    private readonly ControlState.IModel _controlStateModel;
    private IHandler? _handler;

    public event Action<IHandler>? onInputStopped;
    public event Action<IHandler>? onInputReset;

    public Component(InputLocker.IModel inputLockerModel, InputLocker.IEvents inputLockerEvents,
        ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents)
    {
        _inputLockerModel = inputLockerModel;
        _controlStateModel = controlStateModel;
        inputLockerEvents.onHandlersEnableStateChanged += CheckControl;
        controlStateEvents.onControlStateChanged += CheckControl;
    }

    /// <summary>The local player may aim and shoot.</summary>
    public bool isControlEnabled =>
        _inputLockerModel.enableHandlers && _controlStateModel.state == ControlState.State.Controlling;

    public bool CanCaptureControl() => isControlEnabled && _handler is not RealInputHandler;

    public IHandler CaptureControlByAutoInput() => Capture(new AutoInputHandler());

    public IHandler CaptureControlByRealInput() => Capture(new RealInputHandler());

    public void ReleaseHandler(IHandler? handler)
    {
        if (handler != _handler)
            throw new InvalidOperationException("Releasing someone other handler owner");
        _handler = null;
    }

    public void ForceResetInput()
    {
        if (_handler != null)
            onInputReset?.Invoke(_handler);
    }

    private IHandler Capture(IHandler handler)
    {
        if (_handler is AutoInputHandler)
            onInputStopped?.Invoke(_handler);
        if (_handler is RealInputHandler)
            throw new InvalidOperationException("Control already Captured by real input");
        return _handler = handler;
    }

    private void CheckControl()
    {
        if (!isControlEnabled && _handler != null)
            onInputStopped?.Invoke(_handler);
    }
}
