/*
 * Exercises asynchronous operations, both completed by hand and run from iterator procedures on a
 * ParallelProcessor. Procedures take their first step when started and continue on _driver.Update,
 * so the tests control time by choosing when to update. Waiting helpers turn an operation into a
 * process, and converters wrap one operation as another.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace Foundation.Tests.AsyncOperation;

using AsyncOperation = QuarnMobile.AsyncOperation.AsyncOperation;

public class AsyncOperationTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly ParallelProcessor _processor;

    public AsyncOperationTests() => _processor = new ParallelProcessor(_driver, null);

    /// <summary>
    /// The result can be read early and is then the type's default. Whichever completion comes
    /// first wins: the later SetResult throws and leaves the failure in place.
    /// </summary>
    [Fact]
    public void CompletesOnce()
    {
        var operation = new AsyncOperation<int>();
        Assert.Equal((false, 0), (operation.isFinished, operation.result));
        var failure = new Exception();
        operation.SetException(failure);
        Assert.Equal("Async operation has already been finished", Assert.Throws<Exception>(() => operation.SetResult(5)).Message);
        Assert.Equal((true, true, 0), (operation.isFinished, operation.isFailed, operation.result));
        Assert.Same(failure, operation.exception);
    }

    [Fact]
    public void AProcedureRunsAsAnOperation()
    {
        var waiting = new AsyncOperation();
        var operation = _processor.StartAsyncOperation<int>(Run);
        Assert.False(operation.isFinished);
        waiting.SetFinished();
        // One update is enough for the procedure to see that waiting has finished, set 7 and
        // complete.
        _driver.Update();
        Assert.Equal((true, false, 7), (operation.isFinished, operation.isFailed, operation.result));

        // This procedure ends without calling result.Set, so the operation fails as soon as it is
        // started.
        var unset = _processor.StartAsyncOperation<int>(_ => Enumerable.Empty<object>().GetEnumerator());
        Assert.Equal("Attempt to get unset value", unset.exception?.Message);

        IEnumerator Run(AsyncResult<int> result)
        {
            yield return waiting.WaitFinishedProcess();
            result.Set(7);
        }
    }

    [Fact]
    public void WaitsForAllOperations()
    {
        var operations = new List<AsyncOperation> { new(), new() };
        var all = _processor.StartProcess(operations.WaitAllFinishedProcesses);
        operations[0].SetFinished();
        _driver.Update();
        Assert.Equal(ProcessState.Started, all.state);
        // A failed operation counts as finished, so the combined wait ends normally and does not
        // take over the exception.
        operations[1].SetException(new Exception());
        _driver.Update();
        Assert.Equal(ProcessState.Finished, all.state);
    }

    [Fact]
    public void ARethrownFailureKeepsItsFirstTrace()
    {
        var operation = _processor.StartAsyncOperation(Fail);
        _driver.Update();
        // The trace is copied as a string because the rethrow below extends the trace of the same
        // exception object. A plain throw of that object would restart its trace and break the
        // StartsWith check.
        var firstTrace = operation.exception!.StackTrace!;
        Assert.Contains(nameof(Fail), firstTrace);

        var waiting = _processor.StartProcess(operation.AwaitWithExceptionRethrow);
        Assert.Same(operation.exception, waiting.exception);
        Assert.StartsWith(firstTrace, waiting.exception!.StackTrace);

        var converted = _processor.StartProcess(() => operation.AwaitWithExceptionRethrow(e => new InvalidOperationException("converted", e)));
        Assert.Equal("converted", converted.exception?.Message);

        static IEnumerator Fail()
        {
            // Yielding first makes the exception arise during Update and not inside
            // StartAsyncOperation.
            yield return null;
            throw new Exception();
        }
    }

    /// <summary>
    /// Converters compute from the source operation when read: text gives "0" before completion and
    /// "3" after it. The exception converter is also called when there is no exception, so it must
    /// accept null.
    /// </summary>
    [Fact]
    public void ConvertersReadThrough()
    {
        var operation = new AsyncOperation<int>();
        var text = operation.WithResultConverter(number => $"{number}");
        Assert.Equal((false, "0"), (text.isFinished, text.result));
        var marked = operation.WithExceptionConverter(e => new Exception(e == null ? "none" : "some"));
        Assert.Equal("none", marked.exception?.Message);
        operation.SetResult(3);
        Assert.Equal((true, "3", 3), (text.isFinished, text.result, marked.result));
    }
}
