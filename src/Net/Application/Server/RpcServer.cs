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

    public void Deinitialize() => _context.clock.onTick.Unsubscribe(TakeClients);

    private void TakeClients()
    {
        while (_listener.hasNewlyConnectedClients)
        {
            var client = _listener.PopClient();
            if (client.stateMachine.state == ClientState.Connected)
                new RpcConnection(client, _context, _connectionHandler, _requestHandler).onRpcException.Subscribe(exception => onRpcException?.Invoke(exception));
        }
    }
}
