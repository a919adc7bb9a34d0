/*
 * Runs an incoming procedure by its hash: with a value to answer, with only an end to wait for, or
 * at once with nothing to wait for.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

public interface IRpcHandler : IEndpoint
{
    IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args);
    IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args);
    void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args);
}
