/*
 * Checks the small components that hold the state of a shot, such as the cue's angle, the balls to
 * aim at and the pull. They don't depend on one another, so each test builds what it needs. Much
 * of it concerns edges: which setters raise an event without a change, and what happens at a
 * threshold or with an unknown value.
 */
using Common.DataTypes;
using Quelnum;

namespace Common.Core.Components;

public class ShotStateTests
{
    /// <summary>
    /// The direction is (-cos, sin) of the angle, so 0 points to negative x. -450 points the same
    /// way as -90, but the angle itself is kept as given and not wrapped.
    /// </summary>
    [Theory]
    [InlineData(0f, -1f, 0f)]
    [InlineData(90f, 0f, 1f)]
    [InlineData(180f, 1f, 0f)]
    [InlineData(-450f, 0f, -1f)]
    public void CuePointsWhereItsAngleSays(float angle, float x, float y)
    {
        var cue = new CueAngle.Component((quelnum)angle);
        Assert.Equal(x, (float)cue.direction.x, 1e-6f);
        Assert.Equal(y, (float)cue.direction.y, 1e-6f);
        Assert.Equal(angle, (float)cue.angle);
    }

    [Fact]
    public void SomeEventsNeedAChangeAndOthersDont()
    {
        var raised = new List<string>();

        var angle = new CueAngle.Component(quelnum.One);
        angle.onAngleChanged += () => raised.Add("angle");
        // Setting the angle raises its event even for the same value, whereas the control state
        // and the targets stay silent until theirs differs.
        angle.SetAngle(quelnum.One);

        var state = new ControlState.Component(ControlState.State.Disabled);
        state.onControlStateChanged += () => raised.Add($"state {state.state}");
        state.SetState(ControlState.State.Disabled);
        state.SetState(ControlState.State.Controlling);

        var targets = new PlayerBallsTarget.Component(PlayerBallsTargets.None);
        targets.onTargetBallsChanged += () => raised.Add($"targets {targets.targets}");
        targets.Set(PlayerBallsTargets.None);
        targets.Set(PlayerBallsTargets.Ball8);

        var simulator = new SimulatorState.Component();
        simulator.onSimulationStart += () => raised.Add("start");
        simulator.onSimulationEnd += () => raised.Add("end");
        // The end is announced although no simulation was started, so listeners can't take a start
        // for granted.
        simulator.SetState(false);
        simulator.SetState(true);

        var hand = new LeftHanded.Component(false);
        hand.onLeftHandedChangedExternal += () => raised.Add($"left {hand.isLeftHanded}");
        hand.Set(true);
        // SetByCore doesn't raise the external event, which is why the log has "left True" only
        // once.
        hand.SetByCore(true);

        Assert.Equal(["angle", "state Controlling", "targets Ball8", "end", "start", "left True"], raised);
    }

    /// <summary>
    /// None stands for an open choice between solids and stripes, yet it excludes the 8 ball. Cue
    /// allows nothing at all.
    /// </summary>
    [Theory]
    [InlineData(PlayerBallsTargets.None, "Solids Stripes")]
    [InlineData(PlayerBallsTargets.Cue, "")]
    [InlineData(PlayerBallsTargets.Solids, "Solids")]
    [InlineData(PlayerBallsTargets.Stripes, "Stripes")]
    [InlineData(PlayerBallsTargets.Ball8, "Ball8")]
    public void TargetsSayWhichBallsMayBeAimedAt(PlayerBallsTargets targets, string allowed)
    {
        var component = new PlayerBallsTarget.Component(targets);
        Assert.Equal(allowed, string.Join(' ', Enum.GetValues<PlayerBallsTargets>().Where(component.IsPlayerTargetBall)));
    }

    /// <summary>
    /// The limit itself is too little: a pull has to be greater than 0.02.
    /// </summary>
    [Theory]
    [InlineData(0.02f, false)]
    [InlineData(0.0201f, true)]
    public void CueMustBePulledFarEnough(float pull, bool isValid) =>
        Assert.Equal(isValid, new CuePull.Component(pull, default, default, default).isValidPullValue);

    [Fact]
    public void SensitivityKnowsItsPlaceAmongTheChoices()
    {
        var sensitivity = new TableControlSensitivity.Component("normal", ["slow", "normal"]);
        Assert.Equal(1, sensitivity.tableControlSensitivityIndex);
        // An unknown choice is accepted without an exception and shows only as the index -1, so
        // check it before indexing the list.
        sensitivity.SetTableControlSensitivity("fast");
        Assert.Equal(-1, sensitivity.tableControlSensitivityIndex);
    }
}
