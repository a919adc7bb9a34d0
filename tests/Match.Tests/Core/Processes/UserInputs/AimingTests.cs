/*
 * Checks how drags, taps and the wheel turn the cue, move the cue ball and call a pocket. Each
 * test drives input handlers over a fresh TestMatch; TestDrags raises the drag events and also
 * serves as the camera, so gestures are given in table metres. A drag around the ball only sets
 * how far to turn, and Tick then brings the cue there frame by frame, so angles are read after
 * enough ticks. The log keeps the order of start and stop, and inputsCapture tells whether the
 * controls are free again.
 */
using System.Numerics;
using Assets.NewCore.Processes.AutoChangingAngle;
using Common.Core.Components.ControlState;
using Common.Core.Input;

namespace Common.Core.Processes.UserInputs;

public class AimingTests
{
    private const float Frame = 1 / 60f;

    private readonly TestMatch _match = new([Vector2.Zero, new(0.5f, 0.5f)]);
    private readonly TestDrags _finger = new();
    private readonly Components.TableControlSensitivity.Component _sensitivity;
    private readonly Components.Predict.AimToTarget.Component _aimToTarget = new();
    private readonly CueTableAim.InputHandler _aim;
    private readonly List<string> _log = [];

    public AimingTests()
    {
        _sensitivity = new("normal", ["slow", "normal", "fast"]);
        // first, as in a match: a drag that begins on the ball is its own
        _ = new BallDrag.InputHandler(_finger, _match.controlState, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture,
            _match.draggingBall, _match.balls, _match.dragInput, _finger, _match.configuration.core.ballDragConfig);
        // C# events call their handlers in the order of subscription, so the ball drag handler
        // hears of each gesture before this one and can take the controls first.
        _aim = new(_finger, _match.cueAngle, _match.controlState, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture,
            _sensitivity, _match.draggingBall, _match.cueBall, _aimToTarget, _match.cueAngleInput, _finger,
            _match.configuration.tableControlConfig);
        _aim.onStartAngleInput += () => _log.Add("start");
        _aim.onStopAngleInput += () => _log.Add("stop");
    }

    private float angle => (float)_match.cueAngle.angle;

    private void Tick(int frames)
    {
        for (var i = 0; i < frames; i++)
            _aim.Tick(Frame);
    }

    [Fact]
    public void CueFollowsTheFingerAroundTheBallWithItsOwnSpeed()
    {
        _finger.Begin(0.6f, 0);
        _finger.Move(0, -0.6f);
        _finger.End();
        // Lifting the finger does not end the input: the turn is still to be played, and "stop"
        // comes only when the ticks below have used it up.
        Assert.Equal(["start"], _log);

        // a quarter turn at 480 degrees a second, after speeding up and before slowing down
        Tick(6);
        // Six frames are 0.1 s, so 48 degrees is the most that full speed allows; the lower bound
        // leaves room for speeding up.
        Assert.InRange(angle, 20, 48);
        Tick(60);
        Assert.Equal(90, angle, 1e-3f);
        Assert.Equal(["start", "stop"], _log);
        Assert.True(_match.inputsCapture.CanCaptureControl());
    }

    [Fact]
    public void FingerTurnsLessNearTheBallAndWhileItAimsAtAnother()
    {
        // The first move runs straight towards the ball and turns nothing; only the second one,
        // around the ball at 1.5 radii, counts.
        _finger.Begin(0.3f, 0);
        // 1.5 of 3 ball radii away: half of the quarter turn
        _finger.Move(0.0285f * 1.5f, 0);
        _finger.Move(0, -0.0285f * 1.5f);
        Tick(60);
        Assert.Equal(45, angle, 0.01f);

        // Straight out again before the target is set, so only the last quarter turn is scaled by
        // 0.6: 45 + 54 = 99 degrees.
        _finger.Move(0, -0.6f);
        _aimToTarget.Set(1);
        _finger.Move(-0.6f, 0);
        Tick(60);
        Assert.Equal(45 + 90 * 0.6f, angle, 0.01f);
    }

    /// <summary>
    /// The drag is a quarter turn that ends 0.1 m from the ball, beyond 3 radii (0.0855 m), so only
    /// the sensitivity scales it: 54, 90 and 144 are 0.6, 1 and 1.6 times 90.
    /// </summary>
    [Theory]
    [InlineData("slow", 54)]
    [InlineData("normal", 90)]
    [InlineData("fast", 144)]
    public void PlayerChoosesHowFarTheSameDragTurns(string sensitivity, float turn)
    {
        _sensitivity.SetTableControlSensitivity(sensitivity);
        _finger.Begin(1.1f, 0);
        _finger.Move(0, -0.1f);
        Tick(60);
        Assert.Equal(turn, angle, 0.01f);
    }

    [Fact]
    public void NewGestureGoesOnWithATurnThatIsNotOver()
    {
        _finger.Begin(0.6f, 0);
        _finger.Move(0, -0.6f);
        _finger.End();
        // Three frames cover at most 24 of the 90 degrees, so the second gesture begins while most
        // of the first turn is still to come, and the two add up to 180.
        Tick(3);
        _finger.Begin(0, -0.6f);
        _finger.Move(-0.6f, 0);
        Tick(60);
        Assert.Equal(180, angle, 1e-3f);
        Assert.Equal(["start"], _log);
        _finger.End();
        Assert.Equal(["start", "stop"], _log);
    }

