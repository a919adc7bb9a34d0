/*
 * Passes game events to one Sender with a single driver, Http or Rpc, chosen at construction and
 * fixed after that. The constructor hands the driver the events left in storage, SendEvent feeds
 * the sender, and Deinitialize writes back what the driver still holds. The player's connection
 * concerns the Rpc driver alone, so with Http the two connection methods do nothing.
 */
using Client.Services.Analytics.SenderDrivers.Rpc;
using Client.Services.LocalStorage;
using QuarnMobile.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Sender;
using QuarnMobile.Analytics.SenderDrivers.Http;
using QuarnMobile.Http.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Platform;
using QuarnMobile.Processes;
using QuarnMobile.Storage;

namespace Client.Services.Analytics;

public interface ISender
{
    void SendEvent(IEvent @event);
    void SetFlushMaxInterval(TimeSpan interval);
}

/// <summary>
/// Its values are read only when the endpoint is Http.
/// </summary>
public sealed class HttpSenderDriverConfig
{
    public required string url;
    public required string projectName;
}

/// <summary>Where the game reports what happens in it. What is unsent at an orderly stop goes out after the next start.</summary>
public sealed class Analytics : ISender, IRpcSenderInitializer
{
    private const int MaxWaitingEventsOfOneName = 100;

    private readonly ScenariosStackProvider.ScenariosStackProvider _scenariosStackProvider = new();
    private readonly Sender _sender = new();
    private readonly Storage _storage;
    /// <summary>
    /// Exactly one of _http and _rpc is set after construction, and the null checks below depend on
    /// that.
    /// </summary>
    private readonly Http? _http;
    private readonly Rpc? _rpc;

    public Analytics(
        string? publicPlayerId, ITimer platformTimer, ILogger logger, Storage storage, IProcessor parallelProcessor, IHttpClientDriver httpClient,
        Endpoint endpoint, int buildNumber, string bundleVersion, HttpSenderDriverConfig httpSenderDriverConfig)
    {
        _storage = storage;
        clientBaseParameters = new ClientBaseParameters { publicPlayerId = publicPlayerId, buildNumber = buildNumber, bundleVersion = bundleVersion };
        // The assignments inside the arms keep a typed reference to the driver, which Deinitialize
        // needs to ask for its unsent events.
        _sender.AddDriver(endpoint switch
        {
            Endpoint.Http => _http = new Http(
                httpSenderDriverConfig.url, httpSenderDriverConfig.projectName, httpClient, platformTimer, parallelProcessor,
                MaxWaitingEventsOfOneName, null, outputsMaxCount: 1, storage.Read(Schema.unsentHttpEvents, null), logger, TimeSpan.Zero),
            Endpoint.Rpc => _rpc = new Rpc(storage.Read(Schema.unsentRpcEvents, null)),
            _ => throw new ArgumentOutOfRangeException(nameof(endpoint), endpoint, null),
        });
    }

    public enum Endpoint { Http = 0, Rpc = 1 }

    public ClientBaseParameters clientBaseParameters { get; }
    public EventsContext analyticsEventsContext { get; } = new();
    /// <summary>
    /// Both views are the same object, so a handler set through the controller is the one the model
    /// reads.
    /// </summary>
    public ScenariosStackProvider.IModel scenariosStackProviderModel => _scenariosStackProvider;
    public ScenariosStackProvider.IController scenariosStackProviderController => _scenariosStackProvider;

    public void SendEvent(IEvent @event) => _sender.AddEvent(@event);

    /// <summary>
    /// Has no effect on the Rpc driver, which sends at once or waits for a connection.
    /// </summary>
    public void SetFlushMaxInterval(TimeSpan interval) => _sender.SetFlushMaxInterval(interval);

    public void SetPlayerConnection(IRpcConnection rpcConnection) => _rpc?.SetPlayerConnection(rpcConnection);

    public void RemovePlayerConnection() => _rpc?.RemovePlayerConnection();

    public void Deinitialize()
    {
        // The events are collected before the sender stops. An empty list is written too: it
        // replaces the list read at the start, which would otherwise be sent again next time.
        if (_http != null)
            _storage.Write(Schema.unsentHttpEvents, _http.GetProcessingEvents());
        if (_rpc != null)
            _storage.Write(Schema.unsentRpcEvents, _rpc.GetProcessingEvents());
        _sender.Deinitialize();
    }
}
