using System.Numerics;
using Common.Core.Configuration.AimWheel;
using Common.Core.Configuration.TableControl;
using Common.Core.Ui.ControlHandlers;
using Core.Configs.BallsDrag;
using Core.Configs.Cues;
using State = Common.Core.Components.ControlState.State;
using UserInputs = Common.Core.Processes.UserInputs;

namespace Client.Core;

/// <summary>A screen on which the player aims and shoots.</summary>
public interface IControlsScreen
{
    ControlTableWidget controlTableWidget { get; }
    ControlForceWidget controlForceWidget { get; }
    ControlAngleWidget controlAngleWidget { get; }
    ControlHandlersWidget controlHandlersWidget { get; }
}

/// <summary>Binds a screen's controls to the table, and shows them while the player may use them.</summary>
public sealed class TableControls
{
    private readonly IControlsScreen _screen;
    private readonly TableComponents _components;
    private readonly UserInputs.CuePull.ViewRefresher _pullView;
    private readonly UserInputs.CueWheelAim.ViewRefresher _wheelView;
    private readonly UserInputs.LeftHanded.ViewRefresher _handsView;
    private readonly ScreenTable _screenTable;
    private (Vector2 leftUp, Vector2 rightBottom) _tableCorners;
    private bool _showing;

    public TableControls(IControlsScreen screen, MatchRoot root, TableComponents components, TableInputs inputs, Config config)
    {
        (_screen, _components) = (screen, components);
        var (table, force, angle, camera) = (screen.controlTableWidget, screen.controlForceWidget, screen.controlAngleWidget, root.stage.billiardCamera);
        var (state, capture, cuePull) = (components.controlState, components.inputsCapture, components.cuePull);
        _screenTable = new ScreenTable(camera, root.stage.table.walls);
        _pullView = new(cuePull, cuePull, state, state, force, force, components.hit.cueHitDelay, config.cues);
        _wheelView = new(angle.sceneObject, components.aimWheelAvailability, components.aimWheelAvailability);
        _handsView = new(screen.controlHandlersWidget, components.leftHanded, components.leftHanded);
        pull = new(screen.controlHandlersWidget.dragAreaLayout.forceDragFinishZone, force, root, state, components.cueDeck, cuePull,
            inputs.cuePull, inputs.hit, capture, capture, capture, null);
        wheel = new(angle, components.cueAngle, capture, capture, capture, components.predictAimToTarget, inputs.cueAngle, config.wheel, root.engine);

        // before the aim, which gets the drags that don't begin on the ball
        ballDrag = new(table, state, capture, capture, capture, components.draggingBall, components.balls, inputs.ballDrag, camera, config.ballsDrag);
        tableAim = new(table, components.cueAngle, state, capture, capture, capture, components.tableControlSensitivity,
            components.draggingBall, components.cueBall, components.predictAimToTarget, inputs.cueAngle, camera, config.table);
        tableClick = new(capture, components.balls, components.cueBall, components.cueAngle, components.autoChangeCueAngle, camera,
            inputs.pointerClick, config.maxDistanceToBallForAimByClick);

        table.onPointerClick += OnPointerClick;
        components.draggingBall.onDragStateChanged += OnDragStateChanged;
        components.inputLocker.onHandlersEnableStateChanged += UpdateHandlersVisibility;
        state.onControlStateChanged += UpdateHandlersVisibility;
        UpdateHandlersVisibility();
    }

    public UserInputs.CuePull.InputHandler pull { get; }
    public UserInputs.CueWheelAim.InputHandler wheel { get; }
    public UserInputs.BallDrag.InputHandler ballDrag { get; }
    public UserInputs.CueTableAim.InputHandler tableAim { get; }
    public UserInputs.TableClick.InputHandler tableClick { get; }

    private bool isControlling => _components.controlState.state == State.Controlling;

    public void Tick(float deltaTime)
    {
        wheel.Tick();
        tableAim.Tick(deltaTime);
        _pullView.Tick(deltaTime);

        // the window may change
        var corners = _screenTable.GetWallsScreenBorder();
        if (corners == _tableCorners)
            return;
        _tableCorners = corners;
        _screen.controlHandlersWidget.dragAreaLayout.Rebuild(_tableCorners.leftUp, _tableCorners.rightBottom);
    }

    public void Deinitialize()
    {
        _screen.controlTableWidget.onPointerClick -= OnPointerClick;
        _components.draggingBall.onDragStateChanged -= OnDragStateChanged;
        _components.inputLocker.onHandlersEnableStateChanged -= UpdateHandlersVisibility;
        _components.controlState.onControlStateChanged -= UpdateHandlersVisibility;
        _pullView.Deinitialize();
        _wheelView.Deinitialize();
        _handsView.Deinitialize();
        pull.Deinitialize();
        wheel.Deinitialize();
        ballDrag.Deinitialize();
        tableAim.Deinitialize();
    }

    private void OnPointerClick(Vector2 position, bool dragging)
    {
        if (isControlling && _screenTable.Contains(position))
            tableClick.OnPointerClick(position, dragging);
    }

    private void OnDragStateChanged() => _screen.controlTableWidget.RefreshFilterDrags(!_components.draggingBall.dragging);

    private void UpdateHandlersVisibility()
    {
        var isShown = isControlling && _components.inputLocker.enableHandlers;
        if (_showing != isShown)
            _screen.controlHandlersWidget.showHideAnimationController.Play(_showing = isShown);
    }

    public sealed record Config(
        CuesConfig cues, TableControlConfig table, WheelControlAimAngleConfig wheel, BallsDragConfig ballsDrag, float maxDistanceToBallForAimByClick);
}
