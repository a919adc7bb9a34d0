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

    public sealed class EventTokensViewConfig(params EventTokensViewConfig.Token[] tokens)
    {
        public Token this[TokenTag tokenTag] =>
            tokens.FirstOrDefault(token => token.tokenTag == tokenTag) ?? throw new Exception($"Token with requested tag {tokenTag} not set");

        /// <param name="goodIcon">For the token on a card.</param>
        public sealed record Token(TokenTag tokenTag, Sprite icon, Sprite goodIcon);
    }

    public sealed record FlyingEffectsViewConfig(params EffectItemsToShow[] effectItemsToShows);

    /// <param name="effectItemCounts">By rising threshold.</param>
    public sealed record EffectItemsToShow(FlyingEffectType effectType, params EffectItemCounts[] effectItemCounts);

    /// <summary>How many items fly for an amount up to the threshold.</summary>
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

    public sealed record LootBoxViews(LootBoxView[] views, LootBoxRewardInfoViewConfig rewardInfoViewConfig);

    public sealed record LootBoxRewardInfoViewConfig(LootBoxRewardInfoViewConfig.Icons icons)
    {
        /// <summary>One for each class of reward that a box can promise.</summary>
        public sealed record Icons(
            Sprite softSprite,
            Sprite hardSprite,
            Sprite commonCardsSprite,
            Sprite rareCardsSprite,
            Sprite epicCardsSprite,
            Sprite assistantBoosterSprite,
            Sprite coreParametersBoosterSprite,
            Sprite pveBoosterSprite,
            Sprite bullsEyeTokenSprite,
            Sprite spinWheelTokenSprite,
            Sprite visualGoodSprite,
            Sprite pveBallsSprite);
    }
}

namespace Client.ViewConfigs.SlotLootBoxes
{
    /// <param name="name">The key of the reward preset.</param>
    public sealed record View(string name, string slotMenuVfxPrefabName, LootBoxes.LootBoxView lootBoxView);

    public sealed record Views(View[] views);
}
