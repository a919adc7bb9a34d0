/*
 * Describes the sale of one booster, whose packs each pair a count with a price. Pack order
 * matters, because a purchase names its pack by index.
 */
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersBuyer;

public sealed class CoreParametersBoostersSaleServerContext
{
    public required string boosterKey;
    public required BoosterPack[] packs;

    public sealed class BoosterPack
    {
        public int count;
        public required HardCurrencyClientPrice hardCurrencyPrice;
    }
}
