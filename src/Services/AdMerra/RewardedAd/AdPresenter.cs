/*
 * Runs a show as a process that polls the current Ad while the service's callbacks move that Ad
 * along. Show starts ShowProcess, which sets _ad, asks the SDK for the window and waits; the
 * handlers subscribed in the constructor reach the same Ad through _ad. Once the window is gone,
 * the process gives out the token or throws, and clears _ad either way.
 */
using System.Collections;
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.AdMerra.RewardedAd;

/// <summary>Follows one show at a time through the service's callbacks, to a reward token or a failure.</summary>
internal sealed class AdPresenter
{
    /// <summary>
    /// Parts a watched ad from one closed early. Without a token, 12 seconds leads to the further
    /// wait, while 8 seconds fails at once with AdClosedTooEarlyException.
    /// </summary>
    private static readonly TimeSpan _approximateAdLength = TimeSpan.FromSeconds(10);
    private static readonly TimeSpan _rewardServerResponseTimeout = TimeSpan.FromSeconds(5);

    private readonly IAdsSdk _sdk;
    private readonly string _unitId;
    private readonly SdkProcessor _processor;
    private readonly IStorage _storage;
    private readonly Action<BaseEvent> _report;
    private Ad? _ad;

    public AdPresenter(IAdsSdk sdk, string unitId, SdkProcessor processor, Callbacks callbacks, IStorage storage, Action<BaseEvent> report)
    {
        (_sdk, _unitId, _processor, _storage, _report) = (sdk, unitId, processor, storage, report);
        callbacks.onHidden.Subscribe(info => Validate(info, CallbackType.Hidden).SetWindowHidden(processor.utcNow));
        callbacks.onDisplayed.Subscribe(info => Validate(info, CallbackType.Displayed).SetWindowShown(info.networkName));
        callbacks.onFailedToDisplay.Subscribe(OnFailedToDisplay);
        callbacks.onRewardReceived.Subscribe(OnRewardReceived);
        callbacks.onRevenuePaid.Subscribe(OnRevenuePaid);
    }

    public bool isFree => _ad == null;

    public IAsyncOperation<string> Show(string placementId) => _processor.StartAsyncOperation<string>(result => ShowProcess(result, placementId));

    private IEnumerator ShowProcess(AsyncResult<string> result, string placementId)
    {
        // The local keeps this show's Ad for the process; the field is how the callbacks find it.
        var ad = _ad = new Ad(placementId, _processor.utcNow);
        try
        {
            _report(new AdDisplayedEvent { analyticsAdId = ad.analyticsId, placementId = placementId });
            _sdk.SetExtraParameter("pisw", "true");
            _sdk.ShowRewardedAd(_unitId, placementId);
            while (ad.adState is AdState.NotShownYet or AdState.Shown)
                yield return null;
            // OnFailedToDisplay has already reported this failure, so it is only thrown here.
            if (ad.adState == AdState.ShowingFailed)
                throw ad.showingFailedException!;

            // the reward of an ad that was watched to its end may still be on its way
            var isWatched = ad.watchTime >= _approximateAdLength;
            if (isWatched)
                yield return _processor.Wait(_rewardServerResponseTimeout, until: () => ad.rewardToken != null);
            // Both paths meet here, so an ad closed after 8 seconds still succeeds if its token
            // came in time.
            if (ad.rewardToken == null)
            {
                Exception failure = isWatched ? new RewardWaitingTimeoutException() : new AdClosedTooEarlyException();
                _report(new AdHiddenWithoutRewardEvent(ad, failure));
                throw failure;
            }
            _report(new AdHiddenWithRewardEvent(ad));
            result.Set(ad.rewardToken);
        }
        finally
        {
            // Needed on failure too: otherwise isFree would stay false and RewardedAdUnit would
            // refuse further shows.
            _ad = null;
        }
    }

    private void OnFailedToDisplay(AdDisplayFailedException exception, AdInfo info)
    {
        var ad = Validate(info, CallbackType.FailedToDisplay);
        // Must precede the report, which reads the exception from the Ad.
        ad.SetAdShowingFailed(exception);
        _report(new AdFailedToDisplayedEvent(ad));
    }

    /// <summary>
    /// Skips Validate on purpose of its result: the token is stored and reported even when no show
    /// runs or the placement differs, so a reward that comes after the wait is kept. Storing comes
    /// before SetRewardToken, so ShowProcess can't give out a token that AddReward hasn't taken.
    /// </summary>
    private void OnRewardReceived(AdInfo info)
    {
        var token = Guid.Guid.Generate();
        _storage.AddReward(token, info.placement);
        if (_ad?.placementId == info.placement)
            _ad.SetRewardToken(token);
        _report(new RewardTokenReceived { placementId = info.placement, network = info.networkName, rewardToken = token });
    }

    private void OnRevenuePaid(AdInfo info) => _report(new AdRevenuePaidEvent
    {
        placementId = info.placement,
        network = info.networkName,
        revenue = info.revenue,
        revenuePrecision = info.revenuePrecision,
        currencyType = "USD",
    });

    private Ad Validate(AdInfo info, CallbackType callbackType)
    {
        if (_ad == null)
            throw new NoAdOperation(info.placement, callbackType);
        return _ad.placementId == info.placement ? _ad : throw new WrongPlacementId(_ad.placementId, info.placement, callbackType);
    }
}
