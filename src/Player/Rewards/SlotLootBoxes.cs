using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SlotLootBoxes;

namespace Client.Player.SlotLootBoxes;

/// <summary>A box is locked, unlocking or unlocked. Only the server moves it on, also when its time is up.</summary>
public interface IModel
{
    int slotsCount { get; }
    TimeSpan timePerHardSkip { get; }
    TimeSpan freeOpenTime { get; }
    TimeSpan adsSkipTime { get; }

    bool IsSlotEmpty(int slotIndex);

    bool IsLocked(int slotIndex);

    bool IsUnlocking(int slotIndex);

    bool IsUnlocked(int slotIndex);

    bool HasLootBoxes();

    bool HasUnlockingLootBoxes();

    bool HasLootBoxWithKey(string lootBoxKey);

    bool HasRewardPresetKey(string rewardPresetKey);

    int GetFirstLootBoxWithKey(string lootBoxKey);

    int GetFirstRewardPresetKey(string rewardPresetKey);

    LootBoxClientGood GetLootBoxGood(int slotIndex);

    string GetRewardPresetKey(int slotIndex);

    DateTime GetUnlockUtc(int slotIndex);

    TimeSpan GetUnlockTimeLength(int slotIndex);

    /// <summary>The last box for which no slot was free; it stays here after it was opened or given up.</summary>
    LootBoxClientGood GetOverflowLootBoxClientGood();

    string GetOverflowRewardPresetKey();

    TimeSpan GetOverflowRewardUnlockTimeLength();
}

public interface IController
{
    IAsyncOperation StartUnlockingLootBox(int index);

    IAsyncOperation<IAppliedGood> ConsumeRewards(int index);

    IAsyncOperation RefuseOverflowRewards();
}

/// <summary>Opens a box at once, for gems.</summary>
public interface IAccelerationHardBuyer
{
    IAsyncOperation<IAppliedGood> Buy(BaseContext context);

    public abstract record BaseContext;

    public sealed record SlotContext(int slotIndex) : BaseContext;

    public sealed record OverflowContext : BaseContext;
}

public interface IEvents
{
    /// <summary>After each of the others.</summary>
    event Action? onChanged;

    event Action<int, string>? onLootBoxAdded;
    event Action<int, DateTime>? onLootBoxUnlockingStarted;
    event Action<int>? onLootBoxRemoved;
    event Action<int>? onLootBoxUnlocked;
    event Action<int, DateTime>? onLootBoxUnlockUtcChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IAccelerationHardBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();
    private ServerContext.OverflowSlot? _overflowSlot = state.overflowSlot;

    public event Action? onChanged;
    public event Action<int, string>? onLootBoxAdded;
    public event Action<int, DateTime>? onLootBoxUnlockingStarted;
    public event Action<int>? onLootBoxRemoved;
    public event Action<int>? onLootBoxUnlocked;
    public event Action<int, DateTime>? onLootBoxUnlockUtcChanged;

    public int slotsCount => state.slots.Length;
    public TimeSpan timePerHardSkip => state.timePerHardSkip;
    public TimeSpan freeOpenTime => state.freeOpenTime;
    public TimeSpan adsSkipTime => state.adsSkipTime;

    public bool IsSlotEmpty(int slotIndex) => state.slots[slotIndex] == null;

    public bool IsLocked(int slotIndex) => state.slots[slotIndex] is { unlockUtc: null, unlockTimeLength: not null };

    public bool IsUnlocking(int slotIndex) => state.slots[slotIndex] is { unlockUtc: not null };

    public bool IsUnlocked(int slotIndex) => state.slots[slotIndex] is { isUnlocked: true };

    public bool HasLootBoxes() => state.slots.Any(slot => slot != null);

    public bool HasUnlockingLootBoxes() => state.slots.Any(slot => slot?.unlockUtc != null);

    public bool HasLootBoxWithKey(string lootBoxKey) => state.slots.Any(slot => slot?.lootBoxGood.lootBoxKey == lootBoxKey);

    public bool HasRewardPresetKey(string rewardPresetKey) => state.slots.Any(slot => slot?.rewardPresetKey == rewardPresetKey);

    public int GetFirstLootBoxWithKey(string lootBoxKey) => Find(lootBoxKey, slot => slot.lootBoxGood.lootBoxKey);

