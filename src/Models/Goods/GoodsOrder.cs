using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;

namespace Client.ViewModels.Goods;

/// <summary>By kind, and within a kind by rarity and amount. Kinds that have no place come last.</summary>
internal sealed class GoodsOrder(IReadOnlyDictionary<string, CueRarity> cueRarities, LootBox.ViewModel lootBoxesViewModel)
{
    private static readonly Type[] _clientGoodTypesPriority =
    [
        typeof(PremiumNicknameClientGood), typeof(CueClientGood), typeof(SoftCurrencyClientGood), typeof(HardCurrencyClientGood),
        typeof(LootBoxPackClientGood), typeof(LootBoxClientGood), typeof(AssistantClientGood), typeof(BullsEyeFreeTokensClientGood),
        typeof(WheelTicketsClientGood), typeof(AvatarClientGood), typeof(EmojiClientGood), typeof(PhraseClientGood),
        typeof(AccountProgressClientGood), typeof(SeasonTokenClientGood), typeof(AssistantsEnergyTokensClientGood), typeof(PveEpisodeBallClientGood),
        typeof(PveExtraHitsTicketsBoosterClientGood), typeof(PveExtraHitsFreePeriodBoosterClientGood), typeof(PveBallRemovalTicketsBoosterClientGood),
        typeof(PveBallRemovalFreePeriodBoosterClientGood), typeof(PveExtraAccuracyTicketsBoosterClientGood),
        typeof(PveExtraAccuracyFreePeriodBoosterClientGood), typeof(PveBlastHitTicketsBoosterClientGood),
        typeof(PveReverseStepTicketsBoosterClientGood), typeof(PveDragCueBallTicketsBoosterClientGood),
        typeof(PveRemoveClosedPocketTicketsBoosterClientGood), typeof(PveEnergyTicketsClientGood), typeof(PveEnergyFreePeriodClientGood),
        typeof(CoreParametersBoosterClientGood), typeof(RandomCoreParametersBoosterClientGood), typeof(RandomSoftCurrencyClientGood),
        typeof(SpinWheelSeasonBonusActivationClientGood), typeof(AssistantAdditionalEnergyClientGood)
    ];

    private static readonly Type[] _goodTypesPriority =
    [
        typeof(HardCurrencyAppliedGood), typeof(SoftCurrencyAppliedGood), typeof(AssistantAppliedGood), typeof(CueAppliedGood),
        typeof(BullsEyeFreeTokensAppliedGood), typeof(BullsEyePaidTokensAppliedGood), typeof(WheelTicketsAppliedGood), typeof(AvatarAppliedGood),
        typeof(EmojiAppliedGood), typeof(PhraseAppliedGood), typeof(AccountProgressAppliedGood), typeof(SeasonTokenAppliedGood),
        typeof(AssistantsEnergyTokensAppliedGood), typeof(PveEpisodeBallAppliedGood), typeof(PveExtraHitsTicketsBoosterAppliedGood),
        typeof(PveExtraHitsFreePeriodBoosterAppliedGood), typeof(PveBallRemovalTicketsBoosterAppliedGood),
        typeof(PveBallRemovalFreePeriodBoosterAppliedGood), typeof(PveExtraAccuracyTicketsBoosterAppliedGood),
        typeof(PveExtraAccuracyFreePeriodBoosterAppliedGood), typeof(PveBlastHitTicketsBoosterAppliedGood),
        typeof(PveReverseStepTicketsBoosterAppliedGood), typeof(PveDragCueBallTicketsBoosterAppliedGood),
        typeof(PveRemoveClosedPocketTicketsBoosterAppliedGood), typeof(PveEnergyTicketsAppliedGood), typeof(PveEnergyFreePeriodAppliedGood),
        typeof(CoreParametersBoosterAppliedGood), typeof(SpinWheelSeasonBonusActivationAppliedGood), typeof(AssistantAdditionalEnergyAppliedGood)
    ];

    public void Sort(IClientGood[] goods) => Sort(goods, _clientGoodTypesPriority, good => good switch
    {
        SoftCurrencyClientGood chips => new Place(amount: chips.amount),
        HardCurrencyClientGood gems => new Place(amount: gems.amount),
        CueClientGood cards => new Place((int)cueRarities[cards.cueKey], key: cards.cueKey, amount: cards.count),
        LootBoxClientGood box => new Place((int)lootBoxesViewModel.GetRarity(box.lootBoxKey)),
        LootBoxPackClientGood pack => new Place((int)lootBoxesViewModel.GetRarity(pack.lootBox.lootBoxKey)),
        _ => new Place()
    });

    public void Sort(IAppliedGood[] appliedGoods) => Sort(appliedGoods, _goodTypesPriority, good => good switch
    {
        SoftCurrencyAppliedGood chips => new Place(amount: chips.previousAmount),
        HardCurrencyAppliedGood gems => new Place(amount: gems.previousAmount),
        CueAppliedGood cards => new Place((int)cueRarities[cards.cueKey], !cards.isNew, cards.cueKey, cards.previousCount),
        _ => new Place()
    });

    private static void Sort<T>(T[] goods, Type[] kinds, Func<T, Place> getPlace) where T : notnull
    {
        var sorted = goods
            .Select(good => (good, kind: Array.IndexOf(kinds, good.GetType()), place: getPlace(good)))
            .OrderBy(entry => (entry.kind < 0, entry.kind, entry.place.rarity, entry.place.isOld))
            .ThenBy(entry => entry.place.key, StringComparer.Ordinal)
            .ThenBy(entry => entry.place.amount);
        sorted.Select(entry => entry.good).ToArray().CopyTo(goods, 0);
    }

    /// <summary>Among goods of one kind.</summary>
    private sealed record Place(int rarity = 0, bool isOld = false, string key = "", long amount = 0);
}
