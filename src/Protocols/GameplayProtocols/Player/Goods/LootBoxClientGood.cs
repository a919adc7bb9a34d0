/*
 * Describes one loot box offered to the client as slots, each listing the goods that it may yield.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class LootBoxClientGood : IClientGood
{
    public required string lootBoxKey;
    public int clubIndex;
    public required Slot[] slots;

    public sealed class Slot
    {
        public bool isGuaranteed;
        public required PossibleReward[] possibleRewards;
    }

    public sealed class PossibleReward
    {
        /// <summary>
        /// Admits whatever implements IClientGood, even another loot box, so code that walks
        /// rewards must cope with nesting.
        /// </summary>
        public required IClientGood reward;
    }
}
