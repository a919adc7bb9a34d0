using Common.Core.Components.Hit;
using Common.Core.Components.WinnerToShow;
using Quelnum;

namespace Common.Core.Pve.Rules;

// The way of every shot: preparing, waiting for the hit, waiting for the balls, applying the result.

/// <summary>Waits until the tutorials have been read and the boosters lie on their pockets.</summary>
public sealed class ApplyingInitialValuesState(PveMatch match) : State(match)
{
    public override void Tick()
    {
        if (components.tutorialsToShow.Count + components.initialPocketBuffs.Count == 0)
            TranslateTo<PreparingAttemptState>();
    }
}

public sealed class PreparingAttemptState(PveMatch match) : State(match)
{
    private readonly Rotator? _buffs = match.context.pocketBuffsActivationConfig is { } buffs ? new BuffToPocketsRotator(match, buffs) : null;
    private readonly Rotator? _locks = match.context.closeablePockets is { } locks ? new CloseablePocketsRotator(match, locks) : null;
    private int _currentAttempt;

    public override void OnEnter()
    {
        match.cue.RechargeAutomatically();
        _currentAttempt++;
        components.activePocketBuffs.ConsumeAttempt();
        _buffs?.Rotate(_currentAttempt);
        match.balls.ReturnPocketedCueBall();
        components.closedPockets.ConsumeAttempt();
        _locks?.Rotate(_currentAttempt);
    }

    public override void Tick()
    {
        if (hasBallsToUpdate)
            TranslateTo<UpdateBallsState>();
        else
            TranslateTo<WaitingForHitState>();
    }
}

public sealed class WaitingForHitState(PveMatch match) : State(match)
{
    private const float StartingAngle = 180;

    public override void OnEnter()
    {
        components.hit.onHitRequested += OnHitRequested;
        if (components.leftAttemptsCounter.leftCount < 1)
        {
            TranslateTo<OutOfAttemptsState>();
            return;
        }
        components.cuePull.Set(0, quelnum.Zero, quelnum.Zero, quelnum.Zero);
        components.cueAngle.SetAngle((quelnum)StartingAngle);
        match.inputControllers.spinPosition.Set(QVector2.zero);
        components.controlState.SetState(Components.ControlState.State.Controlling);
    }

    public override void Tick()
    {
        if (components.callingInputRequest != CallingInputRequest.Empty)
            TranslateTo<WaitingForPickState>();
    }

    public override void OnExit()
    {
        components.hit.onHitRequested -= OnHitRequested;
        components.draggingBall.StopDragBall();
        components.autoChangeCueAngle.StopAngleAutoChanging();
    }

    private void OnHitRequested()
    {
        match.buffAppliers.ResetBuffs();
        BeginSimulation();
        components.leftAttemptsCounter.Change(new AttemptsChangeWithoutAnimationContext(-1));
        match.cue.ConsumeCharge();
        TranslateTo<WaitingForSimulationFinishState>();
    }
}

public sealed class WaitingForSimulationFinishState(PveMatch match) : State(match)
{
    public override void OnEnter() => components.hit.onHitApplied += OnHitApplied;

    public override void Tick()
    {
        if (components.hit.hitContext == null && !match.simulator.isSimulating)
            TranslateTo<ApplyingAttemptResultState>();
    }

    public override void OnExit()
    {
        components.hit.onHitApplied -= OnHitApplied;
        EndSimulation();
    }

    private void OnHitApplied(HitContext hit) => DisableControls();
}

public sealed class ApplyingAttemptResultState(PveMatch match) : State(match)
{
    public override void OnEnter()
    {
        var (result, likes) = (components.attemptResult, components.matchLikes);
        components.attemptResult = default;
        if (result.pottedBallsCount == 0 || result.isCueBallPocketed)
            likes.ResetStreak();
        else
            likes.AddStreak(result.pottedBallsCount);
        if (likes.streakCount > 1)
            components.streakToShow.Set(likes.streakCount);

        // one that a blast has sunk is back by now, and costs nothing
        if (match.balls.cueBall.pocketed)
            components.leftAttemptsCounter.Change(new AttemptsChangeByFallContext(-1));

        if (components.matchGoals.IsAllGoalsReached())
            TranslateTo<WinnerState>();
        else
            TranslateTo<PreparingAttemptState>();
    }
}

/// <summary>The player is offered more.</summary>
public sealed class OutOfAttemptsState(PveMatch match) : State(match)
{
    public override void OnEnter() => components.outOfAttemptsToShow = true;

    public override void Tick()
    {
        if (components.outOfAttemptsToShow)
            return;
        if (components.leftAttemptsCounter.leftCount < 1)
            TranslateTo<LoserState>();
        else
            TranslateTo<WaitingForHitState>();
    }
}

public sealed class WinnerState(PveMatch match) : State(match)
{
    public override void OnEnter()
    {
        components.sessionResult = true;
        components.winnerToShow.Set(new WinnerContext { isWinner = true });
    }
}

/// <summary>A loss has no message of its own.</summary>
public sealed class LoserState(PveMatch match) : State(match)
{
    public override void OnEnter() => components.sessionResult = false;
}
