/*
 * Stores finished seasons by key, each with its goods, separate watched and consumed flags, and an
 * expiry apart from its finish time.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.FinishedSeasons;

public sealed class ServerContext
{
    public required Dictionary<string, FinishedSeason> finishedSeasons;

    public sealed class FinishedSeason
    {
        public DateTime finishUtc;
        public bool isPassActive;
        public required IClientGood[] goods;
        public bool isWatched;
        public bool isConsumed;
        public DateTime expirationUtc;
    }
}
