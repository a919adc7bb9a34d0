/*
 * Connects to the players server, builds the player from the state the server pushes, and requests
 * a restart when the session breaks. ConnectProcess resolves the host, connects and then waits,
 * while OnInitializeRpcCalled fills _player or _initializationFailure, which end that wait. The
 * handlers subscribed with the first player lead later failures to EndSession. Failed attempts,
 * lost sessions and Deinitialize all close through Disconnect, which clears the connection and
 * player, so a second call does nothing.
 */
using System.Collections;
using Client.Misc;
using Client.Services.HostResolver;
using Common.GameplayProtocols.Player.ClientInitializer;
using Common.Network.DisconnectCodeRpcConnectionDecorator;
using Common.Network.Exceptions;
using Common.Players;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Serialization;

namespace Client.Servers.Players;

using DisconnectCodes = IConnection.DisconnectCodes;

/// <summary>
/// The one connection to the players server. A session begins when the server has sent the player's state. From then on
/// its end, whatever the reason, starts the game anew; before that only the connecting fails.
/// </summary>
public sealed class Players<TPlayer>(Context context, IPlayerFactory<TPlayer> playerFactory) where TPlayer : class
{
    /// <summary>Calls that wait for other players, so a late answer says nothing about the line.</summary>
    private static readonly HashSet<uint> _methodHashesToIgnore = new[]
    {
        "Matchmaking.IServer.FindMatch",
        "Matchmaking.IServer.GetMatchSearchResult",
        "Matchmaking.IServer.RequestConnect",
        "Matchmaking.IServer.GetMatchResult",
        "Matchmaking.IServer.NotifyCluster",
        "VipBrawl.Facade.IServer.StartMatch",
        "VipBrawl.Facade.IServer.ApplyMatchResult",
        "VipBrawl.Facade.IServer.NotifyCluster",
        "MatchFinder.IServer.AwaitSearchResult",
        "MatchFinder.IServer.RequestConnect"
    }.Select(name => Crc32.Compute($"Common.GameplayProtocols.Player.{name}")).ToHashSet();

    /// <summary>
    /// A code that is not in the map becomes a MissingDisconnectException carrying that code.
    /// </summary>
    private readonly DisconnectDataToExceptionConverter<DisconnectCodes.BaseDisconnectException> _disconnectDataToExceptionConverter =
        new(DisconnectCodes.Map, code => new DisconnectCodes.MissingDisconnectException(code));

    /// <summary>
    /// Set from the start of an attempt until Disconnect, and null otherwise.
    /// </summary>
    private IRpcConnection? _connection;
    /// <summary>
    /// Not null means that a session is running; Disconnect removes handlers and deinitializes only
    /// in that case.
    /// </summary>
    private TPlayer? _player;
    /// <summary>
    /// Carries an exception from building the player over to the waiting ConnectProcess.
    /// </summary>
    private Exception? _initializationFailure;

    /// <summary>The players server's address, as last looked up.</summary>
    public string? resolvedIpString { get; private set; }

    /// <param name="newPlayerInfo">Only for a player who has never played.</param>
    public IAsyncOperation<TPlayer> Connect(Host host, string sessionToken, ClientInfo clientInfo, NewPlayerInfo? newPlayerInfo) =>
        context.parallelProcessor.StartAsyncOperation<TPlayer>(result => ConnectProcess(host, sessionToken, clientInfo, newPlayerInfo, result));

    public void Deinitialize()
    {
        // The server is told of an internal error if an exception was recorded in the current
        // session. Closing this way requests no restart, because Disconnect removes the handlers
        // first.
        var repository = context.lastExceptionRepository;
        Disconnect(repository is { hasLastException: true, isCurrentSessionException: true } ? DisconnectCodes.InternalError : DisconnectCodes.NoError);
    }

    private IEnumerator ConnectProcess(Host host, string sessionToken, ClientInfo clientInfo, NewPlayerInfo? newPlayerInfo, AsyncResult<TPlayer> result)
    {
        var address = new HostResolver(context.parallelProcessor, host).operation;
        yield return address.AwaitWithExceptionRethrow();
        resolvedIpString = address.result.ToString();

        // The handler is given to the connector before connecting, so that it is in place whenever
        // the server pushes the state.
        var initiator = context.network.CreateConnector<IConnection.IInitiator>(
            address.result,
            [new InitializerRpcHandler(context.rpcsProcessor, OnInitializeRpcCalled)]);
        var connecting = newPlayerInfo == null
            ? initiator.Connect(sessionToken, clientInfo)
            : initiator.ConnectNewPlayer(sessionToken, clientInfo, newPlayerInfo);
        // A failure left from an earlier attempt would end the wait below at once.
        _initializationFailure = null;
        // Stored before the connecting is awaited, since the initializing push reads it and a
        // failed attempt is closed through it.
        _connection = connecting.connection;
        AddDetails(_connection, clientInfo);

        yield return connecting.WaitFinishedProcess();
        if (connecting.isFailed)
        {
            // Clears the attempt before anything is thrown. For an unreachable server, a failing
            // internet check then replaces the original exception.
            Disconnect(DisconnectCodes.NoError);
            if (connecting.exception is ServerUnreachableException)
                yield return context.internetConnectionChecker.Check().AwaitWithExceptionRethrow();
            connecting.exception!.Rethrow();
        }
        context.logger.Log(Severity.Info, new LogData("Player connected"));

        // Ends at the first of four: a player, a failure to build one, a disconnect or the
        // timeout. It looks at the connection of this attempt, because the field may have been set
        // to null in the meantime.
        yield return context.platformTimer.CreateWaitWhileWithTimeout(
            () => _player == null && _initializationFailure == null && connecting.connection.disconnectData == null,
            context.playerContextAwaitingTimeout);
        if (_player == null)
        {
            Disconnect(DisconnectCodes.NoError);
            // The most exact cause is chosen: the failure to build the player, then the server's
            // disconnect data, and a timeout only when there is neither. Disconnect leaves
            // _initializationFailure as it is, so it can still be read here.
            throw _initializationFailure
                ?? (connecting.connection.disconnectData is { } end ? _disconnectDataToExceptionConverter.Convert(end) : new InitializationTimeoutException());
        }
        context.connectionsMonitor.AddConnection(connecting.connection, _methodHashesToIgnore);
        result.Set(_player);
    }

