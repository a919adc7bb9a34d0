/*
 * Offers a number of free tokens, kept apart from paid ones.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class BullsEyeFreeTokensClientGood : IClientGood
{
    public int count;
}
