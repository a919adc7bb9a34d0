/*
 * Joins the ad manager, the stored rewards and events, and their analytics into one object. The
 * manager and both storages are taken from their static instances if these exist, while the
 * analytics helpers are made anew for each AdMerra. The ad unit, show limiter, consent flow and
 * debugger come straight from the manager. Deinitialize ends only the rewarded ad analytics and
 * leaves the shared objects in place.
 */
using Client.Services.AdMerra.PersistentStorage;
using Client.Services.Analytics;
using QuarnMobile.AdMerra;
using QuarnMobile.AdMerra.RewardedAd;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.AsyncOperation;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.Monitoring.Log;

namespace Client.Services.AdMerra;

public interface IInitializer
{
    IAsyncOperation Initialize(string publicPlayerId, bool userIsAgeRestricted);
}

public sealed record Config(string rewardedAdUnitId);

/// <summary>The ads as flows reach them.</summary>
public sealed class AdMerra : IInitializer
{
    private readonly AdMerraManager _adMerraManager;
    private readonly RewardedAdUnitAnalytics _rewardedAdUnitAnalytics;

    public AdMerra(
        QuarnMobile.Storage.IDriver storageDriver, ISender analyticsSender, QuarnMobile.TrackWell.IController trackWellController,
        ClientBaseParameters clientBaseParameters, Config config, IAdsSdk sdk, ILogger logger)
    {
        // Initialize is for the first use only, so an existing instance has to be looked for
        // before it is called.
        rewardsStorage = PersistentRewardsStorage.instance ?? PersistentRewardsStorage.Initialize(storageDriver);
        // The manager and the analytics below must share this one queue, since the one is given it
        // to record events and the other to report them.
        var records = PersistentAnalyticEventsStorage.instance ?? PersistentAnalyticEventsStorage.Initialize(storageDriver);
        // The sdk, storages and ad unit id count only when the manager is created; an existing
        // manager keeps those it was made with.
        _adMerraManager = AdMerraManager.instance ?? AdMerraManager.Create(sdk, rewardsStorage, records, new ExceptionsFilter(), config.rewardedAdUnitId);
        _rewardedAdUnitAnalytics = new RewardedAdUnitAnalytics(records, analyticsSender, clientBaseParameters, trackWellController, logger);
        cmpAnalyticsController = new CmpAnalytics.Analytics(analyticsSender);
    }

    public IInitializer initializer => this;
    public IRewardedAdUnit rewardedAdUnit => _adMerraManager.rewardedAdUnit;
    public PersistentRewardsStorage rewardsStorage { get; }
    public IErrorsRepository errorsRepository => _adMerraManager.errorsRepository;
    public IAdsShowLimiter adsShowLimiter => _adMerraManager.adsShowLimiter;
    public ConsentFlow.IModel consentFlowModel => _adMerraManager.consentFlowModel;
    public ConsentFlow.IController consentFlowController => _adMerraManager.consentFlowController;
    public CmpAnalytics.IController cmpAnalyticsController { get; }
    public Debugger.IController debuggerController => _adMerraManager.debuggerController;

    public void Deinitialize() => _rewardedAdUnitAnalytics.Deinitialize();

    /// <summary>
    /// Implemented explicitly, so it can be called only through IInitializer, which the initializer
    /// property gives out.
    /// </summary>
    IAsyncOperation IInitializer.Initialize(string publicPlayerId, bool userIsAgeRestricted) =>
        _adMerraManager.Initialize(publicPlayerId, userIsAgeRestricted);

    /// <summary>That an ad fails to load or to show is no fault of the game.</summary>
    private sealed class ExceptionsFilter : IExceptionsFilter
    {
        public bool Passes(Exception exception) => exception is not AdMerraException;
    }
}
