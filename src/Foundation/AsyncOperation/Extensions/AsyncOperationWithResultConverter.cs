/*
 * Wraps an operation to show its result in another form.
 */
namespace QuarnMobile.AsyncOperation.Extensions;

public sealed class AsyncOperationWithResultConverter<TSource, TResult>(IAsyncOperation<TSource> operation, Func<TSource, TResult> resultConverter)
    : IAsyncOperation<TResult>
{
    /// <summary>
    /// Converts at every read, even before the finish, when the source may still give a default.
    /// </summary>
    public TResult result => resultConverter(operation.result);
    public bool isFinished => operation.isFinished;
    public bool isFailed => operation.isFailed;
    public Exception? exception => operation.exception;
}
