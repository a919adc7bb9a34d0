/*
 * Runs the procedures of a BaseEndpoint for the RPC layer. Reliable calls become operations on the
 * processor, which runs the endpoint's iterators, while unreliable ones are invoked directly and
 * leave nothing to wait for.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Application;

/// <summary>Serves calls on the given processor: <c>class Handler : BaseRpcHandler&lt;IClient&gt;, IClient.IReceiver</c>.</summary>
public abstract class BaseRpcHandler<TProtocol>(IProcessor processor) : BaseEndpoint<TProtocol>, IRpcHandler
{
    public IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args) =>
        processor.StartAsyncOperation<object?>(result => ExecuteWithResult(methodNameHash, args, result));

    public IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args) =>
        processor.StartAsyncOperation(() => ExecuteVoid(methodNameHash, args));

    /// <summary>
    /// Runs to its end before returning, and its exceptions go straight to the caller. Only void
    /// methods fit, since nothing here would run a process or pass on a result.
    /// </summary>
    public void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args)
    {
        var method = GetMethod(methodNameHash);
        if (!method.isVoid)
            throw new Exception("Return type of unreliable rpc must be void");
        method.Invoke(this, args);
    }
}
