using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match;

internal static class ParticipantExtensions
{
    /// <summary>The cue has no charge, and gets none by itself.</summary>
    public static bool IsCueLeftEmpty(this MatchParticipant participant)
    {
        var charges = participant.cueChargesModel;
        return charges.IsConsumableCharge() && charges.GetCurrentChargesCount() < 1
            && (!charges.IsAutoChargeUp() || participant.softCurrencyModel.amount < charges.GetChargeUpSoftCurrencyPrice());
    }
}
