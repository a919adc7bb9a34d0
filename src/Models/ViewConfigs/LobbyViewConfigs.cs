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

    /// <param name="ignoreTimerSorting">Ordered by its priority alone, however soon it ends.</param>
    public sealed record OfferAction(string key, bool ignoreTimerSorting = false);

    /// <param name="priority">0 comes first.</param>
    public sealed record PrioritizedOfferAction(int priority, bool ignoreTimerSorting);

    /// <summary>In which order the lobby shows what the player didn't ask for, and how much of it after a match.</summary>
    public sealed record SkipableActionsPriorityConfig(
        int afterClubMatchActionsLimit,
        IReadOnlyList<AfterClubMatchActionType> afterClubMatchActions,
        IReadOnlyList<OfferAction> offerActions)
    {
        public IReadOnlyDictionary<string, PrioritizedOfferAction> prioritizedActions { get; } =
            offerActions.Index().ToDictionary(offer => offer.Item.key, offer => new PrioritizedOfferAction(offer.Index, offer.Item.ignoreTimerSorting));
    }
}
