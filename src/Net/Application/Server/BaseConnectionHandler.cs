/*
 * Starts the connect procedure with the given hash on the processor and returns an operation to
 * wait on. The connection goes before the client's arguments, as acceptor methods expect: [5]
 * becomes [connection, 5].
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Application.Server;

/// <summary>Serves a connection protocol: <c>class Handler : BaseConnectionHandler&lt;IConnection&gt;, IConnection.IAcceptor</c>.</summary>
public abstract class BaseConnectionHandler<TProtocol>(IProcessor processor) : BaseEndpoint<TProtocol>, IConnectionHandler
    where TProtocol : IRpcConnectionProtocol
{
    public IAsyncOperation Connect(IRpcConnection connection, uint connectMethodHash, object?[] args) =>
        processor.StartAsyncOperation(() => ExecuteVoid(connectMethodHash, [connection, .. args]));
}
