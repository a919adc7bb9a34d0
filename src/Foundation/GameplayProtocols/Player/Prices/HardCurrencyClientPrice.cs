/*
 * A price in hard currency, told from a soft one by its type alone.
 */
namespace Common.GameplayProtocols.Player.Prices;

public sealed class HardCurrencyClientPrice : ICurrencyClientPrice
{
    public long amount;
}
