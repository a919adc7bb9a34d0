/*
 * Keeps one unit supplied by asking the SDK for a new ad after each hidden or failed show.
 * Initialize starts the first load, and callbacks drive the rest: a failed load starts
 * RetryProcess, which waits and loads again, while a successful one clears the remembered error
 * and the attempt count.
 */
using System.Collections;
using QuarnMobile.AdMerra.RewardedAd.Analytics;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.AdMerra.RewardedAd;

/// <summary>Loads the next ad after each show. A run of like failures is reported once and retried ever more slowly.</summary>
internal sealed class Loader
{
    /// <summary>
    /// Caps the wait at 2^6 = 64 seconds.
    /// </summary>
    private const int MaxRetryExponent = 6;

    private readonly IAdsSdk _sdk;
    private readonly string _unitId;
    private readonly SdkProcessor _processor;
    private readonly Action<BaseEvent> _report;
    /// <summary>
    /// Null after a success, which differs from any code, so the next failure is reported.
    /// </summary>
    private ErrorCode? _lastErrorCode;
    private int _retryAttempt;

    public Loader(IAdsSdk sdk, string unitId, SdkProcessor processor, Callbacks callbacks, Action<BaseEvent> report)
    {
        (_sdk, _unitId, _processor, _report) = (sdk, unitId, processor, report);
        callbacks.onLoaded.Subscribe(_ => (_lastErrorCode, _retryAttempt) = (null, 0));
        callbacks.onLoadFailed.Subscribe(OnLoadFailed);
        callbacks.onHidden.Subscribe(_ => Load());
        callbacks.onFailedToDisplay.Subscribe((_, _) => Load());
    }

    public bool started { get; private set; }
    public bool adLoaded => _sdk.IsRewardedAdReady(_unitId);

    public void Initialize()
    {
        if (started)
            throw new Exception("Ads Loader is already started");
        Load();
        // Set after Load, so if that throws, Initialize can be called again.
        started = true;
    }

    private void Load() => _sdk.LoadRewardedAd(_unitId);

    private void OnLoadFailed(AdLoadFailedException exception)
    {
        // Codes A, A, B give two reports, and B starts again from the shortest wait.
        if (exception.errorCode != _lastErrorCode)
        {
            _report(new AdLoadingFailedEvent { exception = exception });
            (_lastErrorCode, _retryAttempt) = (exception.errorCode, 0);
        }
        _processor.StartProcess(RetryProcess);
    }

    private IEnumerator RetryProcess()
    {
        // The count rises before use, so the waits are 2, 4, 8, 16, 32 and then 64 seconds.
        yield return _processor.Wait(TimeSpan.FromSeconds(1 << int.Min(MaxRetryExponent, ++_retryAttempt)));
        Load();
    }
}
