using Common.Core.Components.InputLocker;
using Common.Core.Processes.UserInputs.Api;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Core.Processes.UserInputs.ControlLocker;

/// <summary>Catches taps while the player may not act, and says so.</summary>
public sealed class InputHandler
{
    private readonly IControlLocker _controlLocker;
    private readonly IModel _inputLockerModel;
    private readonly IEvents _inputLockerEvents;
    private readonly ISoundManager _soundManager;
    private readonly SoundsConfig _soundsConfig;
    private ISound? _wrongTapSound;

    public InputHandler(IControlLocker controlLocker, IModel inputLockerModel, IEvents inputLockerEvents,
        ISoundManager soundManager, SoundsConfig soundsConfig)
    {
        _controlLocker = controlLocker;
        _inputLockerModel = inputLockerModel;
        _inputLockerEvents = inputLockerEvents;
        _soundManager = soundManager;
        _soundsConfig = soundsConfig;
        OnHandlersEnableStateChanged();
        _controlLocker.onPointerDown += OnLockerPointerDown;
        _inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;
    }

    public void Deinitialize()
    {
        _wrongTapSound?.Stop();
        _controlLocker.onPointerDown -= OnLockerPointerDown;
        _inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
    }

    private void OnHandlersEnableStateChanged() => _controlLocker.SetRayCastBlock(!_inputLockerModel.enableHandlers);

    private void OnLockerPointerDown(PointerEvent pointer)
    {
        // a dialog is open: there is nothing to explain
        if (_inputLockerModel.inputLocked)
            return;
        _wrongTapSound = _soundManager.PlaySound(_soundsConfig.matchWrongTapName, 0);
        _controlLocker.ShowRestrictedHint(pointer.position);
    }
}
