/*
 * Ties the charge-up event to RefreshCueSpecification, so a cue that had run out of charges
 * returns from the beginner's specification to its current level without a new
 * SetCurrentParticipant.
 */
using Common.Core.Pool8Match.Participant.CueCharges;

namespace Client.Core.Turn;

/// <summary>A charge-up during the turn takes effect at once.</summary>
public sealed class OnCueChargeUpRefresher(BilliardControllerDecorator billiardControllerDecorator, IEvents cueChargesEvents)
{
    public void StartListener() => cueChargesEvents.onChargeUp += billiardControllerDecorator.RefreshCueSpecification;

    /// <summary>
    /// Removes the handler because a delegate with the same target and method counts as equal.
    /// </summary>
    public void FinishListener() => cueChargesEvents.onChargeUp -= billiardControllerDecorator.RefreshCueSpecification;
}
