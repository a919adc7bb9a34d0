namespace QuarnMobile.AdMerra;

/// <summary>The service that finds and shows ads, and asks for the player's consent to them.</summary>
public interface IAdsSdk
{
    event Action? onSdkInitialized;
    event Action<AdInfo>? onAdLoaded;

    /// <summary>With the ad unit's id.</summary>
    event Action<string, ErrorInfo>? onAdLoadFailed;

    event Action<AdInfo>? onAdDisplayed;
    event Action<ErrorInfo, AdInfo>? onAdFailedToDisplay;
    event Action<AdInfo>? onAdHidden;
    event Action<Reward, AdInfo>? onAdRewardReceived;
    event Action<AdInfo>? onAdRevenuePaid;

    ConsentFlowUserGeography userGeography { get; }
    bool isUserConsentSet { get; }
    bool hasUserConsent { get; set; }

    void SetUserId(string userId);
    void Initialize();
    void SetExtraParameter(string key, string value);
    void LoadRewardedAd(string adUnitId);
    bool IsRewardedAdReady(string adUnitId);
    void ShowRewardedAd(string adUnitId, string placementId);

    /// <param name="onCompleted">Gets no error when the player has answered.</param>
    void ShowCmpForExistingUser(Action<CmpError?> onCompleted);

    void ShowMediationDebugger();
}

public sealed record AdInfo(string adUnitId, string networkName, string placement)
{
    public string adFormat { get; init; } = "";
    public string networkPlacement { get; init; } = "";
    public double revenue { get; init; }
    public string revenuePrecision { get; init; } = "";
    public string dspName { get; init; } = "";
}

public sealed record ErrorInfo(ErrorCode code, string message)
{
    public int mediatedNetworkErrorCode { get; init; }
    public string? adLoadFailureInfo { get; init; }
    public string? waterfallInfo { get; init; }
    public long latencyMillis { get; init; }
}

public sealed record Reward(string label, int amount);

public sealed record CmpError(CmpError.Code code, string? message, int cmpCode, string? cmpMessage)
{
    public enum Code { Unspecified = -1, IntegrationError = 1, FormUnavailable = 2, FormNotRequired = 3 }
}

public enum ConsentFlowUserGeography { Unknown = 0, Gdpr = 1, Other = 2 }

public enum ErrorCode
{
    Unspecified = -1,
    NoFill = 204,
    AdLoadFailed = -5001,
    AdDisplayFailed = -4205,
    NetworkError = -1000,
    NetworkTimeout = -1001,
    NoNetwork = -1009,
    FullscreenAdAlreadyShowing = -23,
    FullscreenAdNotReady = -24,
    FullscreenAdAlreadyLoading = -26,
    FullscreenAdLoadWhileShowing = -27,
    DontKeepActivitiesEnabled = -5602,
    InvalidAdUnitId = -5603,
}
