namespace QuarnMobile.AsyncOperation.Extensions;

public sealed class AsyncOperationWithResultConverter<TSource, TResult>(IAsyncOperation<TSource> operation, Func<TSource, TResult> resultConverter)
    : IAsyncOperation<TResult>
{
    private readonly IAsyncOperation<TSource> _operation = operation;
    private readonly Func<TSource, TResult> _resultConverter = resultConverter;

    public TResult result => _resultConverter(_operation.result);
    public bool isFinished => _operation.isFinished;
    public bool isFailed => _operation.isFailed;
    public Exception? exception => _operation.exception;
}
