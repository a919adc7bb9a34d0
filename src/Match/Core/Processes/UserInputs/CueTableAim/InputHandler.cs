using System.Numerics;
using Common.Core.Camera;
using Common.Core.Components.ControlState;
using Common.Core.Configuration.TableControl;
using Common.Core.Input;
using Common.Core.Processes.UserInputs.Api;
using Quelnum;
using AimToTarget = Common.Core.Components.Predict.AimToTarget;
using CueAngle = Common.Core.Components.CueAngle;
using CueBall = Common.Core.Components.CueBall;
using DraggingBall = Common.Core.Components.DraggingBall;
using InputsCapture = Common.Core.Components.InputsCapture;
using TableControlSensitivity = Common.Core.Components.TableControlSensitivity;

namespace Common.Core.Processes.UserInputs.CueTableAim;

/// <summary>
/// A finger that moves around the cue ball turns the cue. The cue follows with a speed of its own and may go on for a
/// moment after the finger has gone.
/// </summary>
public sealed class InputHandler
{
    private readonly TableControlConfig _tableControlConfig;
    private readonly CueAngle.IModel _cueAngleModel;
    private readonly IModel _controlStateModel;
    private readonly TableControlSensitivity.IModel _tableControlSensitivityModel;
    private readonly DraggingBall.IModel _draggingBallModel;
    private readonly ICueAngleInputController _cueAngleInputController;
    private readonly ICueTableAimInputListener _inputListener;
    private readonly CueTurn _turn;
    private readonly GestureCapture _capture;
    private bool _stopAngleInputDirty;

    public event Action? onStartAngleInput;
    public event Action? onAngleInput;
    public event Action? onStopAngleInput;
    public event Action? onResetAngleInput;

    public InputHandler(ICueTableAimInputListener inputListener, CueAngle.IModel cueAngleModel, IModel controlStateModel,
        InputsCapture.IModel inputsCaptureModel, InputsCapture.IController inputsCaptureController,
        InputsCapture.IEvents inputsCaptureEvents, TableControlSensitivity.IModel tableControlSensitivityModel,
        DraggingBall.IModel draggingBallModel, CueBall.IModel cueBallModel, AimToTarget.IModel predictAimToTargetModel,
        ICueAngleInputController cueAngleInputController, IBilliardCamera billiardCamera, TableControlConfig tableControlConfig)
    {
        _inputListener = inputListener;
        _cueAngleModel = cueAngleModel;
        _controlStateModel = controlStateModel;
        _tableControlSensitivityModel = tableControlSensitivityModel;
        _draggingBallModel = draggingBallModel;
        _cueAngleInputController = cueAngleInputController;
        _tableControlConfig = tableControlConfig;
        _turn = new CueTurn(cueBallModel, billiardCamera, predictAimToTargetModel);
        _inputListener.onDrag += OnDrag;
        _inputListener.onBeginDrag += OnBeginDrag;
        _inputListener.onEndDrag += OnEndDrag;
        _capture = new GestureCapture(inputsCaptureModel, inputsCaptureController, inputsCaptureEvents);
        _capture.onInputStopped += OnInputStopped;
        _capture.onInputReset += OnInputReset;
    }

    // looked up each time, as the player may change it in the middle of a match
    private TableControlAimAngleConfig tableControlAimAngleConfig =>
        _tableControlConfig.GetTableControlAimAngleConfigPreset(_tableControlSensitivityModel.tableControlSensitivityKey)
            ?.tableControlAimAngleConfig
        ?? throw new InvalidOperationException($"No such sensitivity: {_tableControlSensitivityModel.tableControlSensitivityKey}");

    public void Deinitialize()
    {
        _inputListener.onDrag -= OnDrag;
        _inputListener.onBeginDrag -= OnBeginDrag;
        _inputListener.onEndDrag -= OnEndDrag;
        _capture.Deinitialize();
    }

    public void Tick(float unscaledDeltaTime)
    {
        if (_turn.isOver || _turn.Advance(tableControlAimAngleConfig, unscaledDeltaTime) is not { } angleDiff)
            return;
        ChangeCueAngle(angleDiff);
        if (_turn.isOver && _stopAngleInputDirty)
            StopAngleInput();
    }

    private void OnBeginDrag(Vector2 position)
    {
        if (_stopAngleInputDirty)
        {
            // the last gesture's turn isn't over yet: this one goes on with it
            _stopAngleInputDirty = false;
            return;
        }
        if (!_capture.TryCapture())
            return;
        _cueAngleInputController.StartLocalAngleChange();
        onStartAngleInput?.Invoke();
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (_capture.isHeld && _controlStateModel.state == State.Controlling && !_draggingBallModel.dragging)
            _turn.Add(position, delta, tableControlAimAngleConfig);
    }

    private void OnEndDrag(Vector2 position)
    {
        if (!_capture.isHeld)
            return;
        if (_turn.isOver)
            StopAngleInput();
        else
            _stopAngleInputDirty = true;
    }

    private void StopAngleInput()
    {
        _capture.Release();
        OnInputStopped();
    }

    private void OnInputStopped()
    {
        DropTurn();
        _cueAngleInputController.StopLocalAngleChange();
        onStopAngleInput?.Invoke();
    }

    private void OnInputReset()
    {
        DropTurn();
        onResetAngleInput?.Invoke();
    }

    private void DropTurn()
    {
        _turn.Drop();
        _stopAngleInputDirty = false;
    }

    private void ChangeCueAngle(float angleDiff)
    {
        _cueAngleInputController.SetCueAngle(_cueAngleModel.angle + (quelnum)angleDiff, true);
        onAngleInput?.Invoke();
    }
}
