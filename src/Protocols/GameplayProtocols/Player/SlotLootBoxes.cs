/*
 * Runs the player's loot box slots. A box arrives in a numbered slot, or in the single overflow
 * slot if none is free; the player starts its unlocking, then takes the rewards, or pays hard
 * currency to have them sooner. The client sends these requests, and the server pushes slot
 * changes back in batches.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SlotLootBoxes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddLootBox(RpcBatch batch, int index, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, int clubIndex, LootBoxClientGood lootBoxGood);
        /// <summary>
        /// Has no index or club index, as there is one overflow place and OverflowSlot keeps no
        /// club.
        /// </summary>
        void AddOverflowLootBox(RpcBatch batch, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, LootBoxClientGood lootBoxGood);
        void SetLootBoxUnlocked(RpcBatch batch, int slotIndex);
        /// <summary>
        /// Sends the end as a point in time rather than a length, so the client can count down
        /// without knowing when the call was sent.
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation StartUnlockingLootBox(int index);
        IAsyncOperation<IAppliedGood> ConsumeRewards(int index);
        /// <summary>
        /// The price follows the time left: with 60 minutes to go and timePerHardSkip at 10
        /// minutes, the skip is worth 6 units.
        /// </summary>
        IAsyncOperation<IAppliedGood> ConsumeRewardsForHard(int index);
        IAsyncOperation<IAppliedGood> ConsumeOverflowRewardsForHard();
        /// <summary>
        /// Gives up the overflow box without a reward, so nothing is returned.
        /// </summary>
        IAsyncOperation RefuseOverflowRewards();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartUnlockingLootBox(int index);
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeRewardsForHard(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeOverflowRewardsForHard(RpcResult<IAppliedGood> result);
        IEnumerator RefuseOverflowRewards();
    }
}

public sealed class ServerContext
{
    /// <summary>None where a slot is empty.</summary>
    public required Slot?[] slots;

    /// <summary>
    /// Null when no box is waiting for a decision; it holds one box at most.
    /// </summary>
    public OverflowSlot? overflowSlot;

    /// <summary>What one unit of hard currency takes off.</summary>
    public TimeSpan timePerHardSkip;

    /// <summary>With less time left, opening costs nothing.</summary>
    public TimeSpan freeOpenTime;

    public TimeSpan adsSkipTime;

    /// <summary>
    /// A box moves through three states: unlockUtc null while it waits, set while it unlocks, and
    /// isUnlocked true with no unlockTimeLength once it is done.
    /// </summary>
    public sealed class Slot
    {
        public required string rewardPresetKey;
        public int clubIndex;

        /// <summary>None until the player starts to unlock the loot box.</summary>
        public DateTime? unlockUtc;

        /// <summary>None once the loot box is unlocked.</summary>
        public TimeSpan? unlockTimeLength;

        /// <summary>
        /// Kept apart from unlockUtc, so a passed time doesn't change it by itself;
        /// SetLootBoxUnlocked announces the change.
        /// </summary>
        public bool isUnlocked;
        public required LootBoxClientGood lootBoxGood;
    }

    /// <summary>A loot box that was won while no slot was free.</summary>
    public sealed class OverflowSlot
    {
        public required string rewardPresetKey;
        /// <summary>
        /// Not nullable as in Slot, because an overflow box has no unlock time or unlocked mark and
        /// so keeps its full length.
        /// </summary>
        public TimeSpan unlockTimeLength;
        public required LootBoxClientGood lootBoxGood;
    }
}

/// <summary>
/// Soft protocol error for a request that needs a box still locked.
/// </summary>
public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
