using System.Collections;
using QuarnMobile.AdMerra.RewardedAd;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.AdMerra;

/// <summary>The one owner of all that talks to the ads service. It outlives a restart, and so does an ad that is showing.</summary>
public sealed class AdMerraManager
{
    private readonly IAdsSdk _sdk;
    private readonly SdkProcessor _processor;
    private readonly AdsShowLimiter _adsShowLimiter = new();
    private readonly RewardedAdUnit _rewardedAdUnit;
    private readonly ConsentFlow _consentFlow;
    private bool _sdkInitialized;

    private AdMerraManager(IAdsSdk sdk, IStorage storage, IAnalyticsEventQueue analyticsQueue, IExceptionsFilter filter, string rewardedAdUnitId)
    {
        _sdk = sdk;
        _processor = new SdkProcessor("[AdMerraClock]", filter);
        _rewardedAdUnit = new RewardedAdUnit(sdk, rewardedAdUnitId, _processor, storage, analyticsQueue, _adsShowLimiter);
        _consentFlow = new ConsentFlow(sdk, _processor);
        debuggerController = new Debugger(sdk);
        sdk.onSdkInitialized += OnSdkInitialized;
    }

    public static AdMerraManager? instance => PerEngine<AdMerraManager>.instance;

    public IRewardedAdUnit rewardedAdUnit => _rewardedAdUnit;
    public IAdsShowLimiter adsShowLimiter => _adsShowLimiter;
    public IErrorsRepository errorsRepository => _processor.errorsRepository;
    public ConsentFlow.IModel consentFlowModel => _consentFlow;
    public ConsentFlow.IController consentFlowController => _consentFlow;
    public Debugger.IController debuggerController { get; }

    public static AdMerraManager Create(
        IAdsSdk sdk, IStorage storage, IAnalyticsEventQueue analyticsQueue, IExceptionsFilter filter, string rewardedAdUnitId) =>
        PerEngine<AdMerraManager>.Create(
            () => new AdMerraManager(sdk, storage, analyticsQueue, filter, rewardedAdUnitId), "Attempt to initialize AdMerraManager twice");

    /// <summary>Of an age-restricted player the service learns nothing, and no ad is shown.</summary>
    public IAsyncOperation Initialize(string userId, bool userIsAgeRestricted) =>
        _processor.StartAsyncOperation(() => InitializationProcess(userId, userIsAgeRestricted));

    private IEnumerator InitializationProcess(string userId, bool userIsAgeRestricted)
    {
        _adsShowLimiter.SetAdsShowAllowed(!userIsAgeRestricted);
        if (userIsAgeRestricted)
            yield break;
        _sdk.SetUserId(userId);
        if (!_sdkInitialized)
            _sdk.Initialize();
        while (!_sdkInitialized)
            yield return null;
    }

    private void OnSdkInitialized()
    {
        _rewardedAdUnit.Initialize();
        _sdkInitialized = true;
    }
}

public interface IAdsShowLimiter
{
    /// <summary>Not known before the first initialization.</summary>
    bool showAllowed { get; }
}

internal sealed class AdsShowLimiter : IAdsShowLimiter
{
    private bool? _showAllowed;

    public bool showAllowed => _showAllowed!.Value;

    public void SetAdsShowAllowed(bool showAllowed) => _showAllowed = showAllowed;
}

public sealed class Debugger(IAdsSdk sdk) : Debugger.IController
{
    public interface IController
    {
        void ShowMediationDebugger();
    }

    public void ShowMediationDebugger() => sdk.ShowMediationDebugger();
}
