/*
 * Describes the extra accuracy tickets offer as a hard currency price and the good it buys, both
 * required at construction.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.TicketsBuyer;

public sealed class ServerContext
{
    public required Offer emptyTicketsOffer;

    public sealed class Offer
    {
        public required HardCurrencyClientPrice price;
        public required PveExtraAccuracyTicketsBoosterClientGood good;
    }
}
