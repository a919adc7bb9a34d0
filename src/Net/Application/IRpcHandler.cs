using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

public interface IRpcHandler : IEndpoint
{
    IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, List<object?> args);
    IAsyncOperation ExecuteVoidMethod(uint methodNameHash, List<object?> args);
    void ExecuteSyncVoidMethod(uint methodNameHash, List<object?> args);
}
