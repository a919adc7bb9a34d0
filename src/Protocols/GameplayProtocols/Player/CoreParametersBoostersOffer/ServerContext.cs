/*
 * Holds the offers, split by state into two dictionaries keyed by offer key. An active offer has
 * an expiration, a watched flag and bundles with goods and a price, while an inactive one keeps
 * just the bundle prices.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersOffer;

public sealed class ServerContext
{
    public required Dictionary<string, ActiveOffer> activeOffers;
    public required Dictionary<string, InactiveOffer> inactiveOffers;

    public sealed class ActiveOffer
    {
        /// <summary>
        /// Must be compared with UTC time, because DateTime comparison does not convert between
        /// zones.
        /// </summary>
        public DateTime expirationUtc;
        public required Dictionary<string, Bundle> bundles;
        /// <summary>
        /// Exists for active offers alone, so the flag is lost when an offer becomes inactive.
        /// </summary>
        public bool isWatched;

        public sealed class Bundle
        {
            public required CoreParametersBoosterClientGood primaryClientGood;
            public required LootBoxClientGood lootBoxClientGood;
            public required IapClientPrice iapPrice;
        }
    }

    public sealed class InactiveOffer
    {
        public required Dictionary<string, Bundle> bundles;

        public sealed class Bundle
        {
            public required IapClientPrice iapPrice;
        }
    }
}
