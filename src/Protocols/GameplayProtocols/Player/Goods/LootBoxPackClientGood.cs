/*
 * Offers one loot box description along with how many of it are given.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LootBoxPackClientGood : IClientGood
{
    public required LootBoxClientGood lootBox;
    public int count;
}
