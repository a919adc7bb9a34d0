using Art.Icons;
using Common.FlyingEffects;
using Orvex;

namespace Client.ViewConfigs
{
    /// <param name="showHintDelay">Seconds until the reveal says how to go on.</param>
    public sealed record AppliedGoodsViewConfig(float showHintDelay = 3);

    public enum TokenTag
    {
        BullsEyeFreeAttempt,
        BullsEyePaidAttempt,
        SpinWheelPaidAttempt,
        SpinWheelFreeAttempt,
    }

    public sealed class EventTokensViewConfig
    {
        private readonly Token[] _tokens =
        [
            Of(TokenTag.BullsEyeFreeAttempt, "token bullseye free"),
            Of(TokenTag.BullsEyePaidAttempt, "token bullseye paid"),
            Of(TokenTag.SpinWheelPaidAttempt, "token wheel paid"),
            Of(TokenTag.SpinWheelFreeAttempt, "token wheel free")
        ];

        public Token this[TokenTag tokenTag] =>
            Array.Find(_tokens, token => token.tokenTag == tokenTag) ?? throw new Exception($"Token with requested tag {tokenTag} not set");

        private static Token Of(TokenTag tokenTag, string picture) => new(tokenTag, Icons.Sprite(picture), Icons.Sprite(picture));

        /// <param name="goodIcon">For the token on a card.</param>
        public sealed record Token(TokenTag tokenTag, Sprite icon, Sprite goodIcon);
    }

    public sealed class FlyingEffectsViewConfig
    {
        public EffectItemsToShow[] effectItemsToShows { get; } =
        [
            new(FlyingEffectType.SoftChips, new(5, 150), new(8, 1_000), new(12, 10_000), new(16, float.MaxValue)),
            new(FlyingEffectType.Hard, new(1, 2), new(3, 10), new(6, 100), new(10, 1_000), new(14, float.MaxValue)),
            new(FlyingEffectType.ClubPoints, new(1, 2), new(2, 3), new(3, 6), new(5, float.MaxValue)),
            new(FlyingEffectType.CuesProgressionPoints, new(4, 20), new(7, 60), new(10, float.MaxValue)),
            new(FlyingEffectType.PveEventLikes, new(1, 2), new(3, 10), new(6, 30), new(10, float.MaxValue)),
            new(FlyingEffectType.PveEventShipWheel, new(1, 2), new(2, 3), new(4, 10), new(8, float.MaxValue))
        ];
    }

    /// <param name="effectItemCounts">By rising threshold.</param>
    public sealed record EffectItemsToShow(FlyingEffectType effectType, params EffectItemCounts[] effectItemCounts);

    /// <summary>How many items fly for an amount below the threshold.</summary>
    public sealed record EffectItemCounts(int effectItemsToShowCount, float threshold);
}

namespace Client.ViewConfigs.LootBoxes
{
    public enum LootBoxRarity
    {
        Assistant,
        Pot,
        Diamond,
        Platinum,
        Gold,
        Silver,
        Bronze,
        Wood,
    }

    /// <param name="name">The key by which the server knows the box.</param>
    public sealed record LootBoxView(string name, string localizationKey, Sprite icon, LootBoxRarity rarity);

    public sealed class LootBoxViews
    {
        /// <summary>One box of each rarity, which is also its key, and the two of a new player.</summary>
        public LootBoxView[] views { get; } =
        [
            .. Enum.GetValues<LootBoxRarity>().Select(rarity => Of($"{rarity}", rarity)), Of("First", LootBoxRarity.Wood), Of("Welcome", LootBoxRarity.Silver)
        ];

        public LootBoxRewardInfoViewConfig rewardInfoViewConfig { get; } = new();

        private static LootBoxView Of(string name, LootBoxRarity rarity)
            => new(name.ToLowerInvariant(), $"LootBox{name}", Icons.Sprite($"lootbox {rarity}".ToLowerInvariant()), rarity);
    }

    /// <summary>An icon for each class of reward that a box can promise.</summary>
    public sealed class LootBoxRewardInfoViewConfig
    {
        public Sprite softSprite { get; } = Icons.Sprite("coin");
        public Sprite hardSprite { get; } = Icons.Sprite("gem");
        public Sprite commonCardsSprite { get; } = Icons.Sprite("cards common");
        public Sprite rareCardsSprite { get; } = Icons.Sprite("cards rare");
        public Sprite epicCardsSprite { get; } = Icons.Sprite("cards epic");
        public Sprite assistantBoosterSprite { get; } = Icons.Sprite("token energy");
        public Sprite coreParametersBoosterSprite { get; } = Icons.Sprite("box");
        public Sprite pveBoosterSprite { get; } = Icons.Sprite("booster extra hits");
        public Sprite bullsEyeTokenSprite { get; } = Icons.Sprite("token bullseye free");
        public Sprite spinWheelTokenSprite { get; } = Icons.Sprite("token wheel free");
        public Sprite visualGoodSprite { get; } = Icons.Sprite("reactions");
        public Sprite pveBallsSprite { get; } = Icons.Sprite("balls");
    }
}

namespace Client.ViewConfigs.SlotLootBoxes
{
    /// <param name="name">The key of the reward preset.</param>
    public sealed record View(string name, string slotMenuVfxPrefabName, LootBoxes.LootBoxView lootBoxView);

    public sealed record Views(View[] views);
}
