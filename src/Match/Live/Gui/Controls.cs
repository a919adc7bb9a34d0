using System.Numerics;
using Client.Core;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;
using QuarnMobile.Ui.AnimationController;
using State = Common.Core.Components.ControlState.State;
using UserInputs = Common.Core.Processes.UserInputs;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Binds the screen's controls to the table, and passes on to the server what the local player does with them.</summary>
internal sealed class Controls
{
    private readonly MainMenu _menu;
    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;
    private readonly UserInputs.ControlLocker.InputHandler _locker;
    private readonly UserInputs.CuePull.ViewRefresher _pullView;
    private readonly UserInputs.CuePull.ViewRefresher _opponentPullView;
    private readonly UserInputs.CueWheelAim.ViewRefresher _wheelView;
    private readonly UserInputs.LeftHanded.ViewRefresher _handsView;
    private readonly UserInputs.CuePull.InputHandler _pull;
    private readonly UserInputs.CueWheelAim.InputHandler _wheel;
    private readonly UserInputs.BallDrag.InputHandler _ballDrag;
    private readonly UserInputs.CueTableAim.InputHandler _tableAim;
    private readonly UserInputs.CallPocket.InputHandler _callPocket;
    private readonly UserInputs.TableClick.InputHandler _tableClick;
    private readonly ScreenTable _screenTable;
    private (Vector2 leftUp, Vector2 rightBottom) _tableCorners;
    private bool _showsOwnControls;
    private bool _showsOpponentControls;

    public Controls(MainMenu menu, CoreScenarioContext context)
    {
        (_menu, _context, _components) = (menu, context, context.components);
        var (components, inputs, match, camera) = (context.components, context.inputControllers, context.matchContext, context.stage.billiardCamera);
        var (state, capture, pull, hitDelay) = (components.controlState, components.inputsCapture, components.cuePull, components.hit.cueHitDelay);
        _screenTable = new ScreenTable(camera, context.stage.table.walls);
        _locker = new(menu.controlLocker, components.inputLocker, components.inputLocker, context.soundManager, context.soundsConfig);
        _pullView = new(pull, pull, state, state, menu.cuePullInputView, menu.cuewForceInputView, hitDelay, context.cuesConfig);
        _opponentPullView = new(pull, pull, state, state, menu.opponentCuePullInputView, null, hitDelay, context.cuesConfig);
        _wheelView = new(menu.controlAngleWidget.sceneObject, components.aimWheelAvailability, components.aimWheelAvailability);
        _handsView = new(menu.controlHandlersWidget, components.leftHanded, components.leftHanded);
        _pull = new(menu.dragAreaLayout.forceDragFinishZone, menu.cuePullInputListener, context.root, state, components.cueDeck, pull,
            inputs.cuePull, inputs.hit, capture, capture, capture, null);
        _wheel = new(menu.cueWheelAimInputListener, components.cueAngle, capture, capture, capture, components.predictAimToTarget,
            inputs.cueAngle, match.wheelControlAimAngleConfig, menu.engine);
        // before the aim, which gets the drags that don't begin on the ball
        _ballDrag = new(menu.ballDragInputListener, state, capture, capture, capture, components.draggingBall, components.balls,
            inputs.ballDrag, camera, match.ballsDragConfig);
        _tableAim = new(menu.cueTableAimInputListener, components.cueAngle, state, capture, capture, capture, components.tableControlSensitivity,
            components.draggingBall, components.cueBall, components.predictAimToTarget, inputs.cueAngle, camera, match.tableControlConfig);
        _callPocket = new(inputs.callPocket, components.inputLocker, camera, match.tableConfig.physicsTableConfig,
            match.controlSettings.maxDistanceToPocketForCallByClick);
        _tableClick = new(capture, components.balls, components.cueBall, components.cueAngle, components.autoChangeCueAngle, camera,
            inputs.pointerClick, match.controlSettings.maxDistanceToBallForAimByClick);
        SendGestures();

        menu.pointerClickListener.onPointerClick += OnPointerClick;
        components.draggingBall.onDragStateChanged += OnDragStateChanged;
        components.inputLocker.onHandlersEnableStateChanged += UpdateHandlersVisibility;
        state.onControlStateChanged += OnControlStateChanged;
        UpdateHandlersVisibility();
    }

