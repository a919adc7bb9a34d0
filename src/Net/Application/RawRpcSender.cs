using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

internal sealed class RawRpcSender(CallHandlers callHandlers, RpcPacker rpcPacker, IClient client, IMonitor? monitor) : IRawRpcSender
{
    private readonly CallHandlers _callHandlers = callHandlers;
    private readonly RpcPacker _rpcPacker = rpcPacker;
    private readonly IClient _client = client;
    private readonly IMonitor? _monitor = monitor;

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
        _client.SendUnreliably(_rpcPacker.PackMethod(new ProcedureCall(null, methodNameHash, false, args)));

    public IAsyncOperation SendBatch((uint methodNameHash, object?[] args)[] rpcs)
    {
        if (rpcs is [var only])
            return Rpc(only.methodNameHash, only.args);
        _client.Send(RpcPacker.Pack(MessageType.BeginBatch));
        var batch = new BatchOperation([.. rpcs.Select(rpc => Rpc(rpc.methodNameHash, rpc.args))]);
        _client.Send(RpcPacker.Pack(MessageType.EndBatch));
        return batch;
    }

    public IAsyncOperation SuccessResult(int callId, object? result)
    {
        var operation = SendResult(callId, new InternalRpcResult { result = result });
        _monitor?.Add(MonitorValueType.ResultsCount, 1);
        return operation;
    }

    public IAsyncOperation ErrorResult(int callId, BaseProtocolException exception)
    {
        var operation = SendResult(callId, new InternalRpcResult { exception = exception });
        _monitor?.Add(MonitorValueType.RemoteErrorsCount, 1);
        return operation;
    }

    public void ResultAck(int callId) => _client.Send(_rpcPacker.PackResultAck(callId));

    // Both pack before they note what to wait for: a value that can't be written leaves nothing behind.
    private void Send(BaseCallHandler handler, IAsyncOperation operation, bool withResult)
    {
        var callId = _callHandlers.CreateCallId();
        var message = _rpcPacker.PackMethod(new ProcedureCall(callId, handler.methodHash, withResult, handler.args));
        _callHandlers.Add(callId, handler);
        _client.Send(message);
        onRpcProcessingStarted?.Invoke(operation, handler.methodHash);
    }

    private IAsyncOperation SendResult(int callId, InternalRpcResult result)
    {
        var message = _rpcPacker.PackResult(callId, result);
        var operation = _callHandlers.AddResult(callId);
        _client.Send(message);
        return operation;
    }
}
