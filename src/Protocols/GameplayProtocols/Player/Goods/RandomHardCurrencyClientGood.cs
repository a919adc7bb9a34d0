/*
 * Offers hard currency as a range; nothing here checks the bounds' order.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class RandomHardCurrencyClientGood : IClientGood
{
    public long minAmount;
    public long maxAmount;
}
