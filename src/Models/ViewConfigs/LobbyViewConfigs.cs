using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.ViewConfigs
{
    public sealed record SearchOpponentViewConfig(float delayAfterSearch, Range<float> searchOpponentSecondsRange);

    /// <summary>The banners that take turns in the lobby.</summary>
    public sealed record PromotionsConfig(
        FirstIapPromotion firstIapPromotion,
        TimeOfferPromotion[] timeOfferPromotions,
        ProgressionOfferPromotion[] progressionOfferPromotions,
        CoreParametersBoostersOfferPromotion[] coreParametersBoostersOfferPromotions,
        BullsEyePromotion bullsEyePromotion,
        SpinWheelPromotion spinWheelPromotion,
        WinStreakPromotion winStreakPromotion,
        VipBrawlPromotion vipBrawlPromotion,
        SoftCurrencyAd softCurrencyAd,
        StarterPackPromotion starterPackPromotion,
        BankruptcyOfferPromotion bankruptcyOfferPromotion,
        HardOfferPromotion hardOfferPromotion);

    public abstract record BasePromotion
    {
        public required float showTimeSeconds { get; init; }

        /// <summary>In the draw for the next banner.</summary>
        public required int weight { get; init; }
    }

    public sealed record SpinWheelPromotion : BasePromotion;
    public sealed record BullsEyePromotion : BasePromotion;
    public sealed record FirstIapPromotion : BasePromotion;
    public sealed record WinStreakPromotion : BasePromotion;
    public sealed record VipBrawlPromotion : BasePromotion;
    public sealed record SoftCurrencyAd : BasePromotion;
    public sealed record StarterPackPromotion : BasePromotion;
    public sealed record BankruptcyOfferPromotion : BasePromotion;
    public sealed record HardOfferPromotion : BasePromotion;
    public sealed record ProgressionOfferPromotion(string offerKey, Sprite background) : BasePromotion;
    public sealed record CoreParametersBoostersOfferPromotion(string offerKey, Sprite background) : BasePromotion;
    public sealed record TimeOfferPromotion(string offerKey, string localizedKey, Sprite sprite) : BasePromotion;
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
