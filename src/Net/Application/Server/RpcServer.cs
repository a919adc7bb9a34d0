/*
 * Turns newly connected clients into connections, polling the listener on the clock's tick. Each
 * RpcConnection starts with at most two handlers, for the reserved connect and request hashes, and
 * each of them takes one call. A connect call passes the connection to the IConnectionHandler,
 * which can add further handlers to it; the operation that returns tells the client whether its
 * peer is let in. Failed calls of the connections surface through the server's event.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application.Server;

/// <summary>Makes a connection of every client that the listener lets in.</summary>
public sealed class RpcServer
{
    private readonly IListener _listener;
    private readonly ConnectionContext _context;
    private readonly IConnectionHandler? _connectionHandler;
    private readonly IRequestHandler? _requestHandler;

    public RpcServer(IListener listener, ConnectionContext context, IConnectionHandler? connectionHandler = null, IRequestHandler? requestHandler = null)
    {
        _listener = listener;
        _context = context;
        _connectionHandler = connectionHandler;
        _requestHandler = requestHandler;
        context.clock.onTick.Subscribe(TakeClients, context.exceptionLogger.Log);
    }

    /// <summary>Failed calls of every connection, incoming and outgoing.</summary>
    public event Action<Exception>? onRpcException;

    /// <summary>
    /// Stops taking clients; connections already made are left as they are.
    /// </summary>
    public void Deinitialize() => _context.clock.onTick.Unsubscribe(TakeClients);

    private void TakeClients()
    {
        // Empties the whole queue in one tick.
        while (_listener.hasNewlyConnectedClients)
        {
            var client = _listener.PopClient();
            // A client that has left the Connected state while queued is popped and dropped.
            if (client.stateMachine.state == ClientState.Connected)
                new RpcConnection(client, _context, _connectionHandler, _requestHandler).onRpcException.Subscribe(exception => onRpcException?.Invoke(exception));
        }
    }
}

/// <summary>A client's connection as the server sees it. It serves nothing but the first call until that has let the client in.</summary>
internal sealed class RpcConnection : BaseRpcConnection
{
    /// <summary>
    /// Null until a connect call comes; a request doesn't set it.
    /// </summary>
    private IAsyncOperation? _admission;

    public RpcConnection(IClient client, ConnectionContext context, IConnectionHandler? connectionHandler, IRequestHandler? requestHandler)
        : base(client, context)
    {
        // Evaluated anew on each call: false before the connect call, while it runs and after it
        // fails, true only once it has succeeded.
        client.isPeerLetIn = () => _admission is { isFinished: true, isFailed: false };
        if (connectionHandler != null)
            handlers.Add(new FirstCall(NetworkHelpers.ConnectRpcMethodNameHash, (hash, args) => Connect(connectionHandler, hash, args)), false);
        if (requestHandler != null)
            handlers.Add(new FirstCall(NetworkHelpers.RequestRpcMethodNameHash, requestHandler.Execute), false);
    }

    /// <summary>
    /// Stores the operation before wrapping it, so that isPeerLetIn and the answer follow the same
    /// one.
    /// </summary>
    private IAsyncOperation<object?> Connect(IConnectionHandler connectionHandler, uint methodHash, object?[] args) =>
        new AnsweredWithTrue(_admission = connectionHandler.Connect(this, methodHash, args));

    /// <summary>
    /// Gives an operation without a value the form that FirstCall needs: progress and failure pass
    /// through, and the client gets true.
    /// </summary>
    private sealed class AnsweredWithTrue(IAsyncOperation operation) : IAsyncOperation<object?>
    {
        public bool isFinished => operation.isFinished;
        public bool isFailed => operation.isFailed;
        public Exception? exception => operation.exception;
        public object? result => true;
    }

    /// <summary>Takes the call that opens a connection or asks a question. The procedure's own hash is its first argument.</summary>
    private sealed class FirstCall(uint reservedHash, Func<uint, object?[], IAsyncOperation<object?>> execute) : IRpcHandler
    {
        /// <summary>
        /// Each FirstCall has its own flag, so a connect call doesn't use up the request handler.
        /// </summary>
        private bool _isTaken;

        public IEnumerable<uint> methodHashes => [reservedHash];

        public string GetMethodName(uint hash) => NetworkHelpers.SafeGetMethodNameByHash(hash);

        public IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args)
        {
            // Arguments [hash, 5] run the procedure hash with [5]. A call that is empty or doesn't
            // start with a uint is refused without using up the turn.
            if (_isTaken || args is not [uint methodHash, ..])
                throw new MethodForbiddenException(methodNameHash);
            // Set before running, so a second call is refused while the first is under way, and
            // also after it has failed.
            _isTaken = true;
            return execute(methodHash, args[1..]);
        }

        public IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args) => ExecuteMethodWithResult(methodNameHash, args);

        /// <summary>
        /// This form returns no operation, so the caller couldn't learn the outcome.
        /// </summary>
        public void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);
    }
}
