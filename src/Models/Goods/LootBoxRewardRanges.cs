/*
 * Reduces the possible contents of a loot box to ranges of amounts by kind. ToGoodRangeConverter
 * turns each good into one range, and LootBoxInfoSlotRewardsMerger then joins ranges of the same
 * kind by one of three rules, depending on whether all, one or any number of them come.
 * LootBoxViewFactory picks the rule and draws the result. No state changes here, and the merged
 * sequences are lazy: the work is done when they are enumerated.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;

namespace Client.ViewModels.Goods.LootBox;

/// <summary>What a box's info tells apart.</summary>
internal enum RewardKind
{
    Chips,
    Gems,
    /// <summary>
    /// The order of the card kinds matters: LootBoxViewFactory sorts by it, so epic stands before
    /// rare and rare before common.
    /// </summary>
    EpicCards,
    RareCards,
    CommonCards,
    /// <summary>
    /// Converted like other cards, but left out when the lines are built.
    /// </summary>
    BeginnerCards,
    EnergyTokens,
    Boosters,
    /// <summary>
    /// Tickets add their amount, while a free period or an episode ball counts as 1, so 5 tickets
    /// and a free period that both come make 6.
    /// </summary>
    PveItems,
    BullsEyeTokens,
    BasicTickets,
    PremiumTickets,
    Visuals,
}

/// <summary>How much of one kind comes in the worst and in the best case, if any comes.</summary>
internal readonly record struct LootBoxRewardRange(RewardKind kind, long worst, long best)
{
    /// <summary>
    /// For a fixed amount both ends are equal: 50 gems become 50 to 50.
    /// </summary>
    public LootBoxRewardRange(RewardKind kind, long amount) : this(kind, amount, amount)
    {
    }
}

internal sealed class ToGoodRangeConverter(IReadOnlyDictionary<string, CueRarity> cueRaritiesMap)
{
    /// <summary>
    /// Cue keys must be in the map, since there is no fallback for a missing one. Goods without an
    /// arm, such as a box within a box, throw, so a new good needs an arm before boxes can hold it.
    /// </summary>
    public LootBoxRewardRange Convert(IClientGood good) => good switch
    {
        SoftCurrencyClientGood chips => new(RewardKind.Chips, chips.amount),
        RandomSoftCurrencyClientGood chips => new(RewardKind.Chips, chips.minAmount, chips.maxAmount),
        HardCurrencyClientGood gems => new(RewardKind.Gems, gems.amount),
        RandomHardCurrencyClientGood gems => new(RewardKind.Gems, gems.minAmount, gems.maxAmount),
        CueClientGood cards => new(GetKind(cueRaritiesMap[cards.cueKey]), cards.count),
        RandomCuesClientGood cards => new(GetKind(cards.rarity), cards.count),
        AssistantsEnergyTokensClientGood tokens => new(RewardKind.EnergyTokens, tokens.count),
        WheelTicketsClientGood tickets => new(tickets.type == WheelType.Basic ? RewardKind.BasicTickets : RewardKind.PremiumTickets, tickets.count),
        BullsEyeFreeTokensClientGood tokens => new(RewardKind.BullsEyeTokens, tokens.count),
        CoreParametersBoosterClientGood boosters => new(RewardKind.Boosters, boosters.count),
        RandomCoreParametersBoosterClientGood boosters => new(RewardKind.Boosters, boosters.count),
        AvatarClientGood or ReactionClientGood => new(RewardKind.Visuals, 1),
        PveBallRemovalTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveBlastHitTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveDragCueBallTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveExtraAccuracyTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveExtraHitsTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveRemoveClosedPocketTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveReverseStepTicketsBoosterClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveEnergyTicketsClientGood tickets => new(RewardKind.PveItems, tickets.amount),
        PveBallRemovalFreePeriodBoosterClientGood or PveExtraAccuracyFreePeriodBoosterClientGood or PveExtraHitsFreePeriodBoosterClientGood
            or PveEnergyFreePeriodClientGood or PveEpisodeBallClientGood => new(RewardKind.PveItems, 1),
        _ => throw new ArgumentOutOfRangeException(nameof(good), good, "A box can't promise this")
    };

    /// <summary>
    /// Any rarity not named here falls under BeginnerCards and so disappears from the info of a
    /// box. The factory also uses this to match league bonuses to ranges.
    /// </summary>
    public static RewardKind GetKind(CueRarity rarity) => rarity switch
    {
        CueRarity.Epic => RewardKind.EpicCards,
        CueRarity.Rare => RewardKind.RareCards,
        CueRarity.Common => RewardKind.CommonCards,
        _ => RewardKind.BeginnerCards
    };
}

/// <summary>Ranges of one kind become one, in the place of the first.</summary>
internal static class LootBoxInfoSlotRewardsMerger
{
    /// <summary>All of them come.</summary>
    public static IEnumerable<LootBoxRewardRange> ConjunctionMerge(IEnumerable<LootBoxRewardRange> ranges) => Merge(ranges, Enumerable.Sum, Enumerable.Sum);

    /// <summary>One of them comes.</summary>
    public static IEnumerable<LootBoxRewardRange> XorMerge(IEnumerable<LootBoxRewardRange> ranges) => Merge(ranges, Enumerable.Min, Enumerable.Max);

    /// <summary>Any number of them may come.</summary>
    public static IEnumerable<LootBoxRewardRange> DisjunctionMerge(IEnumerable<LootBoxRewardRange> ranges) => Merge(ranges, Enumerable.Min, Enumerable.Sum);

    /// <summary>
    /// Take chips of 10 to 20 and of 5 to 5. If all come, both ends are summed: 15 to 25. If one
    /// comes, it is the lowest and the highest: 5 to 20. If any number may come, the lowest and the
    /// sum: 5 to 25. A kind missing from some alternatives isn't counted there as 0. Groups are
    /// never empty, so Min and Max have a value, and Sum throws on overflow.
    /// </summary>
    private static IEnumerable<LootBoxRewardRange> Merge(
        IEnumerable<LootBoxRewardRange> ranges, Func<IEnumerable<long>, long> worst, Func<IEnumerable<long>, long> best) =>
        ranges.GroupBy(
            range => range.kind,
            (kind, alike) => new LootBoxRewardRange(kind, worst(alike.Select(range => range.worst)), best(alike.Select(range => range.best))));
}
