using System.Numerics;
using Billiard.Physics;
using Client.Core.Analytics;
using Client.Core.Hud;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Configuration.TableControl;
using Common.Core.Helpers;
using Common.Core.Processes.UserInputs.BallDrag;
using Common.Core.Processes.UserInputs.CueTableAim;
using Common.Core.UI.InputHandlers;
using Orvex;
using Quelnum;

namespace Client.Core.Controls;

/// <summary>Touches on the table: a drag turns the cue or moves a ball, a tap aims or calls a pocket.</summary>
public sealed class ControlTableUi : KelvoBehavior, IPointerClick, IPointerDown, IPointerUp, IGrip
{
    private Billiard _billiard = null!;
    private BilliardConfig _config = null!;
    private TableControlAimAngleConfig? _tableControlAimAngleConfig;
    private FilteredDrag _filteredDrag = null!;
    private CueTurn _cueTurn = null!;
    private bool _handlerInUse;
    private bool _filtering = true;
    private ActionType[] _availableActions = [ActionType.Drag, ActionType.ClickOnTable, ActionType.ClickOnBall];
    private float _maxDistanceToBallForAimByClick;

    public enum ActionType
    {
        Drag = 0,
        ClickOnTable = 1,
        ClickOnBall = 2,
    }

    public bool pressed { get; private set; }

    public void ChangeAvailableActions(ActionType[] newAvailableActions) => _availableActions = newAvailableActions;

    public void ChangeMaxDistanceToBallForAimByClick(float maxDistanceToBallForAimByClick) =>
        _maxDistanceToBallForAimByClick = maxDistanceToBallForAimByClick;

    public void RefreshTableControlAimAngleConfig()
    {
        var key = _billiard.tableControlSensitivityModel.tableControlSensitivityKey;
        _tableControlAimAngleConfig = string.IsNullOrEmpty(key)
            ? null
            : CoreConfigurationStaticContainer.instance.tableControlConfig.GetTableControlAimAngleConfigPreset(key)
                ?.tableControlAimAngleConfig ?? throw new InvalidOperationException($"No such sensitivity: {key}");
    }

    public void OnPointerDown(PointerEvent pointer) => pressed = true;

    public void OnPointerUp(PointerEvent pointer) => pressed = false;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!_billiard.inputLockerModel.enableHandlers || _handlerInUse || !engine.pointer.HasStayed(pointer))
            return;
        if (_billiard.controlStateModel.state == State.CallingPocket)
            CallPocket(pointer.position);
        else if (_billiard.controlStateModel.state == State.Controlling)
            Aim(pointer.position);
    }

    bool IGrip.IsAt(Vector2 screenPoint) => _billiard.inputLockerModel.enableHandlers
        && _billiard.controlStateModel.state == State.CallingPocket && FindPocket(screenPoint) != null;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _config = CoreConfigurationStaticContainer.instance.core;
        _maxDistanceToBallForAimByClick = _config.maxDistanceToBallForAimByClick;
        _filteredDrag = GetOrAdd<FilteredDrag>();
        _cueTurn = new CueTurn(_billiard.cueBallModel, _billiard.billiardCamera, _billiard.predictAimToTargetModel);
    }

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

    protected override void OnStarted()
    {
        RefreshTableControlAimAngleConfig();
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;
        _billiard.tableControlSensitivityEvents.onTableControlSensitivityChangedExternal += RefreshTableControlAimAngleConfig;
    }

    protected override void OnUpdate()
    {
        // a dragged ball stays right under the finger
        if (_filtering == _billiard.draggingBallModel.dragging)
        {
            _filtering = !_filtering;
            _filteredDrag.ChangeDelay(_filtering ? _filteredDrag.delay : 0);
        }
        if (_tableControlAimAngleConfig is { } config && _cueTurn.Advance(config, frame.unscaledDeltaTime) is { } angleDiff)
            _billiard.inputCueAngleController.ChangeCueAngle((quelnum)angleDiff, true);
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
        _billiard.tableControlSensitivityEvents.onTableControlSensitivityChangedExternal -= RefreshTableControlAimAngleConfig;
    }

    private bool canDrag => _billiard.isControlEnabled && _availableActions.Contains(ActionType.Drag);

    private int? FindPocket(Vector2 position) => Utilities.FindPocket(
        _billiard.billiardCamera.GetWorldPosition(position), _billiard.simulator.activeTableConfig.pockets, _config.maxDistanceToPocketForCallByClick);

    private void CallPocket(Vector2 position)
    {
        if (FindPocket(position) is not { } pocketId)
            return;
        _billiard.analyticsActionList.Add(new ChoosePocketMatchAction { pocketId = pocketId });
        _billiard.inputCallPocketController.CallPocket(pocketId);
    }

    private void Aim(Vector2 position)
    {
        if (_availableActions.Contains(ActionType.ClickOnBall))
        {
            var ball = _billiard.ballsModel.GetClosestBall(_billiard.billiardCamera.GetWorldPosition(position), out var distance);
            if (ball != null && distance <= _maxDistanceToBallForAimByClick)
            {
                // who wants to take it in hand doesn't want to lose the aim
                if (ball == _billiard.cueBallModel.ball)
                    return;
                AimAt(_billiard.billiardCamera.GetScreenPosition(ball.viewTransform.position));
                _billiard.inputPointerClickController.BallAimClick(ball.physBallId);
                return;
            }
        }
        if (_availableActions.Contains(ActionType.ClickOnTable) && _billiard.screenTable.Contains(position))
            AimAt(position);
    }

    private void AimAt(Vector2 position) => _billiard.autoChangeCueAngleController.StartAngleAutoChanging(
        (quelnum)CueAngles.GetTurn((Vector2)_billiard.cueAngleModel.direction, position - CueBallOnScreen.position));

    private void OnBeginDrag(Vector2 position)
    {
        if (!canDrag)
            return;
        _handlerInUse = true;
        if (_billiard.ballsModel.GetDraggableBall(_billiard.billiardCamera.GetWorldPosition(position),
            _config.ballDragConfig.dragControlRadius, _billiard.draggingBallModel.allBallDraggableByCheat) is { } ball)
            _billiard.inputBallDragController.StartDrag(ball.physBallId);
        else
            _billiard.inputCueAngleController.StartLocalAngleChange();
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_handlerInUse || !canDrag)
            return;
        if (_billiard.draggingBallModel.dragging)
            _billiard.inputBallDragController.Drag(GetBallPosition(position));
        else if (_tableControlAimAngleConfig is { } config)
            _cueTurn.Add(position, delta, config);
    }

    private void OnEndDrag(Vector2 position)
    {
        if (!_handlerInUse)
            return;
        _handlerInUse = false;
        if (canDrag && _billiard.draggingBallModel.dragging)
        {
            _billiard.inputBallDragController.EndDrag(GetBallPosition(position));
            _billiard.analyticsActionList.Add(new SetPositionMatchAction());
        }
        else
        {
            _billiard.inputCueAngleController.StopLocalAngleChange();
        }
    }

    private QVector2 GetBallPosition(Vector2 position) =>
        _billiard.billiardCamera.GetWorldPosition(position).ToPhysPos() + (QVector2)_config.ballDragConfig.dragOffset;

    private void OnHandlersEnableStateChanged()
    {
        if (!_billiard.isControlEnabled)
            _handlerInUse = false;
    }
}