    private void AddDetails(IRpcConnection connection, ClientInfo clientInfo)
    {
        connection.AddDetail("BundleVersion", clientInfo.bundleVersion);
        connection.AddDetail("DeviceId", clientInfo.deviceId);
        connection.AddDetail("DeviceModel", clientInfo.deviceModel);
        connection.AddDetail("DeviceOs", clientInfo.deviceOs);
        connection.AddDetail("IsPc", clientInfo.isPc);
        connection.AddDetail("PublicPlayerId", context.localAccount.publicPlayerId);
    }

    private void OnInitializeRpcCalled(ServerContext serverContext)
    {
        var connection = _connection!;
        try
        {
            // The server may push the state again on the same connection. The player is then built
            // anew, but the handlers are not added twice.
            var isFirst = _player == null;
            _player = playerFactory.Create(connection, context.rpcsProcessor, serverContext);
            if (isFirst)
                Subscribe(connection);
            context.analyticsRpcSenderInitializer.SetPlayerConnection(connection);
        }
        catch (Exception exception)
        {
            // Recorded to end the wait in ConnectProcess, and still thrown to whoever runs the
            // handler.
            _initializationFailure = exception;
            throw;
        }
    }

    /// <summary>
    /// Called only once there is a player, so an earlier failure reaches the caller of Connect and
    /// requests no restart. Unsubscribe must list the same handlers.
    /// </summary>
    private void Subscribe(IRpcConnection connection)
    {
        connection.stateMachine.onStateChanged.Subscribe(OnConnectionStateChanged, EndSession);
        connection.onRpcException.Subscribe(OnConnectionException, EndSession);
        connection.onUnhandledException.Subscribe(OnConnectionException, EndSession);
    }

    private void Unsubscribe(IRpcConnection connection)
    {
        connection.stateMachine.onStateChanged.Unsubscribe(OnConnectionStateChanged);
        connection.onRpcException.Unsubscribe(OnConnectionException);
        connection.onUnhandledException.Unsubscribe(OnConnectionException);
    }

    private void OnConnectionStateChanged(RpcConnectionState newState)
    {
        // Runs only for an end that did not come from Disconnect, which removes this handler
        // before it closes the connection. So _connection is still set here.
        if (newState == RpcConnectionState.Disconnected)
            OnPlayerDisconnected(_disconnectDataToExceptionConverter.Convert(_connection!.disconnectData));
    }

    private void OnConnectionException(Exception exception)
    {
        // A SoftProtocolException leaves the session running; any other exception ends it.
        if (exception is not SoftProtocolException)
            OnPlayerDisconnected(exception);
    }

    private void OnPlayerDisconnected(Exception exception)
    {
        // Comes first because it removes the handlers, so closing the connection does not count as
        // a second end of the session.
        Disconnect(DisconnectCodes.InternalError);
        context.logger.Log(Severity.Error, new LogData("Player disconnected"));
        EndSession(exception);
    }

    private void EndSession(Exception exception)
    {
        context.logger.Log(Severity.Error, new LogData(exception));
        // Stored before the restart is requested, so that the code run by the restart can already
        // find the exception.
        context.lastExceptionRepository.Set(context.timeProvider.GetUtcNow().UtcDateTime, exception);
        context.platformRestart.Request();
    }

    private void Disconnect(DisconnectCodes.Code code)
    {
        // Copied and cleared before anything else is called, so a nested or repeated call finds no
        // connection and returns.
        var (connection, player) = (_connection, _player);
        if (connection == null)
            return;
        (_connection, _player) = (null, null);
        // Handlers exist only if there was a player. They go before the connection is closed, or
        // the Disconnected state would be taken for a lost session.
        if (player != null)
            Unsubscribe(connection);
        connection.Disconnect(code);
        if (player == null)
            return;
        // Analytics let go of the connection before the player is taken down. An attempt that
        // never got a player has returned above.
        context.analyticsRpcSenderInitializer.RemovePlayerConnection();
        playerFactory.Deinitialize(player);
    }
}
