/*
 * Returns the rewards of a club match for both the player and the opponent, in the same shape.
 * Currency and club points are plain numbers, and the rest are optional objects that are null when
 * that kind of reward does not apply.
 */
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.ClubMatch;

public sealed class MatchResultServerContext
{
    public required ParticipantReward playerReward;
    public required ParticipantReward opponentReward;

    public sealed class ParticipantReward
    {
        /// <summary>
        /// The bonus is a separate field, so the two can be shown apart or added up.
        /// </summary>
        public long softCurrencyReward;
        public long softCurrencyBonus;
        public int clubPointsDiff;
        public int clubPointsBonus;
        public AssistantPointsReward? assistantPointsReward;
        public SlotReward? slotReward;
        public AdditionalReward? additionalReward;
        public SeasonTokensReward? seasonTokens;
        public AccountProgressReward? accountProgressReward;
    }

    public sealed class AssistantPointsReward
    {
        public required string assistantKey;
        public int pointsDiff;
    }

    public sealed class SlotReward
    {
        public required string presetKey;

        /// <summary>Else no slot was free, and the loot box waits beside them.</summary>
        public bool inSlot;
    }

    public sealed class AdditionalReward
    {
        public required IAppliedGood appliedGood;
    }

    public sealed class SeasonTokensReward
    {
        public int count;
        public Multiplier multiplier;
    }

    /// <summary>
    /// Tells two cases apart: no account progress entry at all, when the reference to this object
    /// is null, and an entry that brought no good.
    /// </summary>
    public sealed class AccountProgressReward
    {
        public AccountProgressAppliedGood? appliedGood;

        /// <summary>
        /// Follows appliedGood and is not stored, so setting the good is enough.
        /// </summary>
        public bool hasReward => appliedGood != null;
    }
}