    [Fact]
    public void StoppedTurnDoesNotCutTheNextGestureShort()
    {
        _finger.Begin(0.6f, 0);
        _finger.Move(0, -0.6f);
        _finger.End();
        Tick(3);
        _match.controlState.SetState(State.Disabled);
        var stoppedAt = angle;
        Tick(60);
        Assert.Equal(stoppedAt, angle);

        _match.controlState.SetState(State.Controlling);
        _finger.Begin(0.6f, 0);
        // About one degree, used up well within the 60 ticks. As the finger is still down, there
        // is no second "stop" and the controls stay captured.
        _finger.Move(0.6f, -0.01f);
        Tick(60);
        Assert.Equal(["start", "stop", "start"], _log);
        Assert.False(_match.inputsCapture.CanCaptureControl());
    }

    [Fact]
    public void DragThatBeginsOnTheCueBallMovesIt()
    {
        // The finger lands about two ball radii from the centre and still takes the ball. The
        // press alone leaves the ball in place; the move then puts its centre right under the
        // finger, without keeping that offset.
        _finger.Begin(0.05f, 0.03f);
        Assert.Equal(Vector2.Zero, (Vector2)_match.physics.GetPosition(0));
        _finger.Move(0.3f, 0.2f);
        Tick(10);
        Assert.Equal(0, Vector2.Distance(new(0.3f, 0.2f), (Vector2)_match.physics.GetPosition(0)), 1e-5f);
        Assert.Equal(0, angle);
        _finger.End();
        Assert.False(_match.draggingBall.dragging);

        // the other ball may not be moved: the cue turns instead
        _finger.Begin(0.5f, 0.5f);
        Assert.False(_match.draggingBall.dragging);
        Assert.Equal(["start"], _log);
    }

    [Fact]
    public void TapTurnsTheCueToTheBallAndTellsWhich()
    {
        var clicked = new List<int>();
        var changer = new CueAngleAutoChanger(_match.cueAngle, _match.autoAngle, _match.autoAngle, _match.autoAngle, _match.cueAngleInput);
        var tap = new TableClick.InputHandler(_match.inputsCapture, _match.balls, _match.cueBall, _match.cueAngle, _match.autoAngle,
            _finger, new PointerClickController(new Components.ClickRegistrator.Component()), 0.06f);
        tap.onBallAimClicked += clicked.Add;

        // This is 0.036 m from ball 1, within the 0.06 given to the handler, so the cue turns to
        // the centre of the ball and not to the tapped place.
        tap.OnPointerClick(TestDrags.ToScreen(0.53f, 0.52f), false);
        Finish();
        Assert.Equal(1, Vector2.Dot(Vector2.Normalize(new(1, 1)), (Vector2)_match.cueAngle.direction), 1e-6f);
        Assert.Equal([1], clicked);

        tap.OnPointerClick(TestDrags.ToScreen(-0.2f, 0.4f), false);
        Finish();
        Assert.Equal(1, Vector2.Dot(Vector2.Normalize(new(-1, 2)), (Vector2)_match.cueAngle.direction), 1e-6f);

        var angleBefore = angle;
        // Neither tap counts: the first falls on the cue ball, and the second passes true as its
        // last argument, although it hits ball 1.
        tap.OnPointerClick(TestDrags.ToScreen(0.02f, 0), false);
        tap.OnPointerClick(TestDrags.ToScreen(0.5f, 0.5f), true);
        Finish();
        Assert.Equal(angleBefore, angle);
        Assert.Equal([1], clicked);

        void Finish()
        {
            for (var i = 0; i < 20; i++)
                changer.Tick(Frame);
        }
    }

    [Fact]
    public void WheelTurnsFinerTheSlowerItRolls()
    {
        var wheelFinger = new TestDrags();
        var wheel = new CueWheelAim.InputHandler(wheelFinger, _match.cueAngle, _match.inputsCapture, _match.inputsCapture,
            _match.inputsCapture, _aimToTarget, _match.cueAngleInput, _match.configuration.wheelControlAimAngleConfig, _match.engine);

        // Both rolls cover 0.3 m, as 300 × 0.001 and 20 × 0.015, so only the speed differs.
        var slow = Roll(300, 0.001f);
        var quick = Roll(20, 0.015f);
        Assert.InRange(slow, 0.05f, quick / 2);
        wheelFinger.Begin(0, 0);
        wheelFinger.Move(1, 0);
        Assert.Equal(slow + quick, angle, 1e-4f);

        // the same way up the screen
        float Roll(int frames, float step)
        {
            var before = angle;
            wheelFinger.Begin(0, 0);
            for (var i = 1; i <= frames; i++)
            {
                _match.engine.Step(Frame);
                wheel.Tick();
                wheelFinger.Move(0, i * step);
            }
            wheelFinger.End();
            for (var i = 0; i < 60; i++)
            {
                _match.engine.Step(Frame);
                wheel.Tick();
            }
            return angle - before;
        }
    }

    /// <summary>
    /// The tap lies 1 mm inside or outside the reach of 0.15 around (0, 0.69). A call sets pocket 1
    /// and moves the state on to Controlling; a miss leaves both as they were.
    /// </summary>
    [Theory]
    [InlineData(0.149f, true)]
    [InlineData(0.151f, false)]
    public void TapNearAPocketCallsIt(float distance, bool isCalled)
    {
        _match.controlState.SetState(State.CallingPocket);
        var calledPocket = new Components.CalledPocket.Component(null);
        var tap = new CallPocket.InputHandler(new CallPocketController(_match.controlState, calledPocket), _match.inputLocker,
            _finger, _match.physics.activeTableConfig, 0.15f);
        tap.OnPointerClick(TestDrags.ToScreen(0, 0.69f - distance));
        Assert.Equal((isCalled ? 1 : null, isCalled ? State.Controlling : State.CallingPocket),
            (calledPocket.pocketId, _match.controlState.state));
    }
}