    public void Tick(float deltaTime)
    {
        _wheel.Tick();
        _tableAim.Tick(deltaTime);
        _pullView.Tick(deltaTime);
        _opponentPullView.Tick(deltaTime);

        // the window may change
        var corners = _screenTable.GetWallsScreenBorder();
        if (corners == _tableCorners)
            return;
        _tableCorners = corners;
        _menu.dragAreaLayout.Rebuild(_tableCorners.leftUp, _tableCorners.rightBottom);
    }

    public void Deinitialize()
    {
        _menu.pointerClickListener.onPointerClick -= OnPointerClick;
        _components.draggingBall.onDragStateChanged -= OnDragStateChanged;
        _components.inputLocker.onHandlersEnableStateChanged -= UpdateHandlersVisibility;
        _components.controlState.onControlStateChanged -= OnControlStateChanged;
        _locker.Deinitialize();
        _pullView.Deinitialize();
        _opponentPullView.Deinitialize();
        _wheelView.Deinitialize();
        _handsView.Deinitialize();
        _pull.Deinitialize();
        _wheel.Deinitialize();
        _ballDrag.Deinitialize();
        _tableAim.Deinitialize();
    }

    private void SendGestures()
    {
        var sender = _context.externalCommandsSender;
        var (rotation, pull, drag) = (_context.cueRotateInputsMediator, _context.cuePullInputMediator, _context.ballDragInputMediator);
        _pull.onStartCuePullInput += pull.StartCuePullInput;
        _pull.onCuePullInput += pull.CuePullInput;
        _pull.onStopCuePullInput += pull.StopCuePullInput;
        _pull.onResetCuePullInput += pull.Reset;
        _pull.onInputHit += () => sender.SendCommand(new HitCommand(), false);
        _wheel.onStartAngleInput += rotation.StartRotate;
        _wheel.onAngleInput += rotation.Rotate;
        _wheel.onStopAngleInput += rotation.StopRotate;
        _wheel.onResetAngleInput += rotation.Reset;
        _tableAim.onStartAngleInput += rotation.StartRotate;
        _tableAim.onAngleInput += rotation.Rotate;
        _tableAim.onStopAngleInput += rotation.StopRotate;
        _tableAim.onResetAngleInput += rotation.Reset;
        _ballDrag.onBallDragStart += drag.StartDrag;
        _ballDrag.onBallDragShiftPosition += drag.DragShiftPosition;
        _ballDrag.onBallDragEnd += drag.StopDrag;
        _ballDrag.onResetBallDrag += drag.Reset;
        _callPocket.onPocketCalled += pocketId => sender.SendCommand(new CallPocketCommand { pocketId = pocketId }, true);
        _tableClick.onBallAimClicked += ballId => sender.SendCommand(new BallAimClickCommand { ballId = ballId }, false);
    }

    private void OnPointerClick(Vector2 position, bool dragging)
    {
        if (_components.controlState.state == State.CallingPocket)
            _callPocket.OnPointerClick(position);
        else if (_components.controlState.state == State.Controlling)
            _tableClick.OnPointerClick(position, dragging);
    }

    private void OnDragStateChanged() => _menu.controlTableWidget.RefreshFilterDrags(!_components.draggingBall.dragging);

    private void OnControlStateChanged()
    {
        _context.stage.table.pockets.SetTutorialHighlightActive(false);
        UpdateHandlersVisibility();
    }

    private void UpdateHandlersVisibility()
    {
        var isControlling = _components.controlState.state == State.Controlling;
        Show(_menu.controlsAnimationController, ref _showsOwnControls, isControlling && _components.inputLocker.enableHandlers);
        Show(_menu.opponentControlsAnimationController, ref _showsOpponentControls,
            isControlling && !_components.controllingParticipant.isPlayerTurn);
    }

    private static void Show(PingPongAnimationController animation, ref bool showing, bool isShown)
    {
        if (showing != isShown)
            animation.Play(showing = isShown);
    }
}
