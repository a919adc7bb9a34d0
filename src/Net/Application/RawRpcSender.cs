/*
 * Turns calls, batches and answers into packed messages for one client. A reliable call gets an id
 * and a handler in the shared CallHandlers, and the caller waits on that handler's operation. An
 * answer is registered there too, under the id of the call it answers. Unreliable calls and acks
 * leave no record, so nothing can wait for them.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

internal sealed class RawRpcSender(CallHandlers callHandlers, RpcPacker rpcPacker, IClient client, IMonitor? monitor) : IRawRpcSender
{
    /// <summary>
    /// Raised once the message has been given to the client, for each call of a batch separately,
    /// and not for unreliable calls.
    /// </summary>
    public event Action<IAsyncOperation, uint>? onRpcProcessingStarted;

    public IAsyncOperation Rpc(uint methodNameHash, object?[] args)
    {
        var handler = new CallHandler(methodNameHash, args);
        Send(handler, handler.operation, withResult: false);
        return handler.operation;
    }

    public IAsyncOperation<T> Rpc<T>(uint methodNameHash, object?[] args)
    {
        var handler = new CallHandler<T>(methodNameHash, args);
        Send(handler, handler.operation, withResult: true);
        return handler.operation;
    }

    public void UnreliableRpc(uint methodNameHash, object?[] args) =>
        client.SendUnreliably(rpcPacker.PackMethod(new ProcedureCall(null, methodNameHash, false, args)));

    public IAsyncOperation SendBatch((uint methodNameHash, object?[] args)[] rpcs)
    {
        // A lone call needs no batch frame, and its own operation is returned, so its exception
        // arrives unwrapped.
        if (rpcs is [var only])
            return Rpc(only.methodNameHash, only.args);
        client.Send(RpcPacker.Pack(MessageType.BeginBatch));
        // Filling the array sends the calls right here, between the two markers; a lazy sequence
        // would send them after EndBatch.
        var batch = new BatchOperation([.. rpcs.Select(rpc => Rpc(rpc.methodNameHash, rpc.args))]);
        client.Send(RpcPacker.Pack(MessageType.EndBatch));
        return batch;
    }

    public IAsyncOperation SuccessResult(int callId, object? result)
    {
        var operation = SendResult(callId, new InternalRpcResult { result = result });
        monitor?.Add(MonitorValueType.ResultsCount, 1);
        return operation;
    }

    public IAsyncOperation ErrorResult(int callId, BaseProtocolException exception)
    {
        var operation = SendResult(callId, new InternalRpcResult { exception = exception });
        monitor?.Add(MonitorValueType.RemoteErrorsCount, 1);
        return operation;
    }

    public void ResultAck(int callId) => client.Send(rpcPacker.PackResultAck(callId));

    // Both pack before they note what to wait for: a value that can't be written leaves nothing behind.
    private void Send(BaseCallHandler handler, IAsyncOperation operation, bool withResult)
    {
        var callId = callHandlers.CreateCallId();
        var message = rpcPacker.PackMethod(new ProcedureCall(callId, handler.methodHash, withResult, handler.args));
        // Registered before sending, so that an answer can't arrive while its id is still unknown.
        callHandlers.Add(callId, handler);
        client.Send(message);
        onRpcProcessingStarted?.Invoke(operation, handler.methodHash);
    }

    private IAsyncOperation SendResult(int callId, InternalRpcResult result)
    {
        var message = rpcPacker.PackResult(callId, result);
        var operation = callHandlers.AddResult(callId);
        client.Send(message);
        return operation;
    }
}
