using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Sends calls by their methods' hashes, and the answers to incoming ones.</summary>
public interface IRawRpcSender
{
    IAsyncOperation Rpc(uint methodNameHash, object?[] args);
    IAsyncOperation<T> Rpc<T>(uint methodNameHash, object?[] args);
    void UnreliableRpc(uint methodNameHash, object?[] args);

    /// <summary>The operation finishes when the other side says that the result has arrived.</summary>
    IAsyncOperation SuccessResult(int callId, object? result);

    /// <inheritdoc cref="SuccessResult"/>
    IAsyncOperation ErrorResult(int callId, BaseProtocolException exception);
}
