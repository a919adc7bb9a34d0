/*
 * Carries slot loot box changes to the client. Sender and receiver mirror each other: a sender
 * method takes an RpcBatch followed by the arguments that its receiver namesake gets, so a
 * signature has to change on both sides together.
 */
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SlotLootBoxes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddLootBox(RpcBatch batch, int index, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, int clubIndex, LootBoxClientGood lootBoxGood);
        /// <summary>
        /// Takes neither a slot index nor a club index, because the overflow loot box is held
        /// outside the slots array.
        /// </summary>
        void AddOverflowLootBox(RpcBatch batch, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, LootBoxClientGood lootBoxGood);
        void SetLootBoxUnlocked(RpcBatch batch, int slotIndex);
        /// <summary>
        /// The finish is an absolute UTC moment, not the time left, so a late delivery doesn't
        /// shift it.
        /// </summary>
        void StartUnlockingLootBox(RpcBatch batch, int slotIndex, DateTime unlockFinishUtc);
        void RemoveLootBox(RpcBatch batch, int slotIndex);
        void UpdateLootBoxUnlockUtc(RpcBatch batch, int slotIndex, DateTime unlockFinishUtc);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddLootBox(int index, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, int clubIndex, LootBoxClientGood lootBoxGood);
        void AddOverflowLootBox(TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, LootBoxClientGood lootBoxGood);
        void SetLootBoxUnlocked(int slotIndex);
        void StartUnlockingLootBox(int slotIndex, DateTime unlockFinishUtc);
        void RemoveLootBox(int slotIndex);
        void UpdateLootBoxUnlockUtc(int slotIndex, DateTime unlockFinishUtc);
    }
}
