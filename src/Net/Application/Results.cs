using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Where a served procedure that takes several frames leaves its value.</summary>
public sealed class RpcResult<T> : AsyncResult<T>, IRpcResultObjectGetter
{
    object? IRpcResultObjectGetter.Get() => Get();
}

public interface IRpcResultObjectGetter
{
    object? Get();
}

/// <summary>The answer to a call, as it travels.</summary>
public sealed class InternalRpcResult
{
    public object? result;
    public BaseProtocolException? exception;
}

/// <summary>The first byte of every message.</summary>
public enum MessageType : byte
{
    Rpc = 1,
    Result,
    BeginBatch,
    EndBatch,
    UnreliableRpc,
    ResultAck
}
