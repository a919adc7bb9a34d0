using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.SlotLootBoxes;

public sealed class ServerContext
{
    /// <summary>None where a slot is empty.</summary>
    public required Slot?[] slots;

    public OverflowSlot? overflowSlot;

    /// <summary>What one unit of hard currency takes off.</summary>
    public TimeSpan timePerHardSkip;

    /// <summary>With less time left, opening costs nothing.</summary>
    public TimeSpan freeOpenTime;

    public TimeSpan adsSkipTime;

    public sealed class Slot
    {
        public required string rewardPresetKey;
        public int clubIndex;

        /// <summary>None until the player starts to unlock the loot box.</summary>
        public DateTime? unlockUtc;

        /// <summary>None once the loot box is unlocked.</summary>
        public TimeSpan? unlockTimeLength;

        public bool isUnlocked;
        public required LootBoxClientGood lootBoxGood;
    }

    /// <summary>A loot box that was won while no slot was free.</summary>
    public sealed class OverflowSlot
    {
        public required string rewardPresetKey;
        public TimeSpan unlockTimeLength;
        public required LootBoxClientGood lootBoxGood;
    }
}
