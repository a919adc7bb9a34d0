/*
 * Stands in for the ads SDK and raises its callbacks from a script. Say splits the script into
 * steps and raises one event for each, in order and before it returns. Requests to load or show an
 * ad only change the counter and the ready flag, so the test has to speak their outcome;
 * initialization and the consent window answer at once.
 */
using QuarnMobile.AdMerra;

namespace Services.Tests.AdMerra;

/// <summary>An ads service that says only what the test makes it say.</summary>
public sealed class ScriptedAds : IAdsSdk
{
    public const string Unit = "unit";
    public const string Placement = "shop";

    /// <summary>
    /// Set by "loaded" and cleared by showing, whatever ad unit is asked about.
    /// </summary>
    private bool _isReady;

    public event Action? onSdkInitialized;
    public event Action<AdInfo>? onAdLoaded;
    public event Action<string, ErrorInfo>? onAdLoadFailed;
    public event Action<AdInfo>? onAdDisplayed;
    public event Action<ErrorInfo, AdInfo>? onAdFailedToDisplay;
    public event Action<AdInfo>? onAdHidden;
    public event Action<Reward, AdInfo>? onAdRewardReceived;
    public event Action<AdInfo>? onAdRevenuePaid;

    public string? userId { get; private set; }
    public int loadsCount { get; private set; }
    /// <summary>
    /// Passed to the consent callback as it is; null unless a test sets it.
    /// </summary>
    public CmpError? consentError { get; set; }
    public ConsentFlowUserGeography userGeography => ConsentFlowUserGeography.Gdpr;
    public bool isUserConsentSet => false;
    public bool hasUserConsent { get; set; }

    /// <param name="script">Callbacks in order; a word after one names another placement, or the error.</param>
    public void Say(string script)
    {
        foreach (var words in script.Split(", ").Select(step => step.Split(' ')))
        {
            // A second word replaces the placement: "rewarded elsewhere" is a reward for the
            // placement "elsewhere".
            var ad = new AdInfo(Unit, "network", words is [_, var placement] ? placement : Placement) { revenue = .25 };
            // The last word is tried as an error code, so "unloadable NoFill" gives NoFill, while
            // a lone "undisplayable" falls back to AdDisplayFailed.
            var error = new ErrorInfo(Enum.TryParse<ErrorCode>(words[^1], out var code) ? code : ErrorCode.AdDisplayFailed, "It broke");
            // Set before the callback, so that a handler asking about readiness already gets yes.
            _isReady |= words[0] == "loaded";
            Action say = words[0] switch
            {
                "loaded" => () => onAdLoaded!(ad),
                "unloadable" => () => onAdLoadFailed!(Unit, error),
                "displayed" => () => onAdDisplayed!(ad),
                "undisplayable" => () => onAdFailedToDisplay!(error, ad),
                "paid" => () => onAdRevenuePaid!(ad),
                "rewarded" => () => onAdRewardReceived!(new Reward("tip", 1), ad),
                "hidden" => () => onAdHidden!(ad),
                "foreign" => () => onAdRewardReceived!(new Reward("tip", 1), ad with { adUnitId = "another unit" }),
                _ => throw new ArgumentException(script)
            };
            // An event without a subscriber throws here, so the service must have subscribed
            // before the script runs.
            say();
        }
    }

    public void SetUserId(string userId) => this.userId = userId;

    public void Initialize() => onSdkInitialized!();

    public void SetExtraParameter(string key, string value) { }

    public void LoadRewardedAd(string adUnitId) => loadsCount++;

    public bool IsRewardedAdReady(string adUnitId) => _isReady;

    /// <summary>
    /// Uses up the loaded ad and says nothing; "displayed" has to come from the script.
    /// </summary>
    public void ShowRewardedAd(string adUnitId, string placementId) => _isReady = false;

    public void ShowCmpForExistingUser(Action<CmpError?> onCompleted) => onCompleted(consentError);

    public void ShowMediationDebugger() { }
}
