/*
 * Fires once when the player, being in control and on turn, has left the cue angle alone for the
 * idling time. State and angle events call Reset, which sets or clears a deadline; Tick compares
 * it with the clock. Nothing is armed until the first Reset.
 */
using Common.Core.Common.Api;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>The player hasn't turned the cue for a while.</summary>
public sealed class IdlingShowCondition : ICondition, ITicking
{
    private readonly IExternalTimer _externalTimer;
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly float _idlingTime;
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
        controlStateEvents.onControlStateChanged += Reset;
        cueAngleEvents.onAngleChanged += Reset;
    }

    /// <summary>
    /// Called in an unsuitable state, this cancels a running wait instead of restarting it.
    /// </summary>
    public void Reset() => _conditionMetTime =
        _controlStateModel.state == ControlState.State.Controlling && _controllingParticipantModel.isPlayerTurn
            ? _externalTimer.utcNow.AddSeconds(_idlingTime)
            : null;

    public void Tick()
    {
        // A null deadline makes the comparison false, so the negation returns. Writing <= instead
        // would let null through.
        if (!_controllingParticipantModel.isPlayerTurn || !(_externalTimer.utcNow > _conditionMetTime))
            return;
        onConditionMet?.Invoke();
        // Limits the condition to one firing per armed wait.
        _conditionMetTime = null;
    }
}
