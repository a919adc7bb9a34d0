/*
 * Opens the connection to a match server and builds the Match from the first data that the server
 * pushes. Connect starts ConnectProcess, which waits for the connection and then for _result;
 * OnInitialize fills _result when the server calls Initialize. MatchesConnectorHandler allows one
 * Connector at a time, which must be released before another can be created.
 */
using System.Collections;
using Client.Misc;
using Client.Player;
using Client.PvpClubMatch;
using Common.Matches;
using Common.Matchmaking.Protocols.ClientInitializer;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;
using ServerAddress = QuarnMobile.Network.Transport.ServerAddress;

namespace Client.Servers.PvpClubMatchesServer;

using DisconnectCodes = IConnection.DisconnectCodes;

/// <summary>Holds the one connector that the game may have, so that it is closed when the game stops.</summary>
public sealed class MatchesConnectorHandler
{
    private Connector? _connector;

    /// <summary>
    /// The throw comes before the assignment, so a refused call leaves the existing connector in
    /// place.
    /// </summary>
    public Connector CreateConnector(GlobalContext globalContext, Player.Timer.IModel playerTimer)
        => _connector = _connector == null
            ? new Connector(globalContext, playerTimer)
            : throw new InvalidOperationException("Connector already exist");

    public void ReleaseConnector(Connector connector)
    {
        // A connector that was released before fails here too, because _connector is null by then.
        if (connector != _connector)
            throw new InvalidOperationException("Try to release another connector");
        Deinitialize();
    }

    public void Deinitialize()
    {
        _connector?.Deinitialize();
        // Makes room for the next CreateConnector; a repeated Deinitialize does nothing.
        _connector = null;
    }
}

public sealed record ConnectionResult(Match match, ServerContext initialServerContext);

/// <summary>Joins one match on a match server.</summary>
public sealed class Connector(GlobalContext globalContext, Player.Timer.IModel playerTimer)
{
    /// <summary>
    /// Runs from the moment the connection stands, so the time spent connecting is not part of it.
    /// </summary>
    private static readonly TimeSpan _initializationTimeout = TimeSpan.FromSeconds(15);

    /// <summary>
    /// Shared by the initialisation handler and the PlayerContext of the match.
    /// </summary>
    private readonly SerialProcessor _rpcsProcessor = new(globalContext.processorDriver, globalContext.processDefaultExceptionHandler);
    private IRpcConnection? _rpcConnection;
    private ConnectionResult? _result;

    public IAsyncOperation<ConnectionResult> Connect(ServerAddress serverAddress, string sessionToken)
        => globalContext.parallelProcessor.StartAsyncOperation<ConnectionResult>(
            result => ConnectProcess(serverAddress, sessionToken, result));

    /// <summary>Tells the server whether the client leaves because of a failure.</summary>
    public void Deinitialize()
    {
        if (_rpcConnection == null || _rpcConnection.stateMachine.state == RpcConnectionState.Disconnected)
            return;
        // NoError is also the answer for an exception that isn't of the current session.
        _rpcConnection.Disconnect(globalContext.lastExceptionRepository is { hasLastException: true, isCurrentSessionException: true }
            ? DisconnectCodes.InternalError
            : DisconnectCodes.NoError);
    }

    private IEnumerator ConnectProcess(ServerAddress serverAddress, string sessionToken, AsyncResult<ConnectionResult> result)
    {
        var connecting = globalContext.network
            .CreateConnector<IConnection.IInitiator>(serverAddress, [new ClientInitializerRpcHandler(_rpcsProcessor, OnInitialize)])
            .Connect(sessionToken);
        // Stored before the first wait, so that Deinitialize can break off an attempt under way
        // and OnInitialize finds the connection.
        _rpcConnection = connecting.connection;
        _rpcConnection.AddDetail("PublicPlayerId", globalContext.localAccountModel.publicPlayerId);
        // A failed connection throws here, and the wait for the initial data is never begun.
        yield return connecting.AwaitWithExceptionRethrow();
        yield return globalContext.platformTimer.CreateWaitWhileWithTimeout(() => _result == null, _initializationTimeout);
        result.Set(_result ?? throw new InitializationTimeoutException());
    }

    private void OnInitialize(ServerContext? serverContext)
    {
        if (serverContext == null)
            throw new InvalidOperationException("Client initialization failed");
        var context = new PlayerContext(_rpcsProcessor, _rpcConnection!, globalContext.logger);
        // The match is complete before _result is set, so ConnectProcess can't hand out a
        // half-built one.
        _result = new ConnectionResult(new Match(context, serverContext, playerTimer), serverContext);
    }

    private sealed class ClientInitializerRpcHandler(IProcessor processor, Action<ServerContext?> onInitialize)
        : BaseRpcHandler<IClient>(processor), IClient.IReceiver
    {
        public void Initialize(ServerContext initialServerContext) => onInitialize(initialServerContext);
    }
}
