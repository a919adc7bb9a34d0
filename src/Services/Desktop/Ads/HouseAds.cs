/*
 * Acts as an ads service without a network: a loaded ad is an id in _loadedUnits, and showing it
 * opens an AdSheet with the next pool tip. LoadRewardedAd adds the id a moment later,
 * ShowRewardedAd uses it up, and the sheet's callbacks report the reward and the closing. Tell
 * writes a line for the debugger sheet and then raises the event. The consent and the count of
 * shown ads are in storage and outlast a restart, while loaded ids and noted lines live in memory.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AdMerra;
using QuarnMobile.Storage;

namespace Desktop;

/// <summary>An ads service that has only the game's own pool tips to show, in turn.</summary>
internal sealed class HouseAds(Sheets sheets, Storage storage) : IAdsSdk
{
    private const string Network = "house";
    private const int KeptCallbacks = 12;
    /// <summary>
    /// Null means not answered yet, which is different from a stored no.
    /// </summary>
    private static readonly Value<bool?> _consent = new("adConsent");
    private static readonly Value<int> _shownCount = new("adsShown");

    private readonly HashSet<string> _loadedUnits = [];
    private readonly Queue<string> _callbacks = [];
    /// <summary>
    /// Set only while the question is open.
    /// </summary>
    private ConsentSheet? _consentSheet;

    public event Action? onSdkInitialized;
    public event Action<AdInfo>? onAdLoaded;
    public event Action<AdInfo>? onAdDisplayed;
    public event Action<ErrorInfo, AdInfo>? onAdFailedToDisplay;
    public event Action<AdInfo>? onAdHidden;
    public event Action<Reward, AdInfo>? onAdRewardReceived;
    public event Action<AdInfo>? onAdRevenuePaid;

    // what is drawn here can't fail to load
    event Action<string, ErrorInfo>? IAdsSdk.onAdLoadFailed { add { } remove { } }

    public ConsentFlowUserGeography userGeography => ConsentFlowUserGeography.Gdpr;
    public bool isUserConsentSet => storage.Read(_consent, null) != null;

    /// <summary>
    /// False for a no and also while there is no answer; isUserConsentSet tells the two apart.
    /// </summary>
    public bool hasUserConsent
    {
        get => storage.Read(_consent, null) == true;
        set => storage.Write(_consent, value);
    }

    // everybody gets the same tips
    public void SetUserId(string userId) { }

    public void SetExtraParameter(string key, string value) => Note($"parameter {key} = {value}");

    public void Initialize()
    {
        Note("initialized");
        onSdkInitialized?.Invoke();
    }

    public void LoadRewardedAd(string adUnitId) => sheets.StartProcedure(Load(adUnitId));

    public bool IsRewardedAdReady(string adUnitId) => _loadedUnits.Contains(adUnitId);

    public void ShowRewardedAd(string adUnitId, string placementId)
    {
        var ad = new AdInfo(adUnitId, Network, placementId) { adFormat = "rewarded", revenuePrecision = "exact" };
        // Remove both checks the id and uses it up, so one load is good for one showing, and a
        // second call without a new load ends in FullscreenAdNotReady.
        if (!_loadedUnits.Remove(adUnitId))
        {
            Tell("failed to display", ad, info => onAdFailedToDisplay?.Invoke(new ErrorInfo(ErrorCode.FullscreenAdNotReady, "No ad is loaded"), info));
            return;
        }
        // Counted when the ad opens, so the next one has a new tip even if this one is closed
        // early. With three tips, the counts 0, 1, 2, 3 give the tips 0, 1, 2, 0.
        var shownCount = storage.Read(_shownCount, 0);
        storage.Write(_shownCount, shownCount + 1);
        sheets.Show<AdSheet>().Play(
            PoolTip.all[shownCount % PoolTip.all.Length],
            onWatched: () => Tell("rewarded", ad, info => onAdRewardReceived?.Invoke(new Reward("tip", 1), info)),
            onClosed: () => Tell("hidden", ad, onAdHidden));
        // Raised once the sheet is open. An ad watched to the end is reported as displayed,
        // revenue paid, rewarded, hidden; one closed early lacks the reward.
        Tell("displayed", ad, onAdDisplayed);
        Tell("revenue paid", ad, onAdRevenuePaid);
    }

    /// <summary>A game that restarts below the window asks again, and gets the same answer.</summary>
    public void ShowCmpForExistingUser(Action<CmpError?> onCompleted)
    {
        // While the question is open, a further call joins it instead of opening a second sheet.
        if (_consentSheet == null)
        {
            _consentSheet = sheets.Show<ConsentSheet>();
            // This handler is the first in line: it stores the answer and forgets the sheet before
            // any onCompleted runs, so those callers can already read the consent.
            _consentSheet.onAnswered = answer => (hasUserConsent, _consentSheet) = (answer, null);
        }
        _consentSheet.onAnswered += _ => onCompleted(null);
    }

    /// <summary>
    /// The queue holds the oldest line first, and the sheet is to show the newest on top.
    /// </summary>
    public void ShowMediationDebugger() => sheets.Show<AdsDebuggerSheet>().List(_callbacks.Reverse());

    private IEnumerator Load(string adUnitId)
    {
        // there at once, but never before the asking call returns
        yield return null;
        // An id that is already loaded isn't added again, and onAdLoaded isn't raised for it.
        if (_loadedUnits.Add(adUnitId))
            Tell("loaded", new AdInfo(adUnitId, Network, placement: ""), onAdLoaded);
    }

    private void Tell(string what, AdInfo ad, Action<AdInfo>? callback)
    {
        // A loaded ad has no placement yet, and TrimEnd takes away the space that would be left.
        Note($"{what} {ad.placement}".TrimEnd());
        callback?.Invoke(ad);
    }

    private void Note(string what)
    {
        _callbacks.Enqueue($"{sheets.frame.clock.GetLocalNow():HH:mm:ss}  {what}");
        // Each call adds one line, so dropping one is enough to stay at the limit.
        if (_callbacks.Count > KeptCallbacks)
            _callbacks.Dequeue();
    }
}
