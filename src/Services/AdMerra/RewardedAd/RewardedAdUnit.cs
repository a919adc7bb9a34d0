/*
 * Joins the loader and the presenter of one ad unit and offers them as controller, events and
 * model, all of them this same object. The constructor makes one Callbacks and shares it, so both
 * parts follow the same SDK events. Initialize starts the loading; ShowAd then checks that a show
 * may start and leaves it to the presenter.
 */
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.AsyncOperation;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.AdMerra.RewardedAd;

public interface IRewardedAdUnit
{
    IController controller { get; }
    IEvents events { get; }
    IModel model { get; }
}

public interface IController
{
    /// <summary>Gives the token by which the server credits the reward. It is stored by then, so it can't be lost.</summary>
    IAsyncOperation<string> ShowAd(string placementId);
}

public interface IModel
{
    /// <summary>
    /// Ask this before ShowAd, which throws when the limiter forbids a show, one is running or no
    /// ad is ready.
    /// </summary>
    bool canShow { get; }
}

public delegate void OnLoaded(string placementId, string network);

public interface IEvents
{
    event OnLoaded? onLoaded;
}

/// <summary>An ad that the player chooses to watch for a reward. One is always loaded, or on its way.</summary>
internal sealed class RewardedAdUnit : IRewardedAdUnit, IController, IEvents, IModel
{
    private readonly IAdsShowLimiter _limiter;
    private readonly Loader _loader;
    private readonly AdPresenter _presenter;

    public RewardedAdUnit(IAdsSdk sdk, string unitId, SdkProcessor processor, IStorage storage, IAnalyticsEventQueue queue, IAdsShowLimiter limiter)
    {
        _limiter = limiter;
        var callbacks = new Callbacks(sdk, unitId, processor.OnException);
        _loader = new Loader(sdk, unitId, processor, callbacks, Report);
        _presenter = new AdPresenter(sdk, unitId, processor, callbacks, storage, Report);
        callbacks.onLoaded.Subscribe(ad => onLoaded?.Invoke(ad.placement, ad.networkName));
        callbacks.onFailedToDisplay.Subscribe((exception, _) => KeepUnexplained(exception));
        callbacks.onLoadFailed.Subscribe(KeepUnexplained);

        void Report(BaseEvent record)
        {
            // Stamped before queueing, so those who create records needn't set the time.
            record.creationUtc = processor.utcNow;
            queue.EnqueueEvent(record);
        }

        // Passes on each unspecified failure, even a repeated one that Loader doesn't report.
        // Taking the base type lets it subscribe to onLoadFailed directly.
        void KeepUnexplained(AdMerraException exception)
        {
            if (exception.errorCode == ErrorCode.Unspecified)
                processor.OnException(exception);
        }
    }

    public event OnLoaded? onLoaded;

    public IController controller => this;
    public IEvents events => this;
    public IModel model => this;
    public bool canShow => _loader.started && _limiter.showAllowed && _presenter.isFree && _loader.adLoaded;

    public void Initialize() => _loader.Initialize();

    /// <summary>
    /// The checks throw at the call itself, before an operation exists, so a caller that only
    /// watches the operation would miss them.
    /// </summary>
    public IAsyncOperation<string> ShowAd(string placementId)
    {
        if (!_limiter.showAllowed)
            throw new Exception("Ads showing isn't allowed");
        if (!_presenter.isFree)
            throw new Exception("Ad is already showing");
        return _loader.adLoaded ? _presenter.Show(placementId) : throw new Exception("No rewarded ad to show");
    }
}
