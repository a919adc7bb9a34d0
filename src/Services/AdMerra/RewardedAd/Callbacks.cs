/*
 * Turns the SDK's events, which carry the id of an ad unit, into events for one unit. Each SDK
 * handler passes that id and a call to Fire, which drops the callback unless the id equals unitId.
 * Errors of loading and display are wrapped in exceptions on the way.
 */
using QuarnMobile.Events;

namespace QuarnMobile.AdMerra.RewardedAd;

/// <summary>The service's callbacks for one ad unit. A subscriber that throws disturbs neither the service nor the others.</summary>
internal sealed class Callbacks
{
    public readonly EventWithException<Action<AdInfo>> onLoaded;
    public readonly EventWithException<Action<AdLoadFailedException>> onLoadFailed;
    public readonly EventWithException<Action<AdInfo>> onDisplayed;
    public readonly EventWithException<Action<AdDisplayFailedException, AdInfo>> onFailedToDisplay;
    public readonly EventWithException<Action<AdInfo>> onHidden;
    public readonly EventWithException<Action<AdInfo>> onRewardReceived;
    public readonly EventWithException<Action<AdInfo>> onRevenuePaid;

    public Callbacks(IAdsSdk sdk, string unitId, Action<Exception> onException)
    {
        // Created before the SDK handlers are attached, so that no callback can meet a null event.
        onLoaded = new(onException);
        onLoadFailed = new(onException);
        onDisplayed = new(onException);
        onFailedToDisplay = new(onException);
        onHidden = new(onException);
        onRewardReceived = new(onException);
        onRevenuePaid = new(onException);

        sdk.onAdLoaded += ad => Fire(onLoaded, ad.adUnitId, call => call(ad));
        // The exception is built inside the lambda, so another unit's failure creates none.
        sdk.onAdLoadFailed += (id, error) => Fire(onLoadFailed, id, call => call(new AdLoadFailedException(error)));
        sdk.onAdDisplayed += ad => Fire(onDisplayed, ad.adUnitId, call => call(ad));
        sdk.onAdFailedToDisplay += (error, ad) => Fire(onFailedToDisplay, ad.adUnitId, call => call(new AdDisplayFailedException(error, ad), ad));
        sdk.onAdHidden += ad => Fire(onHidden, ad.adUnitId, call => call(ad));
        sdk.onAdRewardReceived += (_, ad) => Fire(onRewardReceived, ad.adUnitId, call => call(ad));
        sdk.onAdRevenuePaid += ad => Fire(onRevenuePaid, ad.adUnitId, call => call(ad));

        // The caller supplies the arguments, which lets one filter serve delegates of different
        // signatures.
        void Fire<T>(EventWithException<T> callback, string adUnitId, Action<T> caller) where T : Delegate
        {
            if (adUnitId == unitId)
                callback.Fire(caller);
        }
    }
}
