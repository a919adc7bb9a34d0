/*
 * Builds a set of services in dependency order, wires them into a GlobalContext and the game
 * servers, and takes them down again. StartServices creates the services, keeps those that need an
 * explicit end in fields, publishes three objects through static containers, and hands the
 * finished context to CreateServers. CreateServers adds the RPC processor, the players server and
 * the authorization servers on top. StopServices ends the players server first and the services
 * beneath it afterwards, then empties the containers. Its null-conditional calls let it run when a
 * field was not filled.
 */
using Client.Player;
using Client.Servers.PlayerAuthorization;
using Client.Servers.Players;
using Client.Services.ConnectionMonitor;
using Client.Services.Language;
using Client.Services.SdkExceptionsHandling;
using Client.StaticContainers;
using Common.ApplicationHandler.StaticContainer;
using QuarnMobile.Gyroscope;
using QuarnMobile.Http.Client;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;
using QuarnMobile.PlatformOrvex.Client;
using QuarnMobile.PlatformPcChecker;
using QuarnMobile.Processes;
using QuarnMobile.ProcessViewer.DataProvider;
using Analytics = Client.Services.Analytics.Analytics;

namespace Client.PlatformOrvex;

/// <param name="playerAuthorizationReviewServer">For a client that is newer than the main server.</param>
public sealed record GameServers(
    PlayerAuthorization playerAuthorizationServer,
    PlayerAuthorization? playerAuthorizationReviewServer,
    Players<Player.Player> playersServer,
    InternetConnectionChecker internetConnectionChecker);

partial class Root
{
    private DataProvider? _processViewerDataProvider;
    private Analytics? _analytics;
    private ErrorsHandler? _sdkErrorsHandler;
    private Gyroscope? _gyroscope;
    private ConnectionsMonitor? _connectionsMonitor;
    /// <summary>
    /// Created in CreateServers on the shared _processorDriver and lent to the players server, so
    /// it has to outlive that server; StopServices destroys it second for this reason.
    /// </summary>
    private SerialProcessor? _rpcsProcessor;
    private Players<Player.Player>? _playersServer;

    /// <summary>
    /// The order of creation follows the arguments: the HTTP client and the local account come
    /// before Analytics, which takes both the client and the account's publicPlayerId. The context
    /// must be complete before CreateServers, which reads its network, clock, account and monitor.
    /// </summary>
    private (GlobalContext, GameServers) StartServices(Presentation presentation, Transport transport, Language language)
    {
        var device = _engine.device;
        var bundleInfoProvider = new BundleInfoProvider();
        // One assignment gives the static container and the field the same provider, so the
        // processes registered through the context are the ones seen through StaticContainer.
        StaticContainer.model = _processViewerDataProvider = new DataProvider();
        var httpClient = new HttpClient(new HttpClientDriver(_parallelProcessor, platform.web));
        var localAccount = new LocalAccount.LocalAccount(_storage);
        _analytics = new Analytics(
            localAccount.publicPlayerId, _platformTimer, _logger, _storage, _parallelProcessor, httpClient,
            _config.analytics.endpoint, _config.buildNumber, bundleInfoProvider.version, _config.analytics.httpSenderDriver);
        _sdkErrorsHandler = new ErrorsHandler(_storage, _logger, _config.buildNumber);
        _gyroscope = new Gyroscope(_parallelProcessor);
        // The default monitoring config is used twice: the monitor starts with it, and the manager
        // further down receives it beside the config for a match.
        var monitoring = ToMonitorConfig(_config.network.connectionMonitoringDefault);
        _connectionsMonitor = new ConnectionsMonitor(_parallelProcessor, _platformTimer, monitoring);
        // Both Put calls are matched by a Pop in StopServices, in reverse order. A container added
        // here needs its Pop there, or the object would stay reachable after the stop.
        GyroscopeContainer.Put(_gyroscope);
        ApplicationHandlerContainer.Put(_platformTimer);

        var globalContext = new GlobalContext
        {
            device = device,
            clock = _engine.frame.clock,
            random = _engine.random.CreateGenerator(),
            beforePlatformRestart = _beforeRestartEvent,
            beforePlatformQuit = _beforeQuitEvent,
            platformQuit = context.platformQuit,
            platformRestart = context.platformRestart.controller,
            bundleInfoProvider = bundleInfoProvider,
            platformTimer = _platformTimer,
            pausableTimer = _pausableTimer,
            pausableApplication = _pausableApplication,
            platformClipboard = new Clipboard(device),
            platformPcChecker = new PcChecker(feature => feature == PcChecker.PcFeature && !device.isIos && !device.isAndroid).driver,
            buildNumber = _config.buildNumber,
            updateUrl = _config.updateUrl,
            storeReviewOperationMinRequiredTime = _config.storeReview.minRequiredTime,

            logger = _logger,
            parallelProcessor = _parallelProcessor,
            processorDriver = _processorDriver,
            processDefaultExceptionHandler = _exceptionsHandler,
            exceptionHandlerSelector = _exceptionsHandler,
            lastExceptionRepository = _lastExceptionRepository,
            storage = _storage,
            processViewerDataProvider = _processViewerDataProvider,
            language = language,

            soundManager = presentation.soundManager,
            musicController = presentation.musicController,
            gyroscopeModel = _gyroscope,
            gyroscopeEvents = _gyroscope,
            renderTexturesPool = presentation.renderTexturesPool,
            snapshotFiller = presentation.snapshotFiller,

            network = transport.network,
            httpClient = httpClient,
            connectionsMonitor = _connectionsMonitor,
            connectionsMonitorManager = new(_connectionsMonitor, monitoring, ToMonitorConfig(_config.network.connectionMonitoringMatch)),
            publicIpProvider = new PublicIpProvider(_parallelProcessor, httpClient, _config.GetWebAddress("/ip")),

            localAccountModel = localAccount.model,
            localAccountController = localAccount.controller,
            analyticsSender = _analytics,
            clientBaseParameters = _analytics.clientBaseParameters,
            analyticsEventsContext = _analytics.analyticsEventsContext,
            scenariosStackProviderModel = _analytics.scenariosStackProviderModel
        };
        // The locals of the analytics and the errors handler travel as arguments, so CreateServers
        // can take them as non-null although the fields are nullable.
        return (globalContext, CreateServers(globalContext, _analytics, _sdkErrorsHandler));
    }

