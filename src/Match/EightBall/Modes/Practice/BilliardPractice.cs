/*
 * Sets out a rack and lets the player shoot at it without turns. Play places the balls, enables
 * the cue and shows the screen; after that the simulator's change event drives
 * OnSimulationChanged, which decides whether the player has control and whether the rack is
 * finished. OnUpdate puts a potted cue ball back once the table is at rest. The first ball in the
 * list is the cue ball.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Menus;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.DataTypes;
using Orvex;

namespace Client.Core.Modes;

/// <summary>A rack to play with as one likes: no turns, no rules, until no ball is left. The game doesn't open it.</summary>
public sealed class BilliardPractice : TableMode<BilliardPractice, PracticeParameters>
{
    private const string ScreenName = "CorePracticeScreen";
    private const float StartDelay = 0.1f;

    private readonly List<BilliardBall> _balls = [];

    public IReadOnlyList<BilliardBall> balls => _balls;
    public bool finished { get; private set; }

    private BilliardBall cueBall => _balls[0];

    protected override void OnStarted() => StartProcedure(Play());

    protected override void OnUpdate()
    {
        if (_balls.Count > 0 && cueBall.pocketed && !billiard.simulator.isSimulating)
            billiard.PutBackOnTable(cueBall, billiard.tableConfig.resetPoint);
    }

    private IEnumerator Play()
    {
        billiard.simulator.onSimulationChanged += OnSimulationChanged;
        PlaceRack();
        EnableControls(parameters.context.cue);
        yield return new WaitSeconds(StartDelay);
        CoreMenuMangerStaticContainer.instance!.ShowScreen(ScreenName);
        // Called by hand, since control is otherwise decided only when the simulation changes.
        OnSimulationChanged();
    }

    private void PlaceRack()
    {
        var (rack, core, random) = (config.core.ballPositionsConfigPractice, config.core, engine.random);
        for (var i = 0; i < rack.balls.Length; i++)
        {
            var turn = rack.randomRotation * new Vector3(random.Range(-1f, 1), random.Range(-1f, 1), random.Range(-1f, 1));
            // Ball ids repeat when the rack is longer than their list: with three ids, ball 4
            // takes (4 - 1) % 3 = 0, the first again.
            var ball = billiard.AddBall(
                i == 0 ? core.practiceCueBallId : core.practiceOtherBallIds[(i - 1) % core.practiceOtherBallIds.Length],
                rack.balls[i].position + random.insideUnitCircle * rack.randomPosition, rack.ballsRadius, Rotation.Euler(rack.baseRotation + turn));
            ball.drag = i == 0 ? BallDrags.Kitchen : BallDrags.FullTable;
            _balls.Add(ball);
        }
        billiard.cueBallController.Set(cueBall);
    }

    private void OnSimulationChanged()
    {
        finished = _balls.All(ball => ball.pocketed);
        var canControl = !billiard.simulator.isSimulating && !finished;
        // Acts only on a real change, so while control is due a state such as Hitting isn't
        // overwritten with Controlling.
        if (canControl != billiard.controlStateModel.state is not State.Disabled)
            billiard.controlStateController.SetState(canControl ? State.Controlling : State.Disabled);
        // PlaceRack gave the cue ball the Kitchen drag; the first simulation replaces it with
        // FullTable.
        if (billiard.simulator.isSimulating)
            cueBall.drag = BallDrags.FullTable;
    }
}
