/*
 * Shows a temporary message on each charge-up between StartListener and FinishListener. For an AI
 * participant the event is subscribed to all the same, and the check in ShowMessage keeps the
 * message away.
 */
using Client.Core.Messages;
using Common.Core.Pool8Match.Participant.CueCharges;

namespace Client.Core.Turn;

/// <summary>Tells the local player that the cue has been charged.</summary>
public sealed class ChargeUpSmallMessageActivator(BilliardSmallMessages billiardSmallMessages, IEvents cueChargesEvents, bool isAiParticipant)
{
    private const string MessageKey = "CueChargesAutoChargeUp";

    public void StartListener() => cueChargesEvents.onChargeUp += ShowMessage;

    public void FinishListener() => cueChargesEvents.onChargeUp -= ShowMessage;

    private void ShowMessage()
    {
        if (!isAiParticipant)
            billiardSmallMessages.ShowTemporaryMessage(MessageKey);
    }
}
