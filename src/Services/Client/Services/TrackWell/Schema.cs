/*
 * Creates the TrackWell events with their data filled in, one method for each event class. The
 * events' properties can be left out without a complaint from the compiler, while these methods
 * demand each value, so creating events here keeps them complete. Nothing is sent, counted or
 * remembered: the caller decides when a milestone is reached and passes the event on.
 */
using System.Globalization;

namespace Client.Services.TrackWell;

/// <summary>The milestones that go to the attribution service.</summary>
public static class Schema
{
    public static FirstPurchaseEvent CreateFirstPurchaseEvent() => new();
    public static IapPurchases3Event CreateIapPurchases3Event() => new();
    public static IapPurchasesTotalAmount5Event CreateIapPurchasesTotalAmount5Event() => new();
    public static IntroTutorialBeginEvent CreateIntroTutorialBeginEvent() => new();
    public static IntroTutorialCompleteEvent CreateIntroTutorialCompleteEvent() => new();
    public static FirstMatchTutorialBeginEvent CreateFirstMatchTutorialBeginEvent() => new();
    public static FirstMatchTutorialCompleteEvent CreateFirstMatchTutorialCompleteEvent() => new();
    public static SecondClubMatchFinishedEvent CreateSecondClubMatchFinishedEvent() => new();
    public static FourthClubMatchFinishedEvent CreateFourthClubMatchFinishedEvent() => new();
    public static AdRewardedEvent CreateAdRewardedEvent() => new();
    /// <summary>
    /// The caller must choose the method that fits the count of 1, 3 or 5; other counts have no
    /// event here, unlike in the Pushmetry schema, which puts any count into the name.
    /// </summary>
    public static AdViewed1Event CreateAdViewed1Event() => new();
    public static AdViewed3Event CreateAdViewed3Event() => new();
    public static AdViewed5Event CreateAdViewed5Event() => new();
    public static Club3UnlockEvent CreateClub3UnlockEvent() => new();

    public static AdRewardedAndIapEvent CreateAdRewardedAndIapEvent(int count) => new() { count = count };

    /// <summary>
    /// The number is sent as given, without the step from index to number that Supportico.SetClub
    /// makes.
    /// </summary>
    public static ClubUnlockEvent CreateClubUnlockEvent(int clubNumber) => new() { clubNumber = clubNumber };

    public static ClubMaxRatingReachedEvent CreateClubMaxRatingReachedEvent(int clubNumber) => new() { clubNumber = clubNumber };

    public static EarnVirtualCurrencyEvent CreateEarnVirtualCurrencyEvent(string currencyName, long value) =>
        new() { currencyName = currencyName, value = value };

    public static SpendVirtualCurrencyEvent CreateSpendVirtualCurrencyEvent(string currencyName, long value) =>
        new() { currencyName = currencyName, value = value };

    public static SeasonFirstBasicRewardCollectedEvent CreateSeasonFirstBasicRewardCollectedEvent(int seasonNumber) =>
        new() { seasonNumber = seasonNumber };

    public static SeasonFirstPassRewardCollectedEvent CreateSeasonFirstPassRewardCollectedEvent(int seasonNumber) =>
        new() { seasonNumber = seasonNumber };

    /// <summary>
    /// The revenue has two decimals and a point in any culture: 4.99 gives "4.99" and 5 gives
    /// "5.00". It is in the currency passed along and isn't converted. The quantity is fixed, so
    /// one event stands for one product, and a missing currency or transaction id becomes an empty
    /// text.
    /// </summary>
    public static PurchaseEvent CreatePurchaseEvent(string productId, string? transactionId, string? currency, float currencyAmount) => new()
    {
        currency = currency ?? "",
        contentId = productId,
        revenue = currencyAmount.ToString("F2", CultureInfo.InvariantCulture),
        quantity = "1",
        receiptId = transactionId ?? "",
    };
}
