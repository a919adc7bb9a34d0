using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Pool8.UI;
using Common.Core.Processes;
using Common.Core.Processes.UserInputs;
using Common.Core.Processes.UserInputs.Api;
using Orvex;

namespace Match.Tests.Presentation.Live;

using BallDrag = Common.Core.Processes.UserInputs.BallDrag;
using CuePull = Common.Core.Processes.UserInputs.CuePull;
using CueTableAim = Common.Core.Processes.UserInputs.CueTableAim;
using CueWheelAim = Common.Core.Processes.UserInputs.CueWheelAim;

/// <summary>A player's mouse on the menu of a live match, down to the shot.</summary>
public class MainMenuTests : IApplicationPauseInputListener
{
    private const int Mouse = -1;

    private readonly TestMatch _match = new([Vector2.Zero, new(.5f, .3f)]);
    private readonly TestDrags _camera = new();
    private readonly MainMenu _menu;
    private readonly CueTableAim.InputHandler _tableAim;
    private readonly CueWheelAim.InputHandler _wheelAim;
    private readonly CuePull.ViewRefresher _pullView;

    event Action<bool>? IApplicationPauseInputListener.onApplicationPause { add { } remove { } }

    public MainMenuTests()
    {
        _match.engine.SetScreenSize(new Vector2(1920, 1080));
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        new Node(canvas).Add(Nodes.New(out _menu));
        Step(1);
        _menu.Prepare(Examples.CreateMatch(_match.engine));
        _menu.controlLocker.SetRayCastBlock(false);
        _menu.controlsAnimationController.Play(true);
        Step(30);

        var aimToTarget = new Common.Core.Components.Predict.AimToTarget.Component();
        _ = new BallDrag.InputHandler(_menu.ballDragInputListener, _match.controlState, _match.inputsCapture, _match.inputsCapture,
            _match.inputsCapture, _match.draggingBall, _match.balls, _match.dragInput, _camera, _match.configuration.core.ballDragConfig);
        _tableAim = new(_menu.cueTableAimInputListener, _match.cueAngle, _match.controlState, _match.inputsCapture, _match.inputsCapture,
            _match.inputsCapture, new Common.Core.Components.TableControlSensitivity.Component("normal", ["slow", "normal", "fast"]),
            _match.draggingBall, _match.cueBall, aimToTarget, _match.cueAngleInput, _camera, _match.configuration.tableControlConfig);
        _wheelAim = new(_menu.cueWheelAimInputListener, _match.cueAngle, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture,
            aimToTarget, _match.cueAngleInput, _match.configuration.wheelControlAimAngleConfig, _match.engine);
        _ = new CuePull.InputHandler(_menu.dragAreaLayout.forceDragFinishZone, _menu.cuePullInputListener, this, _match.controlState,
            _match.selectedCue, _match.cuePull, _match.cuePullInput, _match.hitInput, _match.inputsCapture, _match.inputsCapture,
            _match.inputsCapture, null);
        _pullView = new(_match.cuePull, _match.cuePull, _match.controlState, _match.controlState, _menu.cuePullInputView,
            _menu.cuewForceInputView, .2f, _match.configuration.cuesConfig);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MouseAimsAndShoots(bool isLeftHanded)
    {
        _menu.controlHandlersWidget.SetLeftHanded(isLeftHanded);
        Step(1);
        var (cueSide, wheelSide) = isLeftHanded ? (1832, 88) : (88, 1832);

        Drag(TestDrags.ToScreen(.6f, 0), TestDrags.ToScreen(0, -.6f));
        Step(60);
        var angle = (float)_match.cueAngle.angle;
        Assert.InRange(angle, 85, 90);

        Drag(new(wheelSide, 500), new(wheelSide, 560));
        Step(10);
        Assert.InRange((float)_match.cueAngle.angle - angle, .1f, 5);

        // a ball in hand is moved instead
        Drag(TestDrags.ToScreen(0, 0), TestDrags.ToScreen(-.3f, .2f));
        Assert.Equal(0, Vector2.Distance(new(-.3f, .2f), (Vector2)_match.physics.GetPosition(0)), 1e-3f);

        Press(new(cueSide, 600));
        Move(new(cueSide, 590));
        Move(new(cueSide, 383));
        Assert.Equal(.5f, _match.cuePull.cuePullValue, .01f);
        Assert.NotEqual("0", _menu.controlsAnimationController.GetComponentInChildren<Text>()!.text);
        _match.engine.pointer.Release(Mouse, new(cueSide, 383));
        Step(1);
        Assert.Equal(State.Hitting, _match.controlState.state);
        Assert.NotNull(_match.hit.hitContext);
    }

    [Fact]
    public void ABallIsDraggedFromUnderAMessageWhichThatSendsOff()
    {
        var message = _menu.messagesWidget.playerTurnMessageWidget;
        message.sceneObject.SetActive(true);
        message.StartProcedure(message.Show(true, new Common.CancellationToken.CancellationToken(), new()));
        Step(30);
        Assert.False(message.skipClickRegistrator.isClicked);
        Drag(TestDrags.ToScreen(0, 0), TestDrags.ToScreen(-.3f, .2f));
        Assert.Equal(0, Vector2.Distance(new(-.3f, .2f), (Vector2)_match.physics.GetPosition(0)), 1e-3f);
        Assert.True(message.skipClickRegistrator.isClicked);
    }

    [Fact]
    public void LockedControlsTakeNoTouches()
    {
        _menu.controlLocker.SetRayCastBlock(true);
        var taps = 0;
        _menu.controlLocker.onPointerDown += _ => taps++;
        Drag(TestDrags.ToScreen(.6f, 0), TestDrags.ToScreen(0, -.6f));
        Drag(new(88, 600), new(88, 400));
        Step(60);
        Assert.Equal((2, 0, 0), (taps, (float)_match.cueAngle.angle, _match.cuePull.cuePullValue));
    }

    [Fact]
    public void AFirstMatchIsPlayedWithLessAround()
    {
        var context = Examples.CreateMatch(_match.engine);
        Assert.Equal(6, CountButtons());
        context.isFirstMatch = true;
        _menu.Prepare(context);
        Step(1);
        Assert.Equal(0, CountButtons());

        int CountButtons() => ((object[])[_menu.settingsClickRegistrator, _menu.openDeckWidget.clickRegistrator, _menu.reactionsDeckWidget.reactionsClickRegistrator,
                _menu.spinButtonHandler.clickRegistrator, _menu.localParticipantProfileRegistrator, _menu.opponentParticipantProfileRegistrator])
            .Count(button => _match.engine.pointer.FindPlace(((KelvoBehavior)button).sceneObject) != null);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        // fewer pixels still count as a tap
        Move(from + 12 * Vector2.Normalize(to - from));
        Move(to);
        _match.engine.pointer.Release(Mouse, to);
        Step(1);
    }

    private void Press(Vector2 place)
    {
        _match.engine.pointer.Press(Mouse, place);
        Step(1);
    }

    private void Move(Vector2 place)
    {
        _match.engine.pointer.Move(Mouse, place);
        Step(2);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _match.engine.Step();
            _wheelAim?.Tick();
            _tableAim?.Tick(1 / 60f);
            _pullView?.Tick(1 / 60f);
        }
    }
}
