using QuarnMobile.MathHelpers;

namespace Client.ViewConfigs
{
    public sealed record SearchOpponentViewConfig(float delayAfterSearch, Range<float> searchOpponentSecondsRange);

    /// <summary>The banners that take turns in the lobby.</summary>
    public sealed class PromotionsConfig
    {
        public BasePromotion firstIapPromotion { get; } = new();
        public BasePromotion bullsEyePromotion { get; } = new();
        public BasePromotion spinWheelPromotion { get; } = new();
        public BasePromotion winStreakPromotion { get; } = new();
        public BasePromotion vipBrawlPromotion { get; } = new();
        public BasePromotion softCurrencyAd { get; } = new();
        public BasePromotion starterPackPromotion { get; } = new();
        public BasePromotion bankruptcyOfferPromotion { get; } = new();
        public BasePromotion hardOfferPromotion { get; } = new();

        /// <summary>For each of the time, progression and booster offers.</summary>
        public BasePromotion offerPromotion { get; } = new();
    }

    public sealed record BasePromotion
    {
        public float showTimeSeconds { get; init; } = 6;

        /// <summary>In the draw for the next banner.</summary>
        public int weight { get; init; } = 10;
    }
}

namespace Client.ViewConfigs.ActionsPriority
{
    public enum AfterClubMatchActionType
    {
        SeasonProgressFirstWatch,
        CoreParametersBoostersOffer,
        StarterPackOffer,
        BankruptcyOffer,
        HardOffer,
        TimeOffer,
    }

    /// <summary>What the lobby shows unasked after a match.</summary>
    public sealed class SkipableActionsPriorityConfig
    {
        public int afterClubMatchActionsLimit { get; init; } = 1;

        /// <summary>In the order in which they are tried. A waiting action whose kind is missing here would hold up the queue.</summary>
        public IReadOnlyList<AfterClubMatchActionType> afterClubMatchActions { get; } =
        [
            AfterClubMatchActionType.BankruptcyOffer,
            AfterClubMatchActionType.StarterPackOffer,
            AfterClubMatchActionType.SeasonProgressFirstWatch,
            AfterClubMatchActionType.CoreParametersBoostersOffer,
            AfterClubMatchActionType.TimeOffer,
            AfterClubMatchActionType.HardOffer,
        ];
    }
}
