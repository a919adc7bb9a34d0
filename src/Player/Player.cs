using Client.Services.SdkExceptionsHandling;
using Common.GameplayProtocols.Player.ClientInitializer;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Player;

/// <summary>The player's state for one login, as the server tells it. Each area adds its modules' facets in a file of its own.</summary>
public partial interface IPlayer
{
    IRpcConnection connection { get; }
}

public sealed partial class Player : IPlayer
{
    public Player(IRpcConnection connection, GlobalContext globalContext, IProcessor rpcsProcessor, ErrorsHandler sdkErrorsHandler, ServerContext serverContext)
    {
        this.connection = connection;
        var context = new PlayerContext(rpcsProcessor, connection, globalContext.logger);

        globalContext.clientBaseParameters.sessionNumber = serverContext.session.sessionNumber;
        timer = new Timer.PlayerComponent(context, serverContext.timer, globalContext.platformTimer);
        _softCurrency = new(context, serverContext.softCurrency);
        _hardCurrency = new(context, serverContext.hardCurrency);
        LastException.PlayerComponent.Report(context, globalContext.parallelProcessor, globalContext.lastExceptionRepository, sdkErrorsHandler, globalContext.buildNumber);
        _nickname = new(context, serverContext.nickname);
        _premiumNickname = new(context, serverContext.premiumNickname);
        _avatar = new(context, serverContext.avatar);
        _avatarsCollection = new(context, serverContext.avatarsCollection);
        _stats = new(context, serverContext.stats);
        _accountProgress = new(context, serverContext.accountProgress);
        _serverDelayedStopNotifier = new(context);
        _forceServerRedirect = new(context);
        ClientIp.PlayerComponent.Report(context, globalContext.parallelProcessor, globalContext.publicIpProvider, serverContext.clientIp);
        _clientPrefs = new(context, serverContext.clientPrefs);
        _rateUs = new(context);
        _infoMessages = new(context, serverContext.infoMessages);

        globalContext.logger.Log(Severity.Info, new LogData("Player instantiated"));
    }

    public IRpcConnection connection { get; }
}