    public int GetFirstRewardPresetKey(string rewardPresetKey) => Find(rewardPresetKey, slot => slot.rewardPresetKey);

    public LootBoxClientGood GetLootBoxGood(int slotIndex) => Slot(slotIndex).lootBoxGood;

    public string GetRewardPresetKey(int slotIndex) => Slot(slotIndex).rewardPresetKey;

    public DateTime GetUnlockUtc(int slotIndex) => Slot(slotIndex).unlockUtc!.Value;

    public TimeSpan GetUnlockTimeLength(int slotIndex) => Slot(slotIndex).unlockTimeLength!.Value;

    public LootBoxClientGood GetOverflowLootBoxClientGood() => _overflowSlot!.lootBoxGood;

    public string GetOverflowRewardPresetKey() => _overflowSlot!.rewardPresetKey;

    public TimeSpan GetOverflowRewardUnlockTimeLength() => _overflowSlot!.unlockTimeLength;

    public IAsyncOperation StartUnlockingLootBox(int index) => _server.StartUnlockingLootBox(index);

    public IAsyncOperation<IAppliedGood> ConsumeRewards(int index) => _server.ConsumeRewards(index);

    public IAsyncOperation RefuseOverflowRewards() => _server.RefuseOverflowRewards();

    public IAsyncOperation<IAppliedGood> Buy(IAccelerationHardBuyer.BaseContext context) => context switch
    {
        IAccelerationHardBuyer.SlotContext slot => _server.ConsumeRewardsForHard(slot.slotIndex),
        IAccelerationHardBuyer.OverflowContext => _server.ConsumeOverflowRewardsForHard(),
        _ => throw new ArgumentOutOfRangeException(nameof(context))
    };

    void IClient.IReceiver.AddLootBox(int index, TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, int clubIndex, LootBoxClientGood lootBoxGood)
    {
        state.slots[index] = new() { rewardPresetKey = rewardPresetKey, clubIndex = clubIndex, unlockTimeLength = unlockTimeLength, lootBoxGood = lootBoxGood };
        onLootBoxAdded?.Invoke(index, lootBoxKey);
        onChanged?.Invoke();
    }

    void IClient.IReceiver.AddOverflowLootBox(TimeSpan unlockTimeLength, string lootBoxKey, string rewardPresetKey, LootBoxClientGood lootBoxGood) =>
        _overflowSlot = new() { rewardPresetKey = rewardPresetKey, unlockTimeLength = unlockTimeLength, lootBoxGood = lootBoxGood };

    void IClient.IReceiver.SetLootBoxUnlocked(int slotIndex)
    {
        var slot = Slot(slotIndex);
        (slot.unlockUtc, slot.unlockTimeLength, slot.isUnlocked) = (null, null, true);
        onLootBoxUnlocked?.Invoke(slotIndex);
        onChanged?.Invoke();
    }

    void IClient.IReceiver.StartUnlockingLootBox(int slotIndex, DateTime unlockFinishUtc) => SetEnd(slotIndex, unlockFinishUtc, onLootBoxUnlockingStarted);

    void IClient.IReceiver.UpdateLootBoxUnlockUtc(int slotIndex, DateTime unlockFinishUtc) => SetEnd(slotIndex, unlockFinishUtc, onLootBoxUnlockUtcChanged);

    void IClient.IReceiver.RemoveLootBox(int slotIndex)
    {
        state.slots[slotIndex] = null;
        onLootBoxRemoved?.Invoke(slotIndex);
        onChanged?.Invoke();
    }

    private ServerContext.Slot Slot(int slotIndex) => state.slots[slotIndex] ?? throw new InvalidOperationException($"Slot {slotIndex} is empty");

    private int Find(string key, Func<ServerContext.Slot, string> keyOf) =>
        Array.FindIndex(state.slots, slot => slot != null && keyOf(slot) == key) is >= 0 and var index ? index : throw new Exception("No slot with lootBox " + key);

    private void SetEnd(int slotIndex, DateTime unlockFinishUtc, Action<int, DateTime>? announce)
    {
        Slot(slotIndex).unlockUtc = unlockFinishUtc;
        announce?.Invoke(slotIndex, unlockFinishUtc);
        onChanged?.Invoke();
    }
}
