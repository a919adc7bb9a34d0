/*
 * Holds the listeners that belong to one participant's turn: one refreshes the cue on a charge-up,
 * one reports it, and one asks for a pocket. The constructor subscribes them at once, so an
 * instance is live as soon as it exists. Finish has to be called when the turn ends, or the
 * handlers stay on the events and go on reacting in later turns.
 */
using Common.Core.Pool8Match.Participant;

namespace Client.Core.Turn;

/// <summary>What a charge-up or a called pocket sets off while a participant aims.</summary>
internal sealed class TurnListeners
{
    private readonly OnCueChargeUpRefresher _cueChargeUpRefresher;
    private readonly ChargeUpSmallMessageActivator _chargeUpMessage;
    /// <summary>
    /// Null for an AI participant, hence the conditional calls on start and finish.
    /// </summary>
    private readonly CallPocketMessageActivator? _callPocketMessage;

    public TurnListeners(BilliardControllerDecorator controllerDecorator, Participant participant, Billiard billiard, bool isAiParticipant)
    {
        _cueChargeUpRefresher = new OnCueChargeUpRefresher(controllerDecorator, participant.cueChargesEvents);
        _chargeUpMessage = new ChargeUpSmallMessageActivator(billiard.smallMessages, participant.cueChargesEvents, isAiParticipant);
        _callPocketMessage = isAiParticipant
            ? null
            : new CallPocketMessageActivator(billiard.smallMessages, billiard.controlStateModel, billiard.controlStateEvents);
        _cueChargeUpRefresher.StartListener();
        _chargeUpMessage.StartListener();
        _callPocketMessage?.StartListener();
    }

    public void Finish()
    {
        _cueChargeUpRefresher.FinishListener();
        _chargeUpMessage.FinishListener();
        _callPocketMessage?.FinishListener();
    }
}
