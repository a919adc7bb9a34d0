/*
 * Completes the operation behind a sent call once its outcome is known, with one class for void
 * calls and a generic one for calls with a result.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Network.Application.Calls;

using AsyncOperation = AsyncOperation.AsyncOperation;

internal sealed class CallHandler(uint methodHash, object?[] args) : BaseCallHandler(methodHash, args)
{
    public readonly AsyncOperation operation = new();

    public override void SetResult(object? result)
    {
        // A void call is answered with true. Anything else, null included, throws and leaves the
        // operation unfinished.
        if (result is not true)
            throw new Exception("Unexpected result in void call");
        operation.SetFinished();
    }

    public override void SetException(Exception exception) => operation.SetException(exception);
}

internal sealed class CallHandler<T>(uint methodHash, object?[] args) : BaseCallHandler(methodHash, args)
{
    public readonly AsyncOperation<T> operation = new();

    /// <summary>
    /// The cast throws on a value of another type, and on null when T is a non-nullable value type.
    /// </summary>
    public override void SetResult(object? result) => operation.SetResult((T)result!);

    public override void SetException(Exception exception) => operation.SetException(exception);
}
