/*
 * Decides when the aim hint should appear and when it should go. Each condition listens to match
 * events and raises onConditionMet; the two timed ones also need Tick, because no event marks the
 * end of a wait. The factories bundle conditions into an aggregator, which passes on the event of
 * any member and spreads Reset and Tick to them. The show conditions come from the club's flags,
 * while the hide conditions are a fixed pair. They all read the live control state model, so it
 * must already hold the new state when its event is raised.
 */
using Common.Core.Common.Api;
using Common.Core.Components.ControlState;
using static Common.Core.Configuration.BallAimHintsConfig;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;

namespace Common.Core.Processes.BallAimHintHighlighting;

public interface ICondition
{
    event Action? onConditionMet;
    /// <summary>
    /// Starts the condition afresh: a timed one begins a new wait if its preconditions hold, and
    /// others drop or renew what they remember.
    /// </summary>
    void Reset();
}

public interface ITicking
{
    /// <summary>
    /// Has to be called regularly, as a wait that has run out is noticed only here.
    /// </summary>
    void Tick();
}

/// <summary>Met whenever one of its conditions is.</summary>
public sealed class ConditionsAggregator : ICondition, ITicking
{
    private readonly ICondition[] _conditions;

    public event Action? onConditionMet;

    public ConditionsAggregator(IReadOnlyCollection<ICondition> conditions)
    {
        _conditions = [.. conditions];
        // The lambda reads the event when it runs, so handlers attached to the aggregator after
        // construction are called too.
        foreach (var condition in conditions)
            condition.onConditionMet += () => onConditionMet?.Invoke();
    }

    public void Reset()
    {
        foreach (var condition in _conditions)
            condition.Reset();
    }

    public void Tick()
    {
        // Conditions driven by events alone don't implement ITicking and are skipped.
        foreach (var condition in _conditions)
            (condition as ITicking)?.Tick();
    }
}

public static class ShowConditionsFactory
{
    /// <summary>The conditions that the club asks for.</summary>
    public static ICondition GetCondition(float idlingTime, float noAimingTime, ClubBallAimHints ballAimHintsConfig,
        ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents,
        PlayerBallsTarget.IEvents localPlayerBallsTargetEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
        CueAngle.IEvents cueAngleEvents, ITargetAimState targetAimState, IExternalTimer externalTimer)
    {
        // Flags are tested one by one, so they combine freely. With none of the three set the list
        // stays empty, and the aggregator never fires.
        var conditions = new List<ICondition>();
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.TargetChange))
        {
            conditions.Add(new TargetGroupChangedShowCondition(
                controlStateModel, controlStateEvents, localPlayerBallsTargetEvents, controllingParticipantModel));
        }
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.NoTargetAim))
        {
            conditions.Add(new NoAimingShowCondition(
                externalTimer, controlStateModel, controlStateEvents, controllingParticipantModel, targetAimState, noAimingTime));
        }
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.Idling))
        {
            conditions.Add(new IdlingShowCondition(
                externalTimer, controlStateModel, controlStateEvents, controllingParticipantModel, cueAngleEvents, idlingTime));
        }
        return new ConditionsAggregator(conditions);
    }
}

/// <summary>The player hasn't turned the cue for a while.</summary>
public sealed class IdlingShowCondition : ICondition, ITicking
{
    private readonly IExternalTimer _externalTimer;
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly float _idlingTime;
    /// <summary>
    /// The moment after which the condition is met, or null while no wait is running. It starts as
    /// null, so nothing can fire before the first Reset.
    /// </summary>
    private DateTime? _conditionMetTime;

    public event Action? onConditionMet;

    public IdlingShowCondition(IExternalTimer externalTimer, ControlState.IModel controlStateModel,
        ControlState.IEvents controlStateEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
        CueAngle.IEvents cueAngleEvents, float idlingTime)
    {
        _externalTimer = externalTimer;
        _controlStateModel = controlStateModel;
        _controllingParticipantModel = controllingParticipantModel;
        _idlingTime = idlingTime;
        // Each state change and each turn of the cue restarts the wait, so only an unbroken pause
        // counts.
        controlStateEvents.onControlStateChanged += Reset;
        cueAngleEvents.onAngleChanged += Reset;
    }

    /// <summary>
    /// Arms the wait only if the player may aim right now, and cancels it otherwise. With an idling
    /// time of 5, a Reset at second 10 sets the deadline to second 15.
    /// </summary>
    public void Reset() => _conditionMetTime =
        _controlStateModel.state == ControlState.State.Controlling && _controllingParticipantModel.isPlayerTurn
            ? _externalTimer.utcNow.AddSeconds(_idlingTime)
            : null;

    public void Tick()
    {
        // Comparing with a null deadline gives false, so the negated test also returns when no
        // wait is running. Turning it into <= would let null through. The turn is checked again
        // because it may have passed since Reset.
        if (!_controllingParticipantModel.isPlayerTurn || !(_externalTimer.utcNow > _conditionMetTime))
            return;
        onConditionMet?.Invoke();
        // Makes the condition fire once per wait; the next one needs another Reset.
        _conditionMetTime = null;
    }
}

/// <summary>The player hasn't aimed at a target ball for a while.</summary>
public sealed class NoAimingShowCondition : ICondition, ITicking
{
    private readonly IExternalTimer _externalTimer;
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly ITargetAimState _targetAimState;
    private readonly float _noAimingTime;
    /// <summary>
    /// Null while no wait is running, which includes the time the player is aiming at a ball.
    /// </summary>
    private DateTime? _conditionMetTime;

