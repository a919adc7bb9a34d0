/*
 * Shows how much additional assistant energy a reward would give.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantAdditionalEnergyClientGood : IClientGood
{
    public int energyCount;
}
