/*
 * Lists the hard currency packs, each pairing a store price with the good it pays for.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.HardCurrencyBuyer;

public sealed class ServerContext
{
    public required Item[] items;

    public sealed class Item
    {
        public required IapClientPrice price;
        public required HardCurrencyClientGood good;
        /// <summary>
        /// Null when no larger amount is tied to the pack.
        /// </summary>
        public HardCurrencyMultipliedContext? multipliedGood;
    }
}
