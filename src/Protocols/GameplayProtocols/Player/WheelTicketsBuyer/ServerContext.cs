/*
 * Holds the ticket offer for the premium wheel; price and good are both required, so no
 * half-filled offer can be built.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.WheelTicketsBuyer;

public sealed class ServerContext
{
    public required Item purchaseInsidePremiumWheel;

    public sealed class Item
    {
        public required IapClientPrice price;
        public required WheelTicketsClientGood good;
    }
}
