/*
 * Connects the guarded Implementation to the SDK. Real covers one session, while TrackWellWrapper
 * is kept per engine and holds the user id, the started flag and the service's answers. TryStart
 * sets the user, which starts the SDK the first time, then checks the device id and launches the
 * wait for an uninstall token. The SDK's callbacks fill the results that Real reads through
 * referrerResult.
 */
using System.Collections;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Processes;
using QuarnMobile.TrackWell.Events;

namespace QuarnMobile.TrackWell.Real;

using Referrer = Dictionary<string, object?>;

internal sealed class Real(
    TrackWellWrapper wrapper, ITimer platformTimer, IProcessor parallelProcessor, ILogger logger, IUninstallTokenProvider uninstallTokenProvider)
    : Implementation("Attempt to send on non-finished initialization trackwell")
{
    protected override RequestResult<Referrer>? referrerResult => wrapper.conversionRequestResult;

    /// <summary>
    /// Null means the start was refused. After a successful start, missing data throws, whether the
    /// answer is outstanding or failed, so ask IsInstallReferrerRequestSuccessResult first.
    /// </summary>
    public override Referrer? GetInstallReferrer() =>
        base.GetInstallReferrer() ?? (initialized ? throw new Exception("Cant get install referrer - no conversion data") : null);

    protected override bool TryStart(string publicPlayerId)
    {
        wrapper.SetUserId(publicPlayerId);
        // Asked after SetUserId, which has started the SDK by then. Without an id the start is
        // refused and no uninstall token is awaited.
        if (string.IsNullOrEmpty(wrapper.GetTrackWellId()))
            return false;
        parallelProcessor.StartProcess(UninstallTrackingProcess);
        return true;
    }

    /// <summary>
    /// ToDictionary copies the pairs, so later additions to the event do not reach the dictionary
    /// handed over.
    /// </summary>
    protected override void Send(BaseEvent @event) => wrapper.SendEvent(@event.name, @event.pairs.ToDictionary());

    protected override void Send(AdRevenue adRevenue)
    {
        if (adRevenue.mediationNetworkType != MediationNetworkType.AdMerra)
            throw new ArgumentOutOfRangeException("mediationNetworkType", adRevenue.mediationNetworkType, null);
        wrapper.LogAdRevenue(adRevenue);
    }

    private IEnumerator UninstallTrackingProcess()
    {
        yield return platformTimer.CreateWaitWhileWithTimeout(() => !uninstallTokenProvider.IsTokenReceived(), TimeSpan.FromMinutes(1));
        // The wait ends alike for a token and for the timeout, so the provider is asked again;
        // after a minute without a token this process gives up.
        if (!uninstallTokenProvider.IsTokenReceived())
            yield break;
        wrapper.TrackUninstalls(uninstallTokenProvider.GetToken()!);
        logger.Log(Severity.Info, new LogData("TrackWell uninstall tracking was given its token"));
    }
}

/// <summary>Talks to the service and keeps its answers. The service starts once, so this outlives a restart.</summary>
internal sealed class TrackWellWrapper(ITrackWellSdk sdk) : ITrackWellCallbacks
{
    public static TrackWellWrapper? instance => PerEngine<TrackWellWrapper>.instance;

    public string? userId { get; private set; }
    public bool sdkStarted { get; private set; }
    public RequestResult<Referrer>? conversionRequestResult { get; private set; }
    public RequestResult<string>? inviteLinkRequestResult { get; private set; }

    private ITrackWellSdk startedSdk => sdkStarted ? sdk : throw new Exception("TrackWellManager not initialized");

    public static TrackWellWrapper Create(ITrackWellSdk sdk, string devKey, string appId)
    {
        var wrapper = PerEngine<TrackWellWrapper>.Create(() => new TrackWellWrapper(sdk), "Attempt to initialize TrackWellWrapper twice");
        // The wrapper has to exist first, because it is handed over as the receiver of the
        // callbacks.
        sdk.Initialize(devKey, appId, wrapper);
        sdk.EnableTcfDataCollection();
        return wrapper;
    }

    public void SetUserId(string userId)
    {
        // An earlier link carries the then current user in invited_by, so it is forgotten here.
        inviteLinkRequestResult = null;
        // A restart with the same id tells the SDK nothing; a different id is passed on, but Start
        // is not repeated. On the first call the id goes in before Start.
        if (userId != this.userId)
            sdk.SetCustomerUserId(this.userId = userId);
        if (!sdkStarted)
            sdk.Start();
        sdkStarted = true;
    }

    public string GetTrackWellId() => sdk.GetDeviceId();

    public void SendEvent(string eventName, Dictionary<string, string> eventValues) => startedSdk.SendEvent(eventName, eventValues);

    public void LogAdRevenue(AdRevenue adRevenue) => sdk.LogAdRevenue(adRevenue);

    public void TrackUninstalls(string token) => startedSdk.SetUninstallToken(token);

    public void GenerateInviteLink(string oneLinkId)
    {
        // Cleared first, so that null means the new link is still awaited.
        inviteLinkRequestResult = null;
        // startedSdk is evaluated before the arguments and throws until SetUserId has run, so
        // userId is set by the time it is read.
        startedSdk.GenerateInviteLink(oneLinkId, new Dictionary<string, string> { ["invited_by"] = userId! });
    }

    public void OnConversionDataSuccess(string conversionData)
    {
        try
        {
            conversionRequestResult = new(Quarn.Serialization.FromJson<Referrer>(conversionData));
        }
        catch (Exception exception)
        {
            // Data that cannot be parsed is recorded as a failed answer, so the question does not
            // stay open.
            OnConversionDataFail(exception.Message);
        }
    }

    public void OnConversionDataFail(string errorDescription) => conversionRequestResult = new(data: null);

    public void OnInviteLinkGenerated(string link) => inviteLinkRequestResult = new(link);

    public void OnInviteLinkGeneratedFailure(string error) => inviteLinkRequestResult = new(data: null);
}
