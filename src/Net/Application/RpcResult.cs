using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application;

/// <summary>Where a served procedure that takes several frames leaves its value.</summary>
public sealed class RpcResult<T> : AsyncResult<T>, IRpcResultObjectGetter
{
    object? IRpcResultObjectGetter.Get() => Get();
}
