namespace Common.Core.Pve.Rules;

// What changes the table between two shots.

/// <summary>A blast: it costs neither an attempt nor a charge, and what it pots is scored with the next shot.</summary>
public sealed class ApplyingForceHits(PveMatch match) : State(match)
{
    public override void OnEnter()
    {
        DisableControls();
        BeginSimulation();
    }

    public override void Tick()
    {
        if (components.blastHitToShow.showPosition != null || match.simulator.isSimulating)
            return;
        if (components.forcedHits.Count > 0)
        {
            match.simulator.ApplyForcedHits([.. components.forcedHits]);
            components.forcedHits.Clear();
            return;
        }
        match.balls.ReturnPocketedCueBall();
        if (components.matchGoals.IsAllGoalsReached())
            TranslateTo<ApplyingAttemptResultState>();
        else if (hasBallsToUpdate)
            TranslateTo<UpdateBallsState>();
        else
            TranslateTo<WaitingForHitState>();
    }

    public override void OnExit() => EndSimulation();
}

/// <summary>Takes back balls, attempts, goals and locks. Ice, buffs, the streak and the likes stay as they are.</summary>
public sealed class ApplyingPhysicsStep(PveMatch match) : State(match)
{
    public override void OnEnter()
    {
        DisableControls();
        components.reverseStepToShow.SetNeedToShow();
    }

    public override void Tick()
    {
        if (components.reverseStepToShow.needShow)
            return;
        var (step, freezes) = (components.savedStep!, match.physics.GetAllBallFreezes());
        components.savedStep = null;

        // first, as the physics only loads a state onto the table on which it was saved
        components.closedPockets.SetClosedPocketsImmediate(step.attemptsTillOpenClosedPockets);
        match.simulator.LoadState(step.state);
        foreach (var (ballId, freeze) in freezes)
            match.balls.SetFreeze(ballId, freeze, immediately: true);
        components.leftAttemptsCounter.ForcedSet(step.attemptsLeftCount);
        components.matchGoals.ForcedSetGoals(step.goals);
        TranslateTo<WaitingForHitState>();
    }
}

/// <summary>A click on the table picks a pocket or a ball, for the buff that opens them or for a developer.</summary>
public sealed class WaitingForPickState(PveMatch match) : State(match)
{
    public override void OnEnter() => DisableControls();

    public override void Tick()
    {
        if (components.callingInputRequest == CallingInputRequest.Empty)
            TranslateTo<WaitingForHitState>();
    }
}
