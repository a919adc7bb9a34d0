/*
 * Reports a token grant as the counts before and after.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantsEnergyTokensAppliedGood : IAppliedGood
{
    public int previousCount;
    public int newCount;
}
