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
        => goods.OrderBy(good => getPlace(good) with { kind = (uint)Array.IndexOf(kinds, good.GetType()) }).ToArray().CopyTo(goods, 0);

    /// <summary>A class, as the runtime has no code ready that sorts by values: the first league would wait for it.</summary>
    private sealed record Place(int rarity = 0, bool isOld = false, string key = "", long amount = 0) : IComparable<Place>
    {
        /// <summary>The highest number stands for none.</summary>
        public uint kind { get; init; }

        public int CompareTo(Place? other)
        {
            var order = kind.CompareTo(other!.kind);
            order = order != 0 ? order : rarity.CompareTo(other.rarity);
            order = order != 0 ? order : isOld.CompareTo(other.isOld);
            order = order != 0 ? order : string.CompareOrdinal(key, other.key);
            return order != 0 ? order : amount.CompareTo(other.amount);
        }
    }
}
