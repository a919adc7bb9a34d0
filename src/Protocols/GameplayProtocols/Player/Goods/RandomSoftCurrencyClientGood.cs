/*
 * Offers soft currency as a range; nothing here checks the bounds' order.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class RandomSoftCurrencyClientGood : IClientGood
{
    public long minAmount;
    public long maxAmount;
}
