using Common.Core.Components.AutoChangeCueAngle;
using Common.Core.Input;
using Quelnum;
using CueAngle = Common.Core.Components.CueAngle;

namespace Assets.NewCore.Processes.AutoChangingAngle;

/// <summary>Carries out a turn of the cue that goes on by itself, through the same input as the player's turns.</summary>
public sealed class CueAngleAutoChanger
{
    private readonly CueAngle.IModel _cueAngleModel;
    private readonly IModel _autoChangeCueAngleModel;
    private readonly IEvents _autoChangeCueAngleEvents;
    private readonly IController _autoChangeCueAngleController;
    private readonly ICueAngleInputController _cueAngleController;

    public event Action? onStartAutoChanging;
    public event Action? onAngleSet;
    public event Action? onFinalAngleSet;
    public event Action? onResetAutoChanging;

    public CueAngleAutoChanger(CueAngle.IModel cueAngleModel, IModel autoChangeCueAngleModel,
        IEvents autoChangeCueAngleEvents, IController autoChangeCueAngleController,
        ICueAngleInputController cueAngleController)
    {
        _cueAngleModel = cueAngleModel;
        _autoChangeCueAngleModel = autoChangeCueAngleModel;
        _autoChangeCueAngleEvents = autoChangeCueAngleEvents;
        _autoChangeCueAngleController = autoChangeCueAngleController;
        _cueAngleController = cueAngleController;
        _autoChangeCueAngleEvents.onStartAutoChanging += OnStarted;
        _autoChangeCueAngleEvents.onAutoChangingStopped += OnStopped;
        _autoChangeCueAngleEvents.onAutoChangingReset += OnReset;
    }

    public void Deinitialize()
    {
        _autoChangeCueAngleEvents.onStartAutoChanging -= OnStarted;
        _autoChangeCueAngleEvents.onAutoChangingStopped -= OnStopped;
        _autoChangeCueAngleEvents.onAutoChangingReset -= OnReset;
    }

    public void Tick(float deltaTime)
    {
        if (!_autoChangeCueAngleModel.isActive)
            return;

        var left = _autoChangeCueAngleModel.angleDiff;
        var step = (quelnum)deltaTime * _autoChangeCueAngleModel.angleSpeed;
        if (quelnum.Abs(step) < quelnum.Abs(left))
        {
            _cueAngleController.SetCueAngle(_cueAngleModel.angle + step, false);
            _autoChangeCueAngleController.SetAngleDiff(left - step);
            onAngleSet?.Invoke();
        }
        else
        {
            // lands exactly on the angle asked for, however long the frame was
            _autoChangeCueAngleController.StopAngleAutoChanging();
            _cueAngleController.SetCueAngle(_cueAngleModel.angle + left, false);
            onFinalAngleSet?.Invoke();
        }
    }

    private void OnStarted() => onStartAutoChanging?.Invoke();

    private void OnStopped() => onFinalAngleSet?.Invoke();

    private void OnReset() => onResetAutoChanging?.Invoke();
}
