/*
 * Builds the event factories for milestones that go out through Pushmetry: each public method
 * picks a name and parameters and returns a factory, and nothing is sent from here. The private
 * helpers do most of the building, one for a bare name, one for a name with a whole number and one
 * for a built-in currency event. The class keeps no state, so the methods can be called in any
 * order, and it's up to the caller not to report a milestone twice.
 */
using QuarnMobile.Pushmetry.Analytics;
using static System.FormattableString;
using static QuarnMobile.Pushmetry.Analytics.BuiltInEventFactory.Name;
using static QuarnMobile.Pushmetry.Analytics.BuiltInParameter.Name;

namespace Client.Services.Pushmetry.Analytics;

/// <summary>The milestones that go to the outside analytics service.</summary>
public static class Schema
{
    public static IEventFactory CreateClubUnlockedEvent(int clubNumber) => Numbered("club_unlocked", "club_number", clubNumber);
    public static IEventFactory CreateClub3UnlockedEvent() => Plain("club_3_open");
    public static IEventFactory CreateClubPointsMaxedEvent(int clubNumber) => Numbered("club_rating_maxed", "club_number", clubNumber);
    public static IEventFactory CreateSecondClubMatchFinishedEvent() => Plain("second_match_finished");
    public static IEventFactory CreateFourthClubMatchFinishedEvent() => Plain("fourth_match_finished");

    /// <summary>
    /// The intro tutorial uses the built-in names, while the first match's tutorial has custom
    /// names, so the two stay apart in the reports.
    /// </summary>
    public static IEventFactory CreateIntroTutorialBeginEvent() => new BuiltInEventFactory(TutorialBegin);
    public static IEventFactory CreateIntroTutorialCompleteEvent() => new BuiltInEventFactory(TutorialComplete);
    public static IEventFactory CreateFirstMatchTutorialBeginEvent() => Plain("first_match_tutorial_start");
    public static IEventFactory CreateFirstMatchTutorialCompleteEvent() => Plain("first_match_tutorial_complete");

    public static IEventFactory CreateSeasonStartEvent(int seasonNumber) => Numbered("season_start", "season_number", seasonNumber);
    public static IEventFactory CreateSeasonPassStartEvent(int seasonNumber) => Numbered("season_pass_start", "season_number", seasonNumber);

    public static IEventFactory CreateEarnVirtualCurrencyEvent(string currencyName, long value) => Amount(EarnVirtualCurrency, currencyName, value);
    public static IEventFactory CreateSpendVirtualCurrencyEvent(string currencyName, long value) => Amount(SpendVirtualCurrency, currencyName, value);

    /// <summary>
    /// The count becomes part of the name and not a parameter: 3 gives "ad_viewed_3". Each count is
    /// therefore an event of its own, and the caller picks the counts worth reporting.
    /// </summary>
    public static IEventFactory CreateAdViewedEvent(int adViewedCount) => Plain(Invariant($"ad_viewed_{adViewedCount}"));
    public static IEventFactory CreateIapPurchasesEvent(int iapPurchasesCount) => Plain(Invariant($"payer_{iapPurchasesCount}"));
    /// <summary>
    /// Invariant keeps the decimal point whatever the device's culture, so 4.99 gives
    /// "spend_4.99_usd" and 5 gives "spend_5_usd". The amount isn't rounded here.
    /// </summary>
    public static IEventFactory CreateIapPurchasesTotalAmountEvent(float iapPurchasesTotalAmount) => Plain(Invariant($"spend_{iapPurchasesTotalAmount}_usd"));
    public static IEventFactory CreateAndroidFirstInAppPurchaseEvent() => Plain("first_in_app_purchase");
    public static IEventFactory CreateIosFirstInAppPurchaseEvent() => Plain("first_in_app_purchase_ios");

    /// <summary>
    /// A missing currency or transaction id goes out as an empty text, so the event has the same
    /// four parameters in every case.
    /// </summary>
    public static IEventFactory CreateIosInAppPurchaseEvent(string itemId, string? currencyCode, double currencyAmount, string? transactionId) =>
        new CustomEventFactory(
            "in_app_purchase_ios",
            new BuiltInParameter(ItemId, itemId),
            new BuiltInParameter(Currency, currencyCode ?? ""),
            new BuiltInParameter(Value, currencyAmount),
            new BuiltInParameter(TransactionId, transactionId ?? ""));

    private static CustomEventFactory Plain(string name) => new(name);

    /// <summary>
    /// Takes a long, so the callers' int numbers widen without loss.
    /// </summary>
    private static CustomEventFactory Numbered(string name, string key, long number) => new(name, new CustomParameter(key, number));

    private static BuiltInEventFactory Amount(BuiltInEventFactory.Name name, string currencyName, long value) =>
        new(name, new BuiltInParameter(VirtualCurrencyName, currencyName), new BuiltInParameter(Value, value));
}
