using Common.Core.Components.InputsCapture;

namespace Common.Core.Processes.UserInputs;

/// <summary>One gesture's hold on the controls. Told to give them up, it has done so when its events come.</summary>
internal sealed class GestureCapture
{
    private readonly IModel _inputsCaptureModel;
    private readonly IController _inputsCaptureController;
    private readonly IEvents _inputsCaptureEvents;
    private IHandler? _inputCaptureHandler;

    public event Action? onInputStopped;
    public event Action? onInputReset;

    public GestureCapture(IModel inputsCaptureModel, IController inputsCaptureController, IEvents inputsCaptureEvents)
    {
        _inputsCaptureModel = inputsCaptureModel;
        _inputsCaptureController = inputsCaptureController;
        _inputsCaptureEvents = inputsCaptureEvents;
        _inputsCaptureEvents.onInputStopped += OnInputStopped;
        _inputsCaptureEvents.onInputReset += OnInputReset;
    }

    public bool isHeld => _inputCaptureHandler != null;

    public void Deinitialize()
    {
        _inputsCaptureEvents.onInputStopped -= OnInputStopped;
        _inputsCaptureEvents.onInputReset -= OnInputReset;
    }

    public bool TryCapture()
    {
        if (!_inputsCaptureModel.CanCaptureControl())
            return false;
        _inputCaptureHandler = _inputsCaptureController.CaptureControlByRealInput();
        return true;
    }

    public void Release()
    {
        _inputsCaptureController.ReleaseHandler(_inputCaptureHandler);
        _inputCaptureHandler = null;
    }

    private void OnInputStopped(IHandler handler) => GiveUp(handler, onInputStopped);

    private void OnInputReset(IHandler handler) => GiveUp(handler, onInputReset);

    private void GiveUp(IHandler handler, Action? announce)
    {
        if (handler != _inputCaptureHandler)
            return;
        Release();
        announce?.Invoke();
    }
}
