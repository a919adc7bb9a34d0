/*
 * Creates the clients for authorization, player connections and matches from the shared services
 * and the network configuration. The connection checker is made first and handed to the others,
 * and the players server gets its shared dependencies bundled in one Context. Deinitialize is the
 * counterpart of the constructor and ends with the processor that this class owns.
 */
using Client.Player;
using Client.Servers.PlayerAuthorization;
using Client.Servers.Players;
using Client.Servers.PvpClubMatchesServer;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;

namespace Client.PlatformOrvex;

/// <summary>The clients of the game's own servers.</summary>
public sealed class GameServers
{
    /// <summary>
    /// Created here rather than taken from the shared services, so this class has to destroy it.
    /// </summary>
    private readonly SerialProcessor _rpcsProcessor;

    public GameServers(GlobalContext services, Config config, OutsideServices outside)
    {
        var network = config.network;
        // Must be assigned before CreateAuthorization is called, since that method reads the
        // property and would pass on null.
        internetConnectionChecker = new InternetConnectionChecker(
            services.parallelProcessor, services.httpClient, network.internetCheckerHost.ToString(), network.internetCheckerTimeout);
        playerAuthorizationServer = CreateAuthorization(services, network.playerAuthorizationServerHost);
        // Without a review host in the configuration the property stays null, so callers have to
        // check it.
        if (network.playerAuthorizationReviewServerHost is { } reviewHost)
            playerAuthorizationReviewServer = CreateAuthorization(services, reviewHost);

        _rpcsProcessor = new SerialProcessor(services.processorDriver, services.processDefaultExceptionHandler);
        var context = new Context(
            services.parallelProcessor, _rpcsProcessor, services.network, services.platformTimer, services.clock, services.logger,
            services.lastExceptionRepository, services.platformRestart, services.localAccountModel, services.connectionsMonitor,
            outside.analytics, internetConnectionChecker, config.initializationTimeouts.playerContextAwaitingTimeout);
        playersServer = new Players<Player.Player>(context, new PlayerFactory(services, outside.sdkErrorsHandler));
    }

    public InternetConnectionChecker internetConnectionChecker { get; }
    public PlayerAuthorization playerAuthorizationServer { get; }

    /// <summary>For a client that is newer than the main server.</summary>
    public PlayerAuthorization? playerAuthorizationReviewServer { get; }

    public Players<Player.Player> playersServer { get; }
    public MatchesConnectorHandler matchesConnectorHandler { get; } = new();

    public void Deinitialize()
    {
        playersServer.Deinitialize();
        matchesConnectorHandler.Deinitialize();
        // Destroyed after playersServer has been deinitialized, because that server was given this
        // processor in its context.
        _rpcsProcessor.Destroy();
    }

    /// <summary>
    /// Shared by the main and the review server, which differ only in host: both use the same local
    /// account and connection checker.
    /// </summary>
    private PlayerAuthorization CreateAuthorization(GlobalContext services, Host host) => new(
        services.parallelProcessor, services.network, host, services.localAccountModel, services.localAccountController,
        new AccountCreationInfoFactory(services.device, services.bundleInfoProvider.version, services.buildNumber, services.clock, services.localAccountModel),
        internetConnectionChecker);
}
