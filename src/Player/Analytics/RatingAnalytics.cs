/*
 * Sends the player's own rating and the outcome of a store review request to analytics, as two
 * separate events.
 */
using Client.Services.Analytics;
using QuarnMobile.Analytics.Events.Client;

namespace Client.Analytics;

public sealed class RateUsAnalytics(ISender analyticsSender, ClientBaseParameters client)
{
    /// <summary>
    /// The comment may be null and is passed on as it is, as are the error texts of the store
    /// review below.
    /// </summary>
    public void SendRateUs(int rate, string? comment) => analyticsSender.SendEvent(new RateUsEvent(client) { rate = rate, comment = comment });
}

public sealed class StoreReviewAnalytics(ISender analyticsSender, ClientBaseParameters client)
{
    public void Send(bool success, string? storeErrorCode, string? errorMessage, bool redirectToStoreUrl) =>
        analyticsSender.SendEvent(new StoreReviewEvent(client)
        {
            success = success,
            storeErrorCode = storeErrorCode,
            errorMessage = errorMessage,
            redirectToStoreUrl = redirectToStoreUrl
        });
}
