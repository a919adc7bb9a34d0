/*
 * Offers a number of paid tokens under its own type.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class BullsEyePaidTokensClientGood : IClientGood
{
    public int count;
}
