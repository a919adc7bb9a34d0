namespace QuarnMobile.AsyncOperation.Extensions;

public sealed class AsyncOperationWithExceptionConverter(IAsyncOperation operation, Func<Exception?, Exception?> exceptionConverter)
    : IAsyncOperation
{
    private readonly IAsyncOperation _operation = operation;
    private readonly Func<Exception?, Exception?> _exceptionConverter = exceptionConverter;

    public bool isFinished => _operation.isFinished;
    public bool isFailed => _operation.isFailed;
    public Exception? exception => _exceptionConverter(_operation.exception);
}

public sealed class AsyncOperationWithExceptionConverter<T>(IAsyncOperation<T> operation, Func<Exception?, Exception?> exceptionConverter)
    : IAsyncOperation<T>
{
    private readonly IAsyncOperation<T> _operation = operation;
    private readonly Func<Exception?, Exception?> _exceptionConverter = exceptionConverter;

    public T result => _operation.result;
    public bool isFinished => _operation.isFinished;
    public bool isFailed => _operation.isFailed;
    public Exception? exception => _exceptionConverter(_operation.exception);
}
