/*
 * Sends one paid purchase with its receipt to the server and turns the answer into a refusal, or
 * null when it was credited. StateMachine runs Process as a coroutine and reads the refusal once
 * it ends. Whether the purchase is confirmed with the store depends on the answer: a final
 * decision confirms it, while a request to try later leaves it there. Confirm also passes real
 * purchases to PurchaseAnalytics before the store lets go of them.
 */
using System.Collections;
using Client.Services.IapStore;
using Quarn;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Player.IapCurrencyBuyer;

using AnalyticsSchema = Services.Pushmetry.Analytics.Schema;
using AttributionSchema = Services.TrackWell.Schema;
using Wire = global::Common.GameplayProtocols.Player.IapCurrencyBuyer;

/// <summary>Takes a paid purchase to the server. The store lets go of it only once the server has decided.</summary>
internal sealed class Registration(Wire.IServer.ISender server, IIapStore store, Timer.IModel timer, PurchaseAnalytics analytics)
{
    /// <summary>
    /// Added to the current UTC time when the server asks for a later try: an answer at 12:00 holds
    /// the purchase back until 12:10.
    /// </summary>
    private static readonly TimeSpan _retryDelay = TimeSpan.FromMinutes(10);

    /// <param name="refusal">None when the purchase was credited.</param>
    public IEnumerator Process(PurchasePendingItem item, AsyncResult<Exception?> refusal)
    {
        var request = Send(item);
        yield return request.WaitFinishedProcess();
        // Each answer that is handled sets the refusal, because the caller reads it as soon as
        // this coroutine ends.
        switch (request.isFailed ? request.exception : null)
        {
            case null:
                Confirm(item, request.result);
                refusal.Set(null);
                break;
            // A final decision too, so the store may let go. This refusal carries a response, so
            // the purchase can still reach analytics.
            case Wire.ProcessedByAnotherPlayerException taken:
                Confirm(item, taken.response);
                refusal.Set(new ProcessedByAnotherPlayerException());
                break;
            case Wire.ProcessingFailedException:
                // Without a response nothing is reported, but the purchase is confirmed and so
                // isn't sent again.
                Confirm(item, response: null);
                refusal.Set(new ProcessingFailedException());
                break;
            case Wire.TryAgainLaterException:
                // Not confirmed, so the store keeps the purchase. Holding it back lets the loop in
                // StateMachine serve other purchases instead of picking this one again at once.
                store.SuppressPendingIapForConfirmation(item.id, timer.utcNow + _retryDelay);
                refusal.Set(new WillBeProcessedLaterException());
                break;
            case var other:
                // Any other failure is no decision by the server, so the purchase isn't confirmed
                // and no refusal is set. The cause is kept as the inner exception.
                throw new Exception("Unhandled exception in iap registration", other);
        }
    }

    /// <summary>
    /// The item's type picks the server call, since each store proves a payment differently: Google
    /// Play adds a signature to its receipt, the App Store sends the receipt alone, and the test
    /// store sends no price. A new store needs a case here, or its items throw before anything is
    /// sent.
    /// </summary>
    private IAsyncOperation<Wire.Response> Send(PurchasePendingItem item) => item switch
    {
        GooglePlayPurchasePendingItem paid => server.BuyWithGooglePlay(
            paid.storeSpecificId, paid.transactionId!, paid.currencyCode!, paid.currencyAmount, store.GetGooglePlayJsonReceipt(paid), paid.signature),
        AppStorePurchasePendingItem paid => server.BuyWithAppStore(
            paid.storeSpecificId, paid.transactionId!, paid.currencyCode!, paid.currencyAmount, store.GetAppStoreBase64RawReceipt(paid)),
        TestStorePurchasePendingItem paid => server.BuyWithTestStore(paid.id, paid.transactionId!, store.GetTestStoreReceipt(paid)),
        _ => throw new ArgumentOutOfRangeException(nameof(item)) { Data = { ["UnhandledType"] = item.GetType().Name } },
    };

    private void Confirm(PurchasePendingItem item, Wire.Response? response)
    {
        // The pattern fails on a null response as well as on a development one, so neither counts
        // as real income.
        if (response is { developmentEnvironment: false })
            analytics.Report(item, response.isFirst);
        store.ConfirmPendingPurchase(item.id);
    }
}

/// <summary>Tells the outside services of money that was really spent.</summary>
public sealed class PurchaseAnalytics(QuarnMobile.TrackWell.IController attribution, QuarnMobile.Pushmetry.Analytics.ISender analytics)
{
    internal void Report(PurchasePendingItem item, bool isFirst)
    {
        // Test purchases cost no money, so they are left out even when the response isn't marked
        // as development.
        if (item is TestStorePurchasePendingItem)
            return;
        var isIos = item is AppStorePurchasePendingItem;
        // Only App Store purchases are pushed to this service one by one; for Google Play it gets
        // just the first-purchase event below.
        if (isIos)
            analytics.Push(AnalyticsSchema.CreateIosInAppPurchaseEvent(item.id, item.currencyCode, item.currencyAmount, item.transactionId));
        attribution.SendEvent(AttributionSchema.CreatePurchaseEvent(item.id, item.transactionId, item.currencyCode, item.currencyAmount));
        // The server decides what counts as the first purchase. A first one sends the ordinary
        // purchase event and then the first-purchase events as well.
        if (!isFirst)
            return;
        analytics.Push(isIos ? AnalyticsSchema.CreateIosFirstInAppPurchaseEvent() : AnalyticsSchema.CreateAndroidFirstInAppPurchaseEvent());
        attribution.SendEvent(AttributionSchema.CreateFirstPurchaseEvent());
    }
}
