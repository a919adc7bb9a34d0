/*
 * Guards the use of TrackWell by its state and leaves the work to subclasses through TryStart,
 * Send and referrerResult. Initialize keeps TryStart's answer in initialized and then marks the
 * attempt finished, so a refused start counts as finished too. From then on sending and referrer
 * queries no longer throw for being early. Dummy writes what it is sent to the log, and Emulator
 * adds a referrer that a delayed process builds from its configuration.
 */
using System.Collections;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.Processes;
using QuarnMobile.TrackWell.Events;

namespace QuarnMobile.TrackWell;

using Referrer = Dictionary<string, object?>;

/// <summary>The answer to a request; without data when it failed.</summary>
public sealed record RequestResult<T>(T? data) where T : class;

/// <summary>Refuses what comes before the initialization, and a second one.</summary>
internal abstract class Implementation(string earlyQueryMessage = Implementation.NotInitializedMessage) : IModel, IController
{
    private const string NotInitializedMessage = "Attempt to send on non-initialized trackwell";

    public event Action? onInitializationFinished;

    public bool initializationFinished { get; private set; }
    public bool initialized { get; private set; }

    /// <summary>
    /// Null while no answer is there; a result whose data is null is an answer that failed.
    /// </summary>
    protected abstract RequestResult<Referrer>? referrerResult { get; }

    public void Initialize(string publicPlayerId)
    {
        if (initializationFinished)
            throw new Exception("Attempt to initialize trackwell twice");
        // If TryStart throws, initializationFinished stays false and Initialize can be called
        // again.
        initialized = TryStart(publicPlayerId);
        initializationFinished = true;
        // Raised after both flags are set, so a handler can already send events and query the
        // referrer.
        onInitializationFinished?.Invoke();
    }

    public void SendEvent(BaseEvent @event)
    {
        RequireFinished(NotInitializedMessage);
        // After a refused start the event is dropped without an error.
        if (initialized)
            Send(@event);
    }

    public void LogAdRevenue(
        string? monetizationNetworkName, MediationNetworkType mediationNetworkType, string currency, double revenue,
        IReadOnlyDictionary<string, string>? additionalParams)
    {
        RequireFinished(NotInitializedMessage);
        // Does not look at initialized, so ad revenue is passed on after a refused start as well.
        Send(new AdRevenue(monetizationNetworkName, mediationNetworkType, currency, revenue, additionalParams));
    }

    /// <summary>
    /// True for a failed answer too; false while the answer is outstanding and after a refused
    /// start.
    /// </summary>
    public bool HasInstallReferrerRequestResult() => QueryReferrer() != null;

    public bool IsInstallReferrerRequestSuccessResult() => QueryReferrer()?.data != null;

    public virtual Referrer? GetInstallReferrer() => QueryReferrer()?.data;

    protected abstract bool TryStart(string publicPlayerId);
    protected abstract void Send(BaseEvent @event);
    protected abstract void Send(AdRevenue adRevenue);

    private RequestResult<Referrer>? QueryReferrer()
    {
        RequireFinished(earlyQueryMessage);
        return initialized ? referrerResult : null;
    }

    private void RequireFinished(string message)
    {
        if (!initializationFinished)
            throw new Exception(message);
    }
}

/// <summary>Only logs, and never learns where the install came from.</summary>
internal class Dummy(ILogger logger, char quote = '\'') : Implementation
{
    protected override RequestResult<Referrer>? referrerResult => null;

    protected override bool TryStart(string publicPlayerId) => true;

    protected override void Send(BaseEvent @event) => Log(new LogData($"Send TrackWell event {quote}{@event.name}{quote}"), @event.pairs);

    protected override void Send(AdRevenue adRevenue) => Log(
        new LogData("Log TrackWell ad revenue")
            .AddDetailsPair("monetizationNetworkName", adRevenue.monetizationNetworkName)
            .AddDetailsPair("mediationNetworkType", adRevenue.mediationNetworkType)
            .AddDetailsPair("currency", adRevenue.currency)
            .AddDetailsPair("revenue", adRevenue.revenue),
        adRevenue.additionalParams);

    private void Log(LogData logData, IEnumerable<KeyValuePair<string, string>>? details)
    {
        // Null details add nothing, so ad revenue without additional parameters is logged with its
        // four fixed pairs.
        foreach (var (key, value) in details ?? [])
            logData.AddDetailsPair(key, value);
        logger.Log(Severity.Info, logData);
    }
}

/// <summary>Logs too, and makes up the configured install referrer after a delay.</summary>
internal sealed class Emulator(ITimer platformTimer, IProcessor parallelProcessor, ILogger logger, Config.Emulator config) : Dummy(logger, '"')
{
    private RequestResult<Referrer>? _referrerResult;

    protected override RequestResult<Referrer>? referrerResult => _referrerResult;

    protected override bool TryStart(string publicPlayerId)
    {
        // Returns before the referrer exists; until the configured delay is over, queries find no
        // result.
        parallelProcessor.StartProcess(ReferrerProcess);
        return true;
    }

    private IEnumerator ReferrerProcess()
    {
        yield return platformTimer.CreateDelay(config.installReferrerDelay);
        var referrer = new Referrer();
        // Organic with an inviter gives af_status and invited_by; non-organic with an inviter
        // gives invited_by and media_source. Non-organic without one gives an empty dictionary,
        // which still counts as a successful answer because its data is not null.
        if (config.organic)
            referrer["af_status"] = "Organic";
        if (!string.IsNullOrEmpty(config.invitedByPublicPlayerId))
        {
            referrer["invited_by"] = config.invitedByPublicPlayerId;
            if (!config.organic)
                referrer["media_source"] = "af_app_invites";
        }
        // Assigned last, so a query sees either no result or the completed referrer.
        _referrerResult = new RequestResult<Referrer>(referrer);
    }
}
