/*
 * Reports the additional assistant energy granted, as a plain count.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantAdditionalEnergyAppliedGood : IAppliedGood
{
    public int energyCount;
}