    public event Action? onConditionMet;

    public NoAimingShowCondition(IExternalTimer externalTimer, ControlState.IModel controlStateModel,
        ControlState.IEvents controlStateEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
        ITargetAimState targetAimState, float noAimingTime)
    {
        _externalTimer = externalTimer;
        _controlStateModel = controlStateModel;
        _controllingParticipantModel = controllingParticipantModel;
        _targetAimState = targetAimState;
        _noAimingTime = noAimingTime;
        controlStateEvents.onControlStateChanged += Reset;
        // Gaining a target cancels the wait and losing it starts a new one; turning the cue
        // without either leaves the wait running.
        targetAimState.onAimingChanged += _ => Reset();
    }

    /// <summary>
    /// Unlike idling, this also requires that there is no aim at a target. If the aim is lost at
    /// second 20 with a time of 8, the deadline is second 28.
    /// </summary>
    public void Reset() => _conditionMetTime =
        _controlStateModel.state == ControlState.State.Controlling && _controllingParticipantModel.isPlayerTurn && !_targetAimState.isAiming
            ? _externalTimer.utcNow.AddSeconds(_noAimingTime)
            : null;

    public void Tick()
    {
        // A null deadline compares as false and so returns here. At exactly the deadline it
        // returns too; the time must be past it.
        if (!_controllingParticipantModel.isPlayerTurn || !(_externalTimer.utcNow > _conditionMetTime))
            return;
        onConditionMet?.Invoke();
        // Ends this wait, so later ticks stay silent until Reset arms another.
        _conditionMetTime = null;
    }
}

/// <summary>The player has to pot other balls than before; waits until the player may aim at them.</summary>
public sealed class TargetGroupChangedShowCondition : ICondition
{
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    /// <summary>
    /// Remembers a target change that came when the player couldn't aim, for instance during the
    /// other side's turn.
    /// </summary>
    private bool _needShow;

    public event Action? onConditionMet;

    public TargetGroupChangedShowCondition(ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents,
        PlayerBallsTarget.IEvents localPlayerBallsTargetEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel)
    {
        _controlStateModel = controlStateModel;
        _controllingParticipantModel = controllingParticipantModel;
        controlStateEvents.onControlStateChanged += OnControlStateChanged;
        localPlayerBallsTargetEvents.onTargetBallsChanged += OnTargetBallsChanged;
    }

    /// <summary>
    /// Drops a remembered change, so it won't bring up a hint later.
    /// </summary>
    public void Reset() => _needShow = false;

    private void OnTargetBallsChanged()
    {
        // If the player can aim already, the change is reported at once and nothing is remembered.
        if (_controlStateModel.state == ControlState.State.Controlling && _controllingParticipantModel.isPlayerTurn)
            onConditionMet?.Invoke();
        else
            _needShow = true;
    }

    private void OnControlStateChanged()
    {
        // This runs only on a control state change, so a remembered change waits for one that
        // leaves the state Controlling in the player's turn.
        if (!_needShow || _controlStateModel.state != ControlState.State.Controlling || !_controllingParticipantModel.isPlayerTurn)
            return;
        onConditionMet?.Invoke();
        _needShow = false;
    }
}

public static class HideConditionsFactory
{
    /// <summary>
    /// Either condition is enough to hide the hint. Neither one is ticked, as both react to events
    /// alone.
    /// </summary>
    public static ICondition GetCondition(IModel controlStateModel, IEvents controlStateEvents, ITargetAimState targetAimState) =>
        new ConditionsAggregator([
            new ControlStateChangeHideCondition(controlStateModel, controlStateEvents),
            new TargetAimChangeHideCondition(controlStateModel, targetAimState),
        ]);
}

/// <summary>The player may no longer aim.</summary>
public sealed class ControlStateChangeHideCondition : ICondition
{
    private readonly IModel _controlStateModel;
    /// <summary>
    /// The state seen last, kept because the event doesn't carry the previous one.
    /// </summary>
    private State _lastState;

    public event Action? onConditionMet;

    public ControlStateChangeHideCondition(IModel controlStateModel, IEvents controlStateEvents)
    {
        _controlStateModel = controlStateModel;
        _lastState = controlStateModel.state;
        controlStateEvents.onControlStateChanged += OnControlStateChanged;
    }

    public void Reset() => _lastState = _controlStateModel.state;

    private void OnControlStateChanged()
    {
        // Must be read before Reset, which overwrites the last state with the current one.
        var wasControlling = _lastState == State.Controlling;
        Reset();
        // Only leaving Controlling counts: Controlling to Hitting fires, while Hitting to
        // Controlling just updates the remembered state.
        if (wasControlling && _lastState != State.Controlling)
            onConditionMet?.Invoke();
    }
}

/// <summary>The player has found a ball to aim at.</summary>
public sealed class TargetAimChangeHideCondition : ICondition
{
    public event Action? onConditionMet;

    public TargetAimChangeHideCondition(IModel controlStateModel, ITargetAimState targetAimState) =>
        targetAimState.onAimingChanged += isAiming =>
        {
            // Losing the aim is ignored, and so is gaining it in any state other than Controlling.
            if (isAiming && controlStateModel.state == State.Controlling)
                onConditionMet?.Invoke();
        };

    /// <summary>
    /// Nothing to renew, as this condition remembers nothing between events.
    /// </summary>
    public void Reset()
    {
    }
}
