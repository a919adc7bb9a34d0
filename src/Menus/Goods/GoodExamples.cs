/*
 * Builds made-up goods, loot boxes, gem packs and cues with fixed values for the gallery samples
 * to fill their widgets with. The list of promised goods has one entry for each arm of the
 * matching UniversalGoodCardWidget.Fill and draws on the other members here for its nested parts.
 * The properties build everything anew on each read, so a caller that needs the same objects twice
 * should keep the result. Samples address the list by position, which makes its order something to
 * preserve.
 */
using Art.Icons;
using Art.Table;
using Art.Theme;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Goods.Reaction;
using Client.Ui.Views.Shop;
using Common.AvatarProvider;
using Common.Core.Visualizers.Cue;
using Common.DataTypes;
using Common.Ui.Widgets.Prices;
using Common.View.Configs;
using Common.Ui.Views.Equipment;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.Goods;

using AvatarSpriteLoader = global::Common.AvatarSpriteLoader.AvatarSpriteLoader;
using Cue = Views.Equipment.Cue;

/// <summary>Goods of every kind, for the gallery.</summary>
internal static class GoodExamples
{
    /// <summary>
    /// Shared by the preview, the picture and the icon of each example cue, so that the three
    /// match.
    /// </summary>
    private static readonly CueLook _look = new() { butt = Palette.season, points = Palette.honey };
    /// <summary>
    /// Spans the base violet, from 8 darker to 8 lighter; it lies behind the booster card and
    /// behind each buff.
    /// </summary>
    private static readonly Gradient _violet = new(Palette.violet.Darker(8).ToColor(), Palette.violet.Lighter(8).ToColor());
    /// <summary>
    /// Lies wholly on the light side, 14 to 24 lighter than the base, so it doesn't overlap the
    /// range of _violet. The gem packs use it.
    /// </summary>
    private static readonly Gradient _lilac = new(Palette.violet.Lighter(14).ToColor(), Palette.violet.Lighter(24).ToColor());
    /// <summary>
    /// An hour and a half, so the goods with a free period have both hours and minutes to show.
    /// </summary>
    private static readonly TimeSpan _period = TimeSpan.FromMinutes(90);

    /// <summary>
    /// The order counts: GoodToolTipsSample picks the cue at 2, the loot box at 3, the booster at
    /// 4, the avatar at 5 and the random soft currency at 7, so new goods belong at the end. A good
    /// added here needs an arm in UniversalGoodCardWidget.Fill and a case in GoodToolTipContent,
    /// since both throw for types they don't know and the samples send the whole list through them.
    /// lootBox is read twice, which gives two separate boxes.
    /// </summary>
    public static BaseGoodView[] promised =>
    [
        new SoftCurrencyGoodView { delta = 12450 },
        new HardCurrencyGoodView { delta = 80 },
        new CueGoodView { name = "Lantern", count = 14, cue = Cue(CueRarity.Epic), rankBonusesView = new() { force = 4, accuracy = 6 } },
        lootBox,
        new CoreParametersBoosterGoodView
        {
            boosterName = "Power chalk", boosterIcon = Icons.Sprite("box coral"), cardBackgroundGradient = _violet, count = 3,
            details = new() { boosterName = "Power chalk", buffs = [Buff("energy", "Force"), Buff("compass", "Accuracy")] },
        },
        new AvatarGoodView { avatarProvider = Avatar("fox") },
        new LootBoxPackGoodView { lootBoxGoodView = lootBox, count = 3 },
        new RandomSoftCurrencyGoodView { minAmount = 200, maxAmount = 1500 },
        new AccountProgressGoodView { experienceToAdd = 150 },
        new EmojiGoodView { emojiImage = Icons.Sprite("cool") },
        new PhraseGoodView { phrase = "What a lovely shot!" },
        new ReactionsPackGoodView { packIcon = Icons.Sprite("reactions") },
        new PremiumNicknameGoodView(),
        new AssistantGoodView { name = "Bruno", icon = new Art.Avatars.AssistantPortrait("bruno").ToSprite() },
        new AssistantsEnergyTokensGoodView { count = 5 },
        new AssistantAdditionalEnergyGoodView { energyCount = 2 },
        new RandomCoreParametersBoosterGoodView { count = 2 },
        new EventsTokenGoodView
        {
            tokenTitle = "Wheel tickets",
            tooltipTitle = "Wheel ticket",
            tooltipDescription = "One more spin.",
            count = 2,
            goodIconSprite = Icons.Sprite("token wheel free"),
        },
        new SpinWheelSeasonBonusActivationGoodView { bonusSpins = 3 },
        new EpisodeBallGoodView { image = new BallIcon(11).ToSprite() },
        new EnergyTicketsGoodView { amount = 5 },
        new EnergyFreePeriodGoodView { duration = _period },
        new ExtraHitsTicketsBoosterGoodView { icon = Icons.Sprite("booster extra hits"), amount = 2 },
        new ExtraHitsFreePeriodBoosterGoodView { icon = Icons.Sprite("booster extra hits"), duration = _period },
        new BallRemovalTicketsBoosterGoodView { icon = Icons.Sprite("booster ball removal"), amount = 2 },
        new BallRemovalFreePeriodBoosterGoodView { icon = Icons.Sprite("booster ball removal"), duration = _period },
        new ExtraAccuracyTicketsBoosterGoodView { icon = Icons.Sprite("booster extra accuracy"), amount = 2 },
        new ExtraAccuracyFreePeriodBoosterGoodView { icon = Icons.Sprite("booster extra accuracy"), duration = _period },
        new BlastHitTicketsBoosterGoodView { icon = Icons.Sprite("booster blast hit"), amount = 1 },
        new RemoveClosedPocketTicketsBoosterGoodView { icon = Icons.Sprite("booster remove closed pocket"), amount = 1 },
        new DragCueBallTicketsBoosterGoodView { icon = Icons.Sprite("booster drag cue ball"), amount = 1 },
        new ReverseStepTicketsBoosterGoodView { icon = Icons.Sprite("booster reverse step"), amount = 1 },
    ];

