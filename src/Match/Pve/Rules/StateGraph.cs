namespace Common.Core.Pve.Rules;

/// <summary>Each state exists once for a match, and keeps its fields between its visits.</summary>
public sealed class StateGraph(PveMatch match)
{
    private readonly State[] _states =
    [
        new ApplyingInitialValuesState(match),
        new PreparingAttemptState(match),
        new WaitingForHitState(match),
        new WaitingForSimulationFinishState(match),
        new ApplyingAttemptResultState(match),
        new OutOfAttemptsState(match),
        new WinnerState(match),
        new LoserState(match),
        new ApplyingForceHits(match),
        new ApplyingPhysicsStep(match),
        new UpdateBallsState(match),
        new WaitingForPickState(match),
    ];

    public State? currentState { get; private set; }

    /// <summary>A state may pass on to the next as soon as it is entered.</summary>
    public void TranslateTo<T>() where T : State
    {
        currentState?.OnExit();
        currentState = _states.OfType<T>().First();
        currentState.OnEnter();
    }

    public void Tick() => currentState?.Tick();
}

public abstract class State(PveMatch match)
{
    protected PveMatch match { get; } = match;
    protected ComponentsContainer components => match.components;
    protected bool hasBallsToUpdate => components.addBallRequests + components.removeBallRequests > 0;

    public virtual void OnEnter()
    {
    }

    public virtual void Tick()
    {
    }

    public virtual void OnExit()
    {
    }

    protected void TranslateTo<T>() where T : State => match.states.TranslateTo<T>();

    protected void DisableControls() => components.controlState.SetState(Components.ControlState.State.Disabled);

    /// <summary>Keeps the table as it is before the balls move, for the buff that takes it back.</summary>
    protected void BeginSimulation()
    {
        components.savedStep = new PhysicsStep(match.simulator.SaveState(), new(components.closedPockets.attemptsTillOpenPockets),
            components.leftAttemptsCounter.leftCount, [.. components.matchGoals.goals]);
        components.simulationId++;
    }

    protected void EndSimulation() => match.analytics.SendSimulationResultAnalytics(new());
}
