/*
 * Connects operations with coroutines. StartAsyncOperation runs a procedure on a processor and
 * ends the operation through AssignResultOf, or through SetException when the process fails. The
 * waiting methods poll isFinished at each step, and the converter methods wrap an operation to
 * change what it shows. Plain waiting does not report a failure; AwaitWithExceptionRethrow does.
 */
using System.Collections;
using QuarnMobile.Exceptions;
using QuarnMobile.Processes;

namespace QuarnMobile.AsyncOperation.Extensions;

public static class Extensions
{
    public static IEnumerator WaitFinishedProcess(this IAsyncOperation asyncOperation)
    {
        while (!asyncOperation.isFinished)
            yield return null;
    }

    public static IEnumerator WaitAllFinishedProcesses(this IEnumerable<IAsyncOperation> asyncOperations)
    {
        // Copied once, because a lazy sequence would otherwise be enumerated at each step and
        // could create its operations anew.
        var operations = asyncOperations.ToArray();
        while (!operations.All(operation => operation.isFinished))
            yield return null;
    }

    /// <summary>Runs a procedure as an operation, which stays pending for ever when its process is interrupted.</summary>
    public static IAsyncOperation StartAsyncOperation(this IProcessor processor, Func<IEnumerator> func)
    {
        var operation = new AsyncOperation();
        // When func throws, SetFinished is never reached, so SetException is the only ending.
        processor.StartProcess(() => operation.AssignResultOf(func), operation.SetException);
        return operation;
    }

    /// <inheritdoc cref="StartAsyncOperation"/>
    public static IAsyncOperation<T> StartAsyncOperation<T>(this IProcessor processor, Func<AsyncResult<T>, IEnumerator> func)
    {
        var operation = new AsyncOperation<T>();
        processor.StartProcess(() => operation.AssignResultOf(func), operation.SetException);
        return operation;
    }

    public static IEnumerator AssignResultOf(this AsyncOperation operation, Func<IEnumerator> func)
    {
        yield return func();
        operation.SetFinished();
    }

    public static IEnumerator AssignResultOf<T>(this AsyncOperation<T> operation, Func<AsyncResult<T>, IEnumerator> func)
    {
        var result = new AsyncResult<T>();
        yield return func(result);
        // Get throws if func ended without setting a value. Under StartAsyncOperation this fails
        // the operation instead of finishing it with a default.
        operation.SetResult(result.Get());
    }

    public static IEnumerator AwaitWithExceptionRethrow(this IAsyncOperation asyncOperation) =>
        asyncOperation.AwaitWithExceptionRethrow(exception => exception);

    public static IEnumerator AwaitWithExceptionRethrow(this IAsyncOperation asyncOperation, Func<Exception, Exception> exceptionConverter)
    {
        yield return asyncOperation.WaitFinishedProcess();
        // The converter is called only on failure, and what it returns is what gets thrown, so it
        // must not return null.
        if (asyncOperation.isFailed)
            exceptionConverter(asyncOperation.exception!).Rethrow();
    }

    public static IAsyncOperation WithExceptionConverter(this IAsyncOperation operation, Func<Exception?, Exception?> exceptionConverter) =>
        new AsyncOperationWithExceptionConverter(operation, exceptionConverter);

    public static IAsyncOperation<T> WithExceptionConverter<T>(this IAsyncOperation<T> operation, Func<Exception?, Exception?> exceptionConverter) =>
        new AsyncOperationWithExceptionConverter<T>(operation, exceptionConverter);

    public static IAsyncOperation<TResult> WithResultConverter<TSource, TResult>(this IAsyncOperation<TSource> operation, Func<TSource, TResult> resultConverter) =>
        new AsyncOperationWithResultConverter<TSource, TResult>(operation, resultConverter);
}
