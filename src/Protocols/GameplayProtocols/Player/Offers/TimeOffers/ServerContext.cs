/*
 * Holds a player's time offers as data, split into active and inactive dictionaries that have
 * different value types.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.Offers.TimeOffers;

public sealed class ServerContext
{
    public required Dictionary<string, ActiveOffer> activeOffers;
    public required Dictionary<string, InactiveOffer> inactiveOffers;

    public sealed class ActiveOffer
    {
        /// <summary>
        /// Left unset, this is DateTime.MinValue rather than null, so it cannot express an offer
        /// without expiry.
        /// </summary>
        public DateTime expirationUtc;
        /// <summary>
        /// Null is a legal value and differs from a state whose flag is false.
        /// </summary>
        public WatchedState? watchedState;
        public required Dictionary<string, Item> items;

        public sealed class WatchedState
        {
            /// <summary>The offer is to be shown after the next club match.</summary>
            public bool needAfterClubWatch;
        }

        public sealed class Item
        {
            public required IClientPrice price;
            public required IClientGood[] rewards;
            public bool consumed;
        }
    }

    public sealed class InactiveOffer
    {
        public required Dictionary<string, Item> items;

        /// <summary>
        /// A separate type from ActiveOffer.Item, so the two cannot be assigned to each other.
        /// </summary>
        public sealed class Item
        {
            public required IClientPrice price;
        }
    }
}
