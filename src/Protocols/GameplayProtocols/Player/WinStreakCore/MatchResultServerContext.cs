/*
 * Collects match rewards per participant, with the player's required and the opponent's optional.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public sealed class MatchResultServerContext
{
    public required ParticipantReward playerReward;
    public ParticipantReward? opponentReward;

    public sealed class ParticipantReward
    {
        public required SeasonTokensReward seasonTokens;
        public required AccountProgressReward accountProgressReward;
    }

    /// <summary>
    /// Hides the namespace's type of the same name inside this class, so the two cannot be assigned
    /// to each other.
    /// </summary>
    public sealed class SeasonTokensReward
    {
        public int count;
    }

    public sealed class AccountProgressReward
    {
        public AccountProgressAppliedGood? appliedGood;

        public bool hasReward => appliedGood != null;
    }
}
