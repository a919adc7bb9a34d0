/*
 * Offers a fixed hard currency amount, which can merge into a range.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class HardCurrencyClientGood : IClientGood
{
    public long amount;
}
