using Client.Services.Analytics;
using Client.Services.ConnectionMonitor;
using Client.Services.LastExceptionRepository;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;

namespace Client.Servers.Players;

/// <summary>The services around the players connection.</summary>
/// <param name="playerContextAwaitingTimeout">How long to wait for the player's state once the server has let the client in.</param>
public sealed record Context(
    IProcessor parallelProcessor,
    SerialProcessor rpcsProcessor,
    Services.Network.Network network,
    QuarnMobile.Platform.ITimer platformTimer,
    TimeProvider timeProvider,
    ILogger logger,
    ILastExceptionRepository lastExceptionRepository,
    QuarnMobile.Platform.Restart.IController platformRestart,
    LocalAccount.IModel localAccount,
    ConnectionsMonitor connectionsMonitor,
    IRpcSenderInitializer analyticsRpcSenderInitializer,
    InternetConnectionChecker internetConnectionChecker,
    TimeSpan playerContextAwaitingTimeout);
