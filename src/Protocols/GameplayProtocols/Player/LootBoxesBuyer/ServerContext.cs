/*
 * Holds the array of loot box sales offered.
 */
namespace Common.GameplayProtocols.Player.LootBoxesBuyer;

public sealed class ServerContext
{
    public required LootBoxesSaleServerContext[] lootBoxSales;
}
