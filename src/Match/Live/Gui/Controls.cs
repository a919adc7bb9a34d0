/*
 * Connects the main menu's widgets with input handlers, and these with the mediators and the
 * command sender. The constructor creates the handlers, subscribes to the components and brings
 * the views up to date; Tick then moves the table controls and the view of the opponent's pull.
 * Gestures flow outwards through SendGestures, while changes of lock, charge and control state
 * flow back into UpdateOpponentControls and UpdateDeckButton. Deinitialize ends the subscriptions
 * to the components and the menu.
 */
using System.Numerics;
using Client.Core;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;
using State = Common.Core.Components.ControlState.State;
using UserInputs = Common.Core.Processes.UserInputs;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Binds the screen's controls to the table, and passes on to the server what the local player does with them.</summary>
internal sealed class Controls
{
    private readonly MainMenu _menu;
    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;
    private readonly TableControls _table;
    private readonly UserInputs.ControlLocker.InputHandler _locker;
    private readonly UserInputs.CuePull.ViewRefresher _opponentPullView;
    private readonly UserInputs.CallPocket.InputHandler _callPocket;
    /// <summary>
    /// Starts as false, so the first update plays an animation only if the opponent's controls have
    /// to appear.
    /// </summary>
    private bool _showsOpponentControls;

    public Controls(MainMenu menu, CoreScenarioContext context)
    {
        (_menu, _context, _components) = (menu, context, context.components);
        var (components, inputs, match) = (context.components, context.inputControllers, context.matchContext);
        var (state, pull) = (components.controlState, components.cuePull);
        _locker = new(menu.controlLocker, components.inputLocker, components.inputLocker, context.soundManager, context.soundsConfig);
        _opponentPullView = new(pull, pull, state, state, menu.opponentCuePullInputView, null, components.hit.cueHitDelay, context.cuesConfig);
        _table = new(menu, context.root, components, inputs, new(context.cuesConfig, match.tableControlConfig, match.wheelControlAimAngleConfig,
            match.ballsDragConfig, match.controlSettings.maxDistanceToBallForAimByClick));
        _callPocket = new(inputs.callPocket, components.inputLocker, context.stage.billiardCamera, match.tableConfig.physicsTableConfig,
            match.controlSettings.maxDistanceToPocketForCallByClick);

        // Subscribes to events of the table controls and the pocket handler, so both must exist by
        // now.
        SendGestures();
        menu.controlTableWidget.onPointerClick += OnPointerClick;
        // A place counts as a choice only while a pocket is being called and one lies within reach
        // of it; at other times the widget gets false without a search.
        menu.controlTableWidget.isChoice = place => components.controlState.state == State.CallingPocket && _callPocket.FindPocket(place) != null;
        components.inputLocker.onHandlersEnableStateChanged += UpdateOpponentControls;
        components.cueCharge.onChargeValueChanged += UpdateDeckButton;
        state.onControlStateChanged += OnControlStateChanged;
        // The events tell only of later changes, so the present state is applied once by hand.
        UpdateOpponentControls();
        UpdateDeckButton();
    }

    public void Tick(float deltaTime)
    {
        _table.Tick(deltaTime);
        _opponentPullView.Tick(deltaTime);
    }

    public void Deinitialize()
    {
        _menu.controlTableWidget.onPointerClick -= OnPointerClick;
        // The delegate captures the components and the pocket handler, so the widget must not keep
        // it after the controls are gone.
        _menu.controlTableWidget.isChoice = null;
        _components.inputLocker.onHandlersEnableStateChanged -= UpdateOpponentControls;
        _components.cueCharge.onChargeValueChanged -= UpdateDeckButton;
        _components.controlState.onControlStateChanged -= OnControlStateChanged;
        _locker.Deinitialize();
        _opponentPullView.Deinitialize();
        _table.Deinitialize();
    }

    private void SendGestures()
    {
        var sender = _context.externalCommandsSender;
        var (rotation, pull, drag) = (_context.cueRotateInputsMediator, _context.cuePullInputMediator, _context.ballDragInputMediator);
        _table.pull.onStartCuePullInput += pull.StartCuePullInput;
        _table.pull.onCuePullInput += pull.CuePullInput;
        _table.pull.onStopCuePullInput += pull.StopCuePullInput;
        _table.pull.onResetCuePullInput += pull.Reset;
        _table.pull.onInputHit += () => sender.SendCommand(new HitCommand(), false);
        // The wheel and aiming on the table feed the same mediator, so both ways of turning the
        // cue are passed on alike.
        _table.wheel.onStartAngleInput += rotation.StartRotate;
        _table.wheel.onAngleInput += rotation.Rotate;
        _table.wheel.onStopAngleInput += rotation.StopRotate;
        _table.wheel.onResetAngleInput += rotation.Reset;
        _table.tableAim.onStartAngleInput += rotation.StartRotate;
        _table.tableAim.onAngleInput += rotation.Rotate;
        _table.tableAim.onStopAngleInput += rotation.StopRotate;
        _table.tableAim.onResetAngleInput += rotation.Reset;
        _table.ballDrag.onBallDragStart += drag.StartDrag;
        _table.ballDrag.onBallDragShiftPosition += drag.DragShiftPosition;
        _table.ballDrag.onBallDragEnd += drag.StopDrag;
        _table.ballDrag.onResetBallDrag += drag.Reset;
        _callPocket.onPocketCalled += pocketId => sender.SendCommand(new CallPocketCommand { pocketId = pocketId }, true);
        _table.tableClick.onBallAimClicked += ballId => sender.SendCommand(new BallAimClickCommand { ballId = ballId }, false);
    }

    private void OnPointerClick(Vector2 position, bool dragging)
    {
        // The end of a drag also arrives as a click, and must not call the pocket it happens to
        // end on.
        if (_components.controlState.state == State.CallingPocket && !dragging)
            _callPocket.OnPointerClick(position);
    }

    private void OnControlStateChanged()
    {
        // A highlight of the pockets belongs to the state in which it was lit, so each change puts
        // it out.
        _context.stage.table.pockets.SetTutorialHighlightActive(false);
        UpdateOpponentControls();
        UpdateDeckButton();
    }

    /// <summary>That a shot took the last charge shows after it, as the cue may be charged by itself until then.</summary>
    private void UpdateDeckButton()
    {
        var isEmpty = !_components.cueCharge.hasCharge;
        // A cue with charge refreshes the button at once. If a shot takes the charge from 1 to 0
        // while isAiming is false, the button stays as it is, and OnControlStateChanged brings the
        // method back here, where the empty state shows as soon as isAiming is true.
        if (!isEmpty || _components.isAiming)
            _menu.openDeckWidget.Refresh(isEmpty);
    }

    private void UpdateOpponentControls()
    {
        // While the opponent calls a pocket the state is CallingPocket, so their controls stay
        // hidden until it becomes Controlling.
        var isShown = _components.controlState.state == State.Controlling && !_components.controllingParticipant.isPlayerTurn;
        // Several events lead here, often with the same answer. The field keeps the last one, so
        // the animation does not start again without a change.
        if (_showsOpponentControls != isShown)
            _menu.opponentControlsAnimationController.Play(_showsOpponentControls = isShown);
    }
}
