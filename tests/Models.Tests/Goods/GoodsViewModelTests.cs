/*
 * Checks how goods are prepared for display: equal promises are merged, goods are put in order,
 * granted goods are summed up, and loot boxes are described by what they hold. Promised goods are
 * the client goods with amounts or ranges, while granted ones are the applied goods with a before
 * and an after. The small builders at the end create both kinds, and the box view model with its
 * English texts is shared by the ordering and the box description.
 */
using Client.Ui.Views.Goods;
using Client.ViewConfigs;
using Client.ViewConfigs.LootBoxes;
using Client.ViewModels.Goods;
using Client.ViewModels.Goods.LootBox;
using Common.DataTypes;
using Common.FlyingEffects;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using LootBoxViewModel = Client.ViewModels.Goods.LootBox.ViewModel;

namespace Models.Tests.Goods;

public sealed class GoodsViewModelTests
{
    /// <summary>
    /// Two cues share a rarity, so that something other than rarity has to decide between them when
    /// sorting.
    /// </summary>
    private static readonly Dictionary<string, CueRarity> _rarities = new()
    {
        ["plain"] = CueRarity.Common,
        ["also plain"] = CueRarity.Common,
        ["grand"] = CueRarity.Epic,
    };

    private readonly LootBoxViews _boxViews = new();
    private readonly LootBoxViewModel _boxes;
    private readonly SummaryViewModel _summary = new();

    public GoodsViewModelTests()
    {
        var files = new FileSystemDriver();
        var texts = new Localization(new ConfigModel(new LocalizationConfigLoader(files).Load(), Config.LanguageKey.English), files).model;
        _boxes = new(_boxViews, texts);
    }

    /// <summary>
    /// Chips of 100 and 50 with a random 10 to 20 become one range of 160 to 170 in first place.
    /// Three wooden boxes become a pack of 3, but the one with another `clubIndex` stays apart, as
    /// do tickets of different wheel types.
    /// </summary>
    [Fact]
    public void LikePromisesBecomeOneInThePlaceOfTheFirst()
    {
        var squashed = ClientsGoodsMerger.Squash(
        [
            Chips(100), Box("wood"), new HardCurrencyClientGood { amount = 5 }, Box("gold"), Chips(50), Box("wood"), Box("wood", clubIndex: 1),
            new RandomSoftCurrencyClientGood { minAmount = 10, maxAmount = 20 }, Box("wood"),
            new WheelTicketsClientGood { type = WheelType.Basic }, new WheelTicketsClientGood { type = WheelType.Premium }
        ]);

        Assert.True(squashed is
        [
            RandomSoftCurrencyClientGood { minAmount: 160, maxAmount: 170 },
            LootBoxPackClientGood { count: 3, lootBox.lootBoxKey: "wood" }, HardCurrencyClientGood { amount: 5 },
            LootBoxClientGood { lootBoxKey: "gold" }, LootBoxClientGood { clubIndex: 1 }, WheelTicketsClientGood, WheelTicketsClientGood
        ]);
    }

    [Fact]
    public void GoodsAreSortedByKindAndThoseWithoutAPlaceComeLast()
    {
        // Both arrays are written in the expected order. Among the promised, the common cue
        // precedes the epic one and smaller amounts come first, while random cues have no place
        // and end up last.
        IClientGood[] promised =
        [
            new PremiumNicknameClientGood(), new CueClientGood { cueKey = "plain" }, new CueClientGood { cueKey = "grand" }, Chips(5), Chips(10),
            Box("gold"), Box("wood"), new RandomCuesClientGood()
        ];
        // Of two cues of the same rarity the new one leads. The nickname comes last here, though
        // it is first among the promised.
        IAppliedGood[] granted =
            [Gained(1, 2), Cards("plain", 0, 1, isNew: true), Cards("also plain", 0, 1), Cards("grand", 0, 1, isNew: true), new PremiumNicknameAppliedGood()];
        // Sorting works in place, so reversed copies are sorted and the originals remain as the
        // expectation.
        var (sortedPromised, sortedGranted) = (promised.Reverse().ToArray(), granted.Reverse().ToArray());

        var order = new GoodsOrder(_rarities, _boxes);
        order.Sort(sortedPromised);
        order.Sort(sortedGranted);

        Assert.Equal(promised, sortedPromised);
        Assert.Equal(granted, sortedGranted);
    }

