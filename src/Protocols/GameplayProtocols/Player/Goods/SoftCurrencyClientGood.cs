/*
 * Offers an exact amount of soft currency, where the random good gives a range.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SoftCurrencyClientGood : IClientGood
{
    public long amount;
}
