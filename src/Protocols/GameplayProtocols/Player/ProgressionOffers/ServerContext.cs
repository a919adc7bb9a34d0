/*
 * Holds a player's progression offers, active and expired, in two dictionaries with different
 * value types.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.ProgressionOffers;

public sealed class ServerContext
{
    public required Dictionary<string, Offer> activeOffers;
    public required Dictionary<string, ExpiredOffer> expiredOffers;

    public sealed class Offer
    {
        /// <summary>
        /// Defaults to DateTime.MinValue when an initializer omits it.
        /// </summary>
        public DateTime expirationUtc;
        public bool isWatched;
        public required string iapKey;
        public required CueClientGood primaryReward;
        public required IClientGood[] additionalRewards;
    }

    public sealed class ExpiredOffer
    {
        public required string iapKey;
    }
}