    /// <summary>
    /// Currency runs 100 → 150 → 170 → 470 through a box, a partly used card and a duplicate
    /// avatar, giving one good from 100 to 470. Cards run 0 → 8 → 10 and stay new, because the
    /// first of them was.
    /// </summary>
    [Fact]
    public void ASummaryRunsFromBeforeToAfterAndLeavesTheRevealedGoodsAlone()
    {
        var crit = new CritCurrencyModifier { multiplier = 1.5f };
        var partlyUsed = Cards("plain", 8, 10);
        partlyUsed.compensation = new() { appliedGood = Gained(150, 170, new CritCurrencyModifier { multiplier = 2 }) };
        // Null is passed on purpose: the summary has to cope with missing modifiers here and on
        // the card below.
        var duplicate = new AvatarAppliedGood { avatarKey = "fox", compensation = new() { appliedGood = Gained(170, 470, modifiers: null!) } };
        // a server may also send none in place of an empty list
        partlyUsed.modifiers = null!;
        // A box within a box is not opened. Otherwise its 0 and 9999 would show up in the currency
        // total.
        var inner = new LootBoxAppliedGood { lootBoxKey = "wood", content = [Gained(0, 9999)] };
        IAppliedGood[] goods =
            [new LootBoxAppliedGood { lootBoxKey = "gold", content = [Gained(100, 150, crit), Cards("plain", 0, 8, isNew: true), partlyUsed, inner] }, duplicate];

        var summary = _summary.SquashGoods(_summary.UnpackGoodsWithCompensation(_summary.UnpackGoods(goods)));

        // Compensations have become currency of their own, so the card carries none and the avatar
        // is gone. Of the multipliers 1.5 and 2, a single 2 remains.
        Assert.True(summary is
        [
            SoftCurrencyAppliedGood { previousAmount: 100, newAmount: 470, modifiers: [CritCurrencyModifier { multiplier: 2 }] },
            CueAppliedGood { previousCount: 0, newCount: 10, isNew: true, compensation: null }
        ]);
        // The summary must not write its result into the modifiers of the goods it was given.
        Assert.Equal(1.5f, crit.multiplier);
    }

    [Fact]
    public void ABoxTellsWhatItAlwaysHoldsAndWhatItMayHold()
    {
        var box = Box("silver",
            slots:
            [
                Slot(true, RandomCards(CueRarity.Common, 3)), Slot(true, Chips(10)), Slot(true, new CueClientGood { cueKey = "grand", count = 1 }),
                Slot(true, new RandomSoftCurrencyClientGood { minAmount = 5, maxAmount = 15 }),
                Slot(true, RandomCards(CueRarity.Rare, 2), RandomCards(CueRarity.Rare, 4), new AvatarClientGood { avatarKey = "fox" }),
                Slot(false, RandomCards(CueRarity.Rare, 1))
            ]);
        var icons = _boxViews.rewardInfoViewConfig;

        // The bonus of 2 for common cards is reported beside their amount of 3 and not added to
        // it.
        var view = new LootBoxViewFactory(_boxes, _rarities, icons).Create(box, new LootBoxRewardBonuses(new Dictionary<CueRarity, int> { [CueRarity.Common] = 2 }));

        Assert.Equal("Silver box", view.name);
        Assert.Equal(
            [[(icons.softSprite, 15, 25, null)], [(icons.epicCardsSprite, 1, 1, null), (icons.commonCardsSprite, 3, 3, 2)]],
            Read(view.guaranteedRewardViewsLine));
        // Rare cards reach 5 at most, 4 from the mixed slot and 1 from the last, and 1 at least.
        Assert.Equal([[(icons.rareCardsSprite, 1, 5, null)], [(icons.visualGoodSprite, 1, 1, null)]], Read(view.possibleRewardViewsLine));

        // Opens packed rewards, so the comparison keeps the lines but not the packing within them.
        static (Sprite, long, long, int?)[][] Read(LootBoxGoodView.RewardViewsLine[] lines) => Array.ConvertAll(lines, line => line.rewardViews
            .SelectMany(reward => reward is PackedLootBoxRewardView packed ? packed.views : [reward]).Cast<LootBoxRewardView>()
            .Select(reward => (reward.sprite, reward.minAmount, reward.maxAmount, reward.bonus?.value)).ToArray());
    }

    /// <summary>
    /// The step from 5 to 8 items lies exactly at 150, and even the largest amount yields only 16.
    /// </summary>
    [Theory]
    [InlineData(149, 5)]
    [InlineData(150, 8)]
    [InlineData(long.MaxValue, 16)]
    public void MoreChipsFlyForALargerGain(long amount, int count) =>
        Assert.Equal(count, new Client.ViewModels.FlyingEffects.ViewModel(new FlyingEffectsViewConfig()).GetEffectItemsCount(FlyingEffectType.SoftChips, amount));

    private static SoftCurrencyClientGood Chips(long amount) => new() { amount = amount };

    private static RandomCuesClientGood RandomCards(CueRarity rarity, int count) => new() { rarity = rarity, count = count };

    private static LootBoxClientGood Box(string key, int clubIndex = 0, LootBoxClientGood.Slot[]? slots = null) =>
        new() { lootBoxKey = key, clubIndex = clubIndex, slots = slots ?? [] };

    private static LootBoxClientGood.Slot Slot(bool isGuaranteed, params IClientGood[] rewards) =>
        new() { isGuaranteed = isGuaranteed, possibleRewards = Array.ConvertAll(rewards, reward => new LootBoxClientGood.PossibleReward { reward = reward }) };

    /// <summary>
    /// Leaving out the modifiers gives an empty array, while an explicit null stays null, which the
    /// summary test uses.
    /// </summary>
    private static SoftCurrencyAppliedGood Gained(long before, long after, params BaseCurrencyModifier[] modifiers) =>
        new() { previousAmount = before, newAmount = after, modifiers = modifiers };

    private static CueAppliedGood Cards(string cueKey, int before, int after, bool isNew = false) =>
        new() { cueKey = cueKey, previousCount = before, newCount = after, isNew = isNew, modifiers = [] };
}
