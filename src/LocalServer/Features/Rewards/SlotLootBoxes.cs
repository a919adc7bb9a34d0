using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SlotLootBoxes;
using Common.Logic.Player.SlotLootBoxes;
using QuarnMobile.MathHelpers;

namespace LocalServer.Features;

public sealed record WonBoxStarted(string presetKey);

public sealed record WonBoxOpened(string presetKey);

/// <summary>The boxes that wins bring. One unlocks at a time, and what is inside is drawn when it is opened.</summary>
public sealed class SlotLootBoxes(SlotLootBoxes.Config config)
    : Feature<SlotLootBoxes.State>, IServes<IServer>, IHears<ClubMatchEntered>, IHears<ClubMatchSettled>
{
    /// <summary>The client's countdown may be this much ahead, and nobody pays more than was shown.</summary>
    private static readonly TimeSpan _grace = TimeSpan.FromSeconds(1);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    private int unlockingIndex => Array.FindIndex(state.slots, box => box?.unlockUtc != null);

    public override void CatchUp()
    {
        var index = unlockingIndex;
        if (index < 0 || state.slots[index] is not { } box || GetEnd(box.unlockUtc, TimeOf(box)) > now)
            return;
        state.slots[index] = box with { unlockUtc = null, isUnlocked = true };
        client.SetLootBoxUnlocked(index);
    }

    public override void OnLogin() => RefuseOverflowRewards();

    public override void Fill(Snapshot snapshot) => snapshot.slotLootBoxes = new()
    {
        slots = Array.ConvertAll(state.slots, box => box == null ? null : new ServerContext.Slot
        {
            rewardPresetKey = box.presetKey,
            clubIndex = box.clubIndex,
            unlockUtc = box.unlockUtc,
            unlockTimeLength = box.isUnlocked ? null : TimeOf(box),
            isUnlocked = box.isUnlocked,
            lootBoxGood = Describe(box)
        }),
        timePerHardSkip = config.timePerGem,
        freeOpenTime = config.freeOpenTime,
        adsSkipTime = config.adSkipTime
    };

    public void On(ClubMatchEntered entered) => RefuseOverflowRewards();

    public void On(ClubMatchSettled settled)
    {
        var settlement = settled.settlement;
        if (!settlement.report.isWon && settlement.boxPresetKey == null)
            return;
        var presetKey = settlement.boxPresetKey ?? DrawPreset();
        settlement.reward.slotReward = new() { presetKey = presetKey, inSlot = Add(new(presetKey, settlement.clubIndex, settlement.boxTimeShare)) };
    }

    [Cheat]
    public void AddSlotLootBox(string lootBoxKey, int clubIndex)
    {
        var presetKey = Cheats.FindKey(config.presets.Keys, lootBoxKey, prefix: "Slot");
        Require(presetKey != null, "There is no such preset");
        Require(Get<Clubs>().IsUnlocked(clubIndex), "That club is locked");
        Require(state.slots.Contains(null), "No slot is free");
        Add(new(presetKey, clubIndex));
    }

    public void StartUnlockingLootBox(int index)
    {
        var box = Find(index);
        Require(!box.isUnlocked && unlockingIndex < 0, "One locked box unlocks at a time");
        state.slots[index] = box with { unlockUtc = now + TimeOf(box) };
        client.StartUnlockingLootBox(index, now + TimeOf(box));
        Raise(new WonBoxStarted(box.presetKey));
    }

    public IAppliedGood ConsumeRewards(int index)
    {
        Require(Find(index).isUnlocked, "That box is still locked");
        return Open(Take(index));
    }

    public IAppliedGood ConsumeRewardsForHard(int index)
    {
        if (Find(index).isUnlocked)
            throw new LootBoxIsAlreadyUnlockedException();
        return OpenForGems(Take(index));
    }

    public IAppliedGood ConsumeOverflowRewardsForHard()
    {
        var box = state.overflow;
        Require(box != null, "No box waits beside the slots");
        state.overflow = null;
        return OpenForGems(box);
    }

    public void RefuseOverflowRewards() => state.overflow = null;

    /// <summary>Takes an ad's time off the box that is unlocking, if there is one.</summary>
    internal bool Shorten()
    {
        var index = unlockingIndex;
        if (index < 0)
            return false;
        var end = state.slots[index]!.unlockUtc!.Value - config.adSkipTime;
        state.slots[index] = state.slots[index]! with { unlockUtc = end };
        if (end > now)
            client.UpdateLootBoxUnlockUtc(index, end);
        CatchUp();
        return true;
    }

    protected override State Create() => new() { slots = new Box?[config.slots] };

    private string DrawPreset() => random.Pick([.. config.presets], preset => preset.Value.weight).Key;

    /// <summary>Answers whether a slot was free.</summary>
    private bool Add(Box box)
    {
        var (index, preset) = (Array.IndexOf(state.slots, null), PresetOf(box));
        if (index < 0)
        {
            state.overflow = box;
            client.AddOverflowLootBox(TimeOf(box), preset.lootBoxKey, box.presetKey, Describe(box));
            return false;
        }
        state.slots[index] = box;
        client.AddLootBox(index, TimeOf(box), preset.lootBoxKey, box.presetKey, box.clubIndex, Describe(box));
        return true;
    }

    private Box Find(int index)
    {
        var box = state.slots.ElementAtOrDefault(index);
        Require(box != null, "There is no box in that slot");
        return box;
    }

    private Box Take(int index)
    {
        var box = Find(index);
        state.slots[index] = null;
        client.RemoveLootBox(index);
        return box;
    }

    private IAppliedGood OpenForGems(Box box)
    {
        var timeLeft = box.unlockUtc - now - _grace ?? TimeOf(box);
        if (Helpers.GetOpenNowPrice(config.timePerGem, timeLeft, config.freeOpenTime) is > 0 and var gems)
            Get<Economy>().Charge(new HardCurrencyPriceConfig(gems));
        return Open(box);
    }

    private IAppliedGood Open(Box box)
    {
        var applied = Get<Economy>().Grant(GoodOf(box));
        Raise(new WonBoxOpened(box.presetKey));
        return applied;
    }

    private Preset PresetOf(Box box) => config.presets[box.presetKey];

    private TimeSpan TimeOf(Box box) => TimeSpan.FromSeconds(Math.Round(PresetOf(box).unlockTime.TotalSeconds * box.timeShare));

    private LootBoxGoodConfig GoodOf(Box box) => new(PresetOf(box).lootBoxKey, box.clubIndex);

    private LootBoxClientGood Describe(Box box) => (LootBoxClientGood)Get<Economy>().Describe(GoodOf(box));

    /// <param name="timeShare">Of its preset's time; an assistant can make it less.</param>
    public sealed record Box(string presetKey, int clubIndex, float timeShare = 1, DateTime? unlockUtc = null, bool isUnlocked = false);

    public sealed class State
    {
        public Box?[] slots = [];
        public Box? overflow;
    }

    /// <param name="weight">Its share of the wins.</param>
    public sealed record Preset(string lootBoxKey, int weight, TimeSpan unlockTime);

    [ContentFile("Server/SlotLootBoxes")]
    public sealed record Config(
        int slots, TimeSpan timePerGem, TimeSpan freeOpenTime, TimeSpan adSkipTime, int adSkipsPerDay, int extraCommonCards,
        Dictionary<string, Preset> presets) : IChecked
    {
        public void Check(Content content)
        {
            Content.Require(slots > 0 && timePerGem > TimeSpan.Zero && presets.Values.Any(preset => preset.weight > 0));
            Content.Require(presets.Values.All(preset => content.Get<LootBoxes.Config>().boxes.ContainsKey(preset.lootBoxKey)), "each preset names a box");
        }
    }
}
