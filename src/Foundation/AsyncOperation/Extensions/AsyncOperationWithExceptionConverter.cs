/*
 * Wraps operations so that only their exception looks different; state and result are read from
 * the source at each access.
 */
namespace QuarnMobile.AsyncOperation.Extensions;

public sealed class AsyncOperationWithExceptionConverter(IAsyncOperation operation, Func<Exception?, Exception?> exceptionConverter)
    : IAsyncOperation
{
    public bool isFinished => operation.isFinished;
    public bool isFailed => operation.isFailed;
    /// <summary>
    /// Runs at every read and passes on null when there is no exception, so the converter must
    /// accept null.
    /// </summary>
    public Exception? exception => exceptionConverter(operation.exception);
}

public sealed class AsyncOperationWithExceptionConverter<T>(IAsyncOperation<T> operation, Func<Exception?, Exception?> exceptionConverter)
    : IAsyncOperation<T>
{
    public T result => operation.result;
    public bool isFinished => operation.isFinished;
    public bool isFailed => operation.isFailed;
    public Exception? exception => exceptionConverter(operation.exception);
}
