/*
 * Holds the full refill offer, which consists of a hard currency price.
 */
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsFullRechargeBuyer;

public sealed class ServerContext
{
    public required Offer fullRechargeOffer;

    public sealed class Offer
    {
        public required HardCurrencyClientPrice price;
    }
}
