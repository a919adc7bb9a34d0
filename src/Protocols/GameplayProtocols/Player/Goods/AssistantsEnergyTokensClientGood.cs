/*
 * Offers a number of tokens, which adds up when goods merge.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantsEnergyTokensClientGood : IClientGood
{
    public int count;
}