    /// <summary>
    /// Needs a context whose network, HTTP client, local account and connections monitor are set.
    /// It fills _rpcsProcessor and _playersServer as a side effect, for StopServices to end later.
    /// </summary>
    private GameServers CreateServers(GlobalContext services, Analytics analytics, ErrorsHandler sdkErrorsHandler)
    {
        var config = _config.network;
        // One checker is shared by the players server, the authorization servers and the returned
        // record, so they ask the same host with the same timeout.
        var internet = new InternetConnectionChecker(_parallelProcessor, services.httpClient, config.internetCheckerHost.ToString(), config.internetCheckerTimeout);
        var newAccounts = new AccountCreationInfoFactory(
            services.device, services.bundleInfoProvider.version, services.buildNumber, services.clock, services.localAccountModel);
        _rpcsProcessor = new SerialProcessor(_processorDriver, _exceptionsHandler);
        _playersServer = new Players<Player.Player>(
            new Context(
                _parallelProcessor, _rpcsProcessor, services.network, _platformTimer, services.clock, _logger, _lastExceptionRepository,
                services.platformRestart, services.localAccountModel, services.connectionsMonitor, analytics, internet,
                _config.initializationTimeouts.playerContextAwaitingTimeout),
            new PlayerFactory(services, sdkErrorsHandler));
        // The review server is optional: with a host in the config a second authorization server
        // is made for it, and with null the record carries null, which its users have to check.
        var reviewServer = config.playerAuthorizationReviewServerHost is { } reviewHost ? CreateAuthorization(reviewHost) : null;
        return new GameServers(CreateAuthorization(config.playerAuthorizationServerHost), reviewServer, _playersServer, internet);

        // Both authorization servers come from here and differ in their host alone. They share the
        // account model, its controller and the factory for new accounts, so a login through
        // either works on the same local account.
        PlayerAuthorization CreateAuthorization(Host host) =>
            new(_parallelProcessor, services.network, host, services.localAccountModel, services.localAccountController, newAccounts, internet);
    }

    private void StopServices()
    {
        // The players server goes first, since it holds the RPC processor, the analytics and the
        // connections monitor that are ended below it. Moving one of these up would leave the
        // server running on something already stopped.
        _playersServer?.Deinitialize();
        _rpcsProcessor?.Destroy();
        _sdkErrorsHandler?.Deinitialize();
        _analytics?.Deinitialize();
        _connectionsMonitor?.Deinitialize();
        _gyroscope?.Deinitialize();
        _processViewerDataProvider?.Deinitialize();
        // The static references are dropped after the services have ended, so code that reaches
        // them through a container during the teardown still finds them.
        StaticContainer.model = null;
        ApplicationHandlerContainer.Pop();
        GyroscopeContainer.Pop();
    }

    /// <summary>
    /// The values are passed by position, so their order must match the constructor's: last alive,
    /// sent message result, update period.
    /// </summary>
    private static Services.ConnectionMonitor.Config ToMonitorConfig(Config.ConnectionMonitoring config) =>
        new(config.lastAliveTimeout, config.sentMessageResultTimeout, config.updatePeriod);
}
