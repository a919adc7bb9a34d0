/*
 * Maps string keys to reaction offers, each pairing a good with its currency price, and both must
 * be set at creation.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.ReactionDirectSale;

public sealed class ServerContext
{
    public required Dictionary<string, Product> products;

    public sealed class Product
    {
        public required ReactionClientGood good;
        public required ICurrencyClientPrice price;
    }
}
