/*
 * Lists finished win streaks, each carrying its own id for lookup beside its key, goods, finish
 * and expiry times, and two separate progress flags.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.FinishedWinStreaks;

public sealed class ServerContext
{
    public required FinishedWinStreak[] finishedWinStreaks;

    public sealed class FinishedWinStreak
    {
        public required string winStreakId;
        public required string winStreakKey;
        public DateTime finishUtc;
        public required IClientGood[] goods;
        public bool isWatched;
        public bool isConsumed;
        public DateTime expirationUtc;
    }
}
