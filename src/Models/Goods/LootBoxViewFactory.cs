/*
 * Builds the view of an unopened box by sorting its slots into certain and uncertain ones, merging
 * their ranges by kind and laying the result out in lines. Create drives it: the converter makes
 * the ranges, the merger joins them, GetLines groups and orders them, and GetRewardView adds icon
 * and league bonus. Classify decides both line and icon.
 */
using Client.Ui.Views.Goods;
using Client.ViewConfigs.LootBoxes;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using static Client.ViewModels.Goods.LootBox.LootBoxInfoSlotRewardsMerger;

namespace Client.ViewModels.Goods.LootBox;

/// <param name="cueCardsLeagueBonus">The cards that the player's league adds to each slot of a rarity.</param>
public sealed record LootBoxRewardBonuses(IReadOnlyDictionary<CueRarity, int> cueCardsLeagueBonus)
{
    /// <summary>
    /// With no entries no range finds a bonus, so callers without a league can pass this instead of
    /// null.
    /// </summary>
    public static LootBoxRewardBonuses none { get; } = new(new Dictionary<CueRarity, int>());
}

/// <summary>Tells what a closed box always holds and what it may hold, in lines of icons with their ranges.</summary>
public sealed class LootBoxViewFactory(ViewModel lootBoxesViewModel, IReadOnlyDictionary<string, CueRarity> cueRarities, LootBoxRewardInfoViewConfig config)
{
    private readonly ToGoodRangeConverter _toGoodRangeConverter = new(cueRarities);

    /// <summary>The lines, from the top.</summary>
    private enum GoodType
    {
        Currency,
        CueCards,
        Consumable,
        EventToken,
        Visual,
    }

    /// <summary>
    /// GetLines returns finished arrays, so a reward that can't be converted throws here and not
    /// later in the UI.
    /// </summary>
    public LootBoxGoodView Create(LootBoxClientGood box, LootBoxRewardBonuses bonuses)
    {
        // A guaranteed slot with two or more rewards counts as uncertain, since it isn't known
        // which one comes. A key without slots gives an empty sequence, so neither side needs a
        // check.
        var slots = box.slots.ToLookup(
            slot => slot is { isGuaranteed: true, possibleRewards.Length: < 2 },
            slot => slot.possibleRewards.Select(possible => _toGoodRangeConverter.Convert(possible.reward)));
        // Uncertain slots are merged twice, first within a slot and then across slots: chips of
        // 100 or 300 in one and 50 in another become 100 to 300 and 50 to 50, then 50 to 350.
        return new LootBoxGoodView
        {
            lootBoxKey = box.lootBoxKey,
            name = lootBoxesViewModel.GetTitle(box.lootBoxKey),
            icon = lootBoxesViewModel.GetSprite(box.lootBoxKey),
            clubIndex = box.clubIndex,
            guaranteedRewardViewsLine = GetLines(ConjunctionMerge(slots[true].SelectMany(ranges => ranges)), bonuses),
            possibleRewardViewsLine = GetLines(DisjunctionMerge(slots[false].SelectMany(XorMerge)), bonuses)
        };
    }

    /// <summary>
    /// Beginner cards must go first, because Classify throws on them. Lines follow the order of
    /// GoodType, and a line without rewards isn't made. All cards share one packed view; other
    /// kinds get a view each.
    /// </summary>
    private LootBoxGoodView.RewardViewsLine[] GetLines(IEnumerable<LootBoxRewardRange> ranges, LootBoxRewardBonuses bonuses) =>
    [
        .. ranges.Where(range => range.kind != RewardKind.BeginnerCards)
            .GroupBy(range => Classify(range.kind).line)
            .OrderBy(line => line.Key)
            .Select(line => new LootBoxGoodView.RewardViewsLine
            {
                rewardViews = line.Key == GoodType.CueCards
                    ? [new PackedLootBoxRewardView { views = [.. line.OrderBy(range => range.kind).Select(range => GetRewardView(range, bonuses))] }]
                    : [.. line.Select(range => GetRewardView(range, bonuses))]
            })
    ];

    /// <summary>
    /// The bonus stands beside the amounts and isn't added to them: rare cards of 5 to 10 with a
    /// bonus of 2 keep 5 and 10. Kinds other than cards match no rarity and get the default.
    /// </summary>
    private LootBoxRewardView GetRewardView(LootBoxRewardRange range, LootBoxRewardBonuses bonuses) => new()
    {
        sprite = Classify(range.kind).icon,
        minAmount = range.worst,
        maxAmount = range.best,
        bonus = bonuses.cueCardsLeagueBonus
            .Where(bonus => ToGoodRangeConverter.GetKind(bonus.Key) == range.kind)
            .Select(bonus => new LootBoxRewardView.Bonus { value = bonus.Value })
            .FirstOrDefault()
    };

    /// <summary>
    /// Both kinds of ticket share an icon but remain two rewards, as merging goes by kind. A new
    /// RewardKind needs an arm here.
    /// </summary>
    private (GoodType line, Sprite icon) Classify(RewardKind kind) => kind switch
    {
        RewardKind.Chips => (GoodType.Currency, config.softSprite),
        RewardKind.Gems => (GoodType.Currency, config.hardSprite),
        RewardKind.EpicCards => (GoodType.CueCards, config.epicCardsSprite),
        RewardKind.RareCards => (GoodType.CueCards, config.rareCardsSprite),
        RewardKind.CommonCards => (GoodType.CueCards, config.commonCardsSprite),
        RewardKind.EnergyTokens => (GoodType.Consumable, config.assistantBoosterSprite),
        RewardKind.Boosters => (GoodType.Consumable, config.coreParametersBoosterSprite),
        RewardKind.PveItems => (GoodType.Consumable, config.pveBoosterSprite),
        RewardKind.BullsEyeTokens => (GoodType.EventToken, config.bullsEyeTokenSprite),
        RewardKind.BasicTickets or RewardKind.PremiumTickets => (GoodType.EventToken, config.spinWheelTokenSprite),
        RewardKind.Visuals => (GoodType.Visual, config.visualGoodSprite),
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, null)
    };
}
