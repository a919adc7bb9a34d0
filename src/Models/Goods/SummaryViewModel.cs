using Common.GameplayProtocols.Player.Goods;
using static System.Math;

namespace Client.ViewModels.Goods;

/// <summary>Makes the summary of a reveal: unpack, put compensations in place, squash. The goods that it is given stay as they are.</summary>
public sealed class SummaryViewModel
{
    /// <summary>One level deep; containers inside containers are dropped.</summary>
    public IAppliedGood[] UnpackGoods(IAppliedGood[] goods) =>
    [
        .. goods.SelectMany(good => good switch
        {
            LootBoxAppliedGood box => box.content,
            LootBoxPackAppliedGood pack => pack.lootBoxAppliedGoods.SelectMany(box => box.content),
            ReactionsPackAppliedGood pack => pack.reactionsAppliedGoods,
            _ => [good]
        }).Where(good => good is not (LootBoxAppliedGood or LootBoxPackAppliedGood or ReactionsPackAppliedGood))
    ];

    /// <summary>A cue that could use some of its cards stays beside the compensation for the rest.</summary>
    public IAppliedGood[] UnpackGoodsWithCompensation(IAppliedGood[] goods) =>
    [
        .. goods.SelectMany<IAppliedGood, IAppliedGood>(good => good switch
        {
            CueAppliedGood { compensation: { } rest } cards when cards.previousCount != cards.newCount => [rest.appliedGood, cards],
            CompensationableAppliedGood { compensation: { } instead } => [instead.appliedGood],
            _ => [good]
        })
    ];

    public IAppliedGood[] SquashGoods(IAppliedGood[] goods) => Squashing.Squash(goods, TryMerge);

    /// <summary>From the lowest amount before to the highest after.</summary>
    private static IAppliedGood? TryMerge(IAppliedGood good1, IAppliedGood good2) => (good1, good2) switch
    {
        (SoftCurrencyAppliedGood a, SoftCurrencyAppliedGood b) => new SoftCurrencyAppliedGood
        {
            previousAmount = Min(a.previousAmount, b.previousAmount), newAmount = Max(a.newAmount, b.newAmount),
            modifiers = MergeCurrencyModifiers(a.modifiers, b.modifiers)
        },
        (HardCurrencyAppliedGood a, HardCurrencyAppliedGood b) => new HardCurrencyAppliedGood
        {
            previousAmount = Min(a.previousAmount, b.previousAmount), newAmount = Max(a.newAmount, b.newAmount),
            modifiers = MergeCurrencyModifiers(a.modifiers, b.modifiers)
        },
        (CueAppliedGood a, CueAppliedGood b) when a.cueKey == b.cueKey => new CueAppliedGood
        {
            cueKey = a.cueKey,
            previousCount = Min(a.previousCount, b.previousCount),
            newCount = Max(a.newCount, b.newCount),
            isNew = a.isNew || b.isNew,
            modifiers = MergeCueModifiers(a.modifiers, b.modifiers)
        },
        (AccountProgressAppliedGood a, AccountProgressAppliedGood b) => new AccountProgressAppliedGood
        {
            oldLevelIndex = Min(a.oldLevelIndex, b.oldLevelIndex),
            levelIndex = Max(a.levelIndex, b.levelIndex),
            oldExperience = a.oldExperience,
            experience = Max(a.experience, b.experience),
            levelUpRewards = a.levelUpRewards.UnionBy(b.levelUpRewards, reward => reward.Key).ToDictionary(),
            modifiers = []
        },
        (AssistantsEnergyTokensAppliedGood a, AssistantsEnergyTokensAppliedGood b) =>
            new AssistantsEnergyTokensAppliedGood { previousCount = Min(a.previousCount, b.previousCount), newCount = Max(a.newCount, b.newCount) },
        (WheelTicketsAppliedGood a, WheelTicketsAppliedGood b) when a.type == b.type =>
            new WheelTicketsAppliedGood { type = a.type, previousCount = Min(a.previousCount, b.previousCount), newCount = Max(a.newCount, b.newCount) },
        (BullsEyeFreeTokensAppliedGood a, BullsEyeFreeTokensAppliedGood b) =>
            new BullsEyeFreeTokensAppliedGood { previousAmount = Min(a.previousAmount, b.previousAmount), newAmount = Max(a.newAmount, b.newAmount) },
        (BullsEyePaidTokensAppliedGood a, BullsEyePaidTokensAppliedGood b) =>
            new BullsEyePaidTokensAppliedGood { previousAmount = Min(a.previousAmount, b.previousAmount), newAmount = Max(a.newAmount, b.newAmount) },
        (CoreParametersBoosterAppliedGood a, CoreParametersBoosterAppliedGood b) when a.boosterKey == b.boosterKey =>
            new CoreParametersBoosterAppliedGood
            {
                boosterKey = a.boosterKey,
                previousCount = Min(a.previousCount, b.previousCount),
                newCount = Max(a.newCount, b.newCount),
            },
        _ => null
    };

    private static BaseCurrencyModifier[] MergeCurrencyModifiers(BaseCurrencyModifier[]? left, BaseCurrencyModifier[]? right) =>
        Squashing.Squash<BaseCurrencyModifier>([.. left ?? [], .. right ?? []], (first, later) => (first, later) switch
        {
            (CritCurrencyModifier a, CritCurrencyModifier b) =>
                new CritCurrencyModifier
                {
                    beforeModification = a.beforeModification,
                    afterModification = a.afterModification,
                    multiplier = Max(a.multiplier, b.multiplier),
                },
            (LeagueCurrencyModifier a, LeagueCurrencyModifier b) =>
                new LeagueCurrencyModifier { beforeModification = a.beforeModification, afterModification = a.afterModification, delta = a.delta + b.delta },
            _ => null
        });

    private static BaseCueModifier[] MergeCueModifiers(BaseCueModifier[]? left, BaseCueModifier[]? right) =>
        Squashing.Squash<BaseCueModifier>([.. left ?? [], .. right ?? []], (first, later) => (first, later) switch
        {
            (CritCueModifier a, CritCueModifier b) =>
                new CritCueModifier { beforeModification = a.beforeModification, afterModification = a.afterModification, multiplier = Max(a.multiplier, b.multiplier) },
            (LeagueCueModifier a, LeagueCueModifier b) =>
                new LeagueCueModifier { beforeModification = a.beforeModification, afterModification = a.afterModification, delta = a.delta + b.delta },
            _ => null
        });
}
