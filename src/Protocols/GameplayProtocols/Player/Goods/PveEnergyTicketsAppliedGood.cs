/*
 * Reports the energy ticket balance before and after a grant.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEnergyTicketsAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
