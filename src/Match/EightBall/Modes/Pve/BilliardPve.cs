/*
 * Runs a level as a loop of shots until it is won, lost or timed out. Play hands over control,
 * waits for the simulation to start, counts the shot and waits for rest, while OnBallDropped adds
 * to the progress that IsWin reads. FinishMatch makes the result: it stops the loop, closes the
 * controls and shows the dialog. It may be called from outside too, but just once for a match. The
 * level's first ball is the cue ball.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Menus;
using Client.Core.SinglePlayer;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Orvex;

namespace Client.Core.Modes;

/// <summary>A level in which all balls have to be potted with a number of shots. The game doesn't open it: the episodes' levels are in <c>Pve</c>.</summary>
public sealed class BilliardPve : TableMode<BilliardPve, PveParameters>
{
    private const string ScreenName = "CorePveScreen";
    private const string ResultDialogName = "PveMatchResultDialog";
    private const float LongestMatchSeconds = 60 * 60;

    private readonly List<string> _droppedBallsIds = [];
    private readonly List<BilliardBall> _balls = [];
    private PveLevelConfig _level = null!;
    private Procedure? _matchCycle;
    private float _startTime;

    public event Action? onShotCountChanged;
    public event Action? onProgressChanged;

    public PveStates state { get; private set; }
    public int shotCount { get; private set; }
    public float ballRadius => _level.ballsRadius;
    public int maxShotCount => _level.maxShotsCount;
    public int currentProgress => _droppedBallsIds.Count;
    /// <summary>
    /// The cue ball is in the list but isn't to be potted: seven balls make a target of six.
    /// </summary>
    public int targetProgress => _balls.Count - 1;

    /// <summary>None before the end.</summary>
    public PveMatchResult? matchResult { get; private set; }

    private BilliardBall cueBall => _balls[0];

    public bool IsWin() => currentProgress >= targetProgress;

    public bool IsLose() => shotCount >= maxShotCount;

    public bool IsTimeout() => frame.realtimeSinceStartup - _startTime > LongestMatchSeconds;

    public void FinishMatch(PveMatchResult result)
    {
        if (matchResult != null)
            throw new InvalidOperationException("Pve match is already finished");
        // Called from outside, this ends Play, which could otherwise reach its own FinishMatch
        // later and throw.
        _matchCycle?.Stop();
        ChangeState(PveStates.Results);
        matchResult = result;
        var menus = CoreMenuMangerStaticContainer.instance!;
        menus.GetDialogComponent<PveMatchResultUi>(ResultDialogName).SetPveMatchResult(result.isWin);
        menus.ShowDialog(ResultDialogName);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Throws when no level has this name.
        _level = config.pveConfig.pveMatchesConfigs.First(level => level.name == parameters.pveName);
    }

    protected override void OnStarted()
    {
        billiard.simulator.onSimulationChanged += OnSimulationChanged;
        billiard.fallingBallEvents.onBallDropped += OnBallDropped;
        _balls.AddRange(_level.balls.Select(ball => billiard.AddBall(ball.viewId, ball.position, _level.ballsRadius, Quaternion.Identity)));
        billiard.cueBallController.Set(cueBall);
        EnableControls(parameters.context.cue);
        CoreMenuMangerStaticContainer.instance!.ShowScreen(ScreenName);
        _startTime = frame.realtimeSinceStartup;
        // The balls and the start time have to be set by now, since Play tests IsWin and IsTimeout
        // first; with no balls the target would be -1 and the level won at once.
        _matchCycle = StartProcedure(Play());
    }

    private IEnumerator Play()
    {
        while (!IsWin() && !IsLose() && !IsTimeout())
        {
            if (cueBall.pocketed)
                billiard.PutBackOnTable(cueBall, billiard.tableConfig.resetPoint);
            ChangeState(PveStates.Control);
            while (!billiard.simulator.isSimulating)
                yield return null;

            shotCount++;
            onShotCountChanged?.Invoke();
            while (billiard.simulator.isSimulating)
                yield return null;
        }
        // IsWin is asked again because the last allowed shot may also pot the last ball; IsLose is
        // then true as well, and the win counts.
        FinishMatch(new PveMatchResult(IsWin()));
    }

    private void ChangeState(PveStates state)
    {
        this.state = state;
        // Control is given only from Disabled, so another state such as Hitting stays as it is.
        if (state != PveStates.Control)
            billiard.controlStateController.SetState(State.Disabled);
        else if (billiard.controlStateModel.state == State.Disabled)
            billiard.controlStateController.SetState(State.Controlling);
    }

    private void OnSimulationChanged()
    {
        // Without the second test, a simulation that changes after FinishMatch could replace
        // Results.
        if (billiard.simulator.isSimulating && state == PveStates.Control)
            ChangeState(PveStates.Simulation);
    }

    private void OnBallDropped(int pocketId, BilliardBall ball)
    {
        if (ball == cueBall)
            return;
        _droppedBallsIds.Add(ball.viewId);
        onProgressChanged?.Invoke();
    }

    public enum PveStates
    {
        Prepare = 0,
        Control = 1,
        Simulation = 2,
        Results = 3,
    }

    public sealed record PveMatchResult(bool isWin);
}
