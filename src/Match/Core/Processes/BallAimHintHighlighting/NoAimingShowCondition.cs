/*
 * Fires once when the player, in control and on turn, has gone without aiming at a target for the
 * given time. Changes of control state or aim call Reset, which sets or clears the deadline that
 * Tick checks. Until the first Reset no wait is running.
 */
using Common.Core.Common.Api;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>The player hasn't aimed at a target ball for a while.</summary>
public sealed class NoAimingShowCondition : ICondition, ITicking
{
    private readonly IExternalTimer _externalTimer;
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly ITargetAimState _targetAimState;
    private readonly float _noAimingTime;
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
        // The flag is ignored, because Reset reads isAiming itself; the source must have updated
        // it before raising the event.
        targetAimState.onAimingChanged += _ => Reset();
    }

    /// <summary>
    /// With a time of 8, an aim lost at second 20 gives second 28; aiming again before then clears
    /// it.
    /// </summary>
    public void Reset() => _conditionMetTime =
        _controlStateModel.state == ControlState.State.Controlling && _controllingParticipantModel.isPlayerTurn && !_targetAimState.isAiming
            ? _externalTimer.utcNow.AddSeconds(_noAimingTime)
            : null;

    public void Tick()
    {
        // The comparison is false for null, so this also returns when no wait is running.
        if (!_controllingParticipantModel.isPlayerTurn || !(_externalTimer.utcNow > _conditionMetTime))
            return;
        onConditionMet?.Invoke();
        _conditionMetTime = null;
    }
}
