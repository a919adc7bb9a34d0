/*
 * Serves the two ways a client can begin: opening a connection or asking a single question. Both
 * base classes run the procedure of the given hash on the processor and return an operation to
 * wait on. A connect procedure gets the new connection as its first argument, while a request
 * always ends with a value, even when its procedure has none.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Application.Protocol.Request;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Application.Server;

/// <summary>Lets clients in. It gives the new connection its handlers before it answers.</summary>
public interface IConnectionHandler : IEndpoint
{
    IAsyncOperation Connect(IRpcConnection connection, uint connectMethodHash, object?[] args);
}

/// <summary>Serves a connection protocol: <c>class Handler : BaseConnectionHandler&lt;IConnection&gt;, IConnection.IAcceptor</c>.</summary>
public abstract class BaseConnectionHandler<TProtocol>(IProcessor processor) : BaseEndpoint<TProtocol>, IConnectionHandler
    where TProtocol : IRpcConnectionProtocol
{
    public IAsyncOperation Connect(IRpcConnection connection, uint connectMethodHash, object?[] args) =>
        processor.StartAsyncOperation(() => ExecuteVoid(connectMethodHash, [connection, .. args]));
}

public interface IRequestHandler : IEndpoint
{
    IAsyncOperation<object?> Execute(uint methodHash, object?[] args);
}

/// <summary>Serves a request protocol: <c>class Handler : BaseRequestHandler&lt;IRequest&gt;, IRequest.IExecutor</c>.</summary>
public abstract class BaseRequestHandler<TProtocol>(IProcessor processor) : BaseEndpoint<TProtocol>, IRequestHandler
    where TProtocol : IRpcRequestProtocol
{
    public IAsyncOperation<object?> Execute(uint methodHash, object?[] args) =>
        processor.StartAsyncOperation<object?>(result => Execute(methodHash, args, result));

    private IEnumerator Execute(uint methodHash, object?[] args, AsyncResult<object?> result)
    {
        var method = GetMethod(methodHash);
        // An IEnumerator without an RpcResult has nowhere to leave a value, so it counts as void.
        // A plain return value or an RpcResult takes the other branch.
        if (method.isVoid || (method.isProcess && !method.hasResultSlot))
        {
            // Waits for the procedure to end, so the true below isn't given early.
            yield return ExecuteVoid(methodHash, args);
            result.Set(true);
        }
        else
        {
            // The procedure's value goes straight into the result that this operation was started
            // with.
            yield return ExecuteWithResult(methodHash, args, result);
        }
    }
}