    /// <summary>
    /// Has two guaranteed entries and one possible entry. The second guaranteed one packs two
    /// rewards into a single view: 1 to 3 rare cards with a bonus of 1, and 13 to 15 common ones.
    /// Between them the entries try a plain range, a bonus, a packed group and a range whose ends
    /// are equal.
    /// </summary>
    public static LootBoxGoodView lootBox => new()
    {
        name = "Silver box", icon = Icons.Sprite("lootbox silver"),
        guaranteedRewardViewsLine =
        [
            new() { rewardViews = [Reward("coin", 200, 280)] },
            new() { rewardViews = [new PackedLootBoxRewardView { views = [Reward("cards rare", 1, 3, new() { value = 1 }), Reward("cards common", 13, 15)] }] },
        ],
        possibleRewardViewsLine =
            [new() { rewardViews = [Reward("gem", 2, 6), Reward("cards epic", 1, 1), Reward("token bullseye free", 1, 2), Reward("reactions", 1, 1)] }],
    };

    /// <summary>
    /// The index starts at 0 and picks the icons "gems 1" to "gems 6", so a seventh pack needs a
    /// seventh icon. It also leaves the first pack without a multiplied offer; the others get twice
    /// their gems, for instance 340 for 170. The multiplier is stated apart from that sum, so the
    /// two have to be changed together.
    /// </summary>
    public static HardCurrencyItemView[] gemPacks =>
        [.. new (long gems, string price)[] { (80, "€1.00"), (170, "€2.00"), (450, "€5.00"), (950, "€10.00"), (2000, "€20.00"), (5200, "€50.00") }
        .Select((pack, i) => new HardCurrencyItemView
        {
            iapPriceTextProvider = new FixedPrice(pack.price), good = new() { delta = pack.gems }, icon = Icons.Sprite($"gems {i + 1}"), cardGradient = _lilac,
            multipliedItem = i == 0 ? null : new() { multipliedGood = new() { delta = pack.gems * 2 }, multiplier = 2 },
        })];

    /// <summary>
    /// Makes a loader and a config of its own on each call, so two example avatars share nothing.
    /// </summary>
    public static IAvatarProvider Avatar(string key) => new AvatarSpriteProvider(new AvatarSpriteLoader(new AvatarsConfig()), key);

    /// <summary>
    /// Only the rarity and its name key follow the argument; look, points and parameters are the
    /// same for each cue. With 14 of 20 points it is 6 short of the next level. The second set of
    /// parameters is higher than the first in each value, and both stay below the maximum of 100.
    /// </summary>
    public static Cue Cue(CueRarity rarity)
    {
        // previewPrefab takes a scene object, so a preview has to be built before the cue. The
        // lambda can be static because _look is a static field.
        Original(static () => new CuePreview(_look), out var preview);
        return new()
        {
            cueKey = "LanternCue", icon = CuePreview.CreatePicture(_look), squareIcon = new CueIcon(_look.butt).ToSprite(),
            previewPrefab = preview.sceneObject, points = 14, nextLevelPoints = 20, cueParametersViewMax = 100,
            cueRarityView = new() { rarity = rarity, localizationKey = CueRarityView.GetNameKey(rarity) },
            cueLevelSpecificationViewValues = [new() { force = 52, accuracy = 40, bounce = 31, spin = 60 }, new() { force = 80, accuracy = 72, bounce = 60, spin = 95 }],
        };
    }

    /// <summary>
    /// Equal amounts, as for the epic cards, make a range of a single number. The bonus stays null
    /// for each reward here but the rare cards.
    /// </summary>
    private static LootBoxRewardView Reward(string icon, long min, long max, LootBoxRewardView.Bonus? bonus = null)
        => new() { sprite = Icons.Sprite(icon), minAmount = min, maxAmount = max, bonus = bonus };

    /// <summary>
    /// Icon and name are all that varies; each example buff has level 2 and the same violet.
    /// </summary>
    private static Views.Equipment.CoreParametersBoosters.BuffView Buff(string icon, string name)
        => new() { buffIcon = Icons.Sprite(icon), buffName = name, level = 2, backgroundGradient = _violet, buffNameColor = Palette.violet.ToColor() };

    public sealed record FixedPrice(string text) : IIapPriceTextProvider
    {
        /// <summary>
        /// The font plays no part, as the price is already complete with its currency sign.
        /// </summary>
        public string GetPriceText(Font fontAsset) => text;
    }
}
