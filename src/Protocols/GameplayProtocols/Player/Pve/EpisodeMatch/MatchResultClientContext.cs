using Common.DataTypes;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatch;

public sealed class MatchResultClientContext
{
    public bool won;
    public required Metrics metrics;
    public bool isForfeit;

    public sealed class Metrics
    {
        public int ballsPocketedCount;
        public required Dictionary<HitCombo, int> hitCombos;

        /// <summary>How many streaks there were of each length.</summary>
        public required Dictionary<int, int> streaks;

        public int unspentAttemptsCount;

        /// <summary>Indexes of the goals.</summary>
        public required int[] completedGoals;
    }
}
