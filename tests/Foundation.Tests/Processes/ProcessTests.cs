using System.Collections;
using QuarnMobile.Processes;

namespace Foundation.Tests.Processes;

public class ProcessTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly List<string> _log = [];
    private readonly ParallelProcessor _processor;

    public ProcessTests() => _processor = new ParallelProcessor(_driver, null);

    [Fact]
    public void TakesItsFirstStepAtOnceAndEndsInTheFrameOfItsLastStep()
    {
        var process = _processor.StartProcess(() => Frames(3));
        Assert.Equal(ProcessState.Started, process.state);
        _driver.Update();
        _driver.Update();
        Assert.Equal((ProcessState.Started, 1), (process.state, _driver.activeEnumeratorsCount));
        _driver.Update();
        Assert.Equal((ProcessState.Finished, ProcessFinishReason.Succeeded, 0), (process.state, process.finishReason, _driver.activeEnumeratorsCount));
    }

    [Fact]
    public void NestedProceduresCostNoFrameOfTheirOwn()
    {
        _processor.StartProcess(Parent);
        Assert.Equal(["parent", "child"], _log);
        _driver.Update();
        Assert.Equal(["parent", "child", "child ends", "parent resumes"], _log);

        IEnumerator Parent()
        {
            _log.Add("parent");
            yield return Child();
            _log.Add("parent resumes");
            yield return null;
        }

        IEnumerator Child()
        {
            _log.Add("child");
            yield return null;
            _log.Add("child ends");
        }
    }

    [Fact]
    public void AnExceptionEndsTheWholeProcessAndNamesItsProcedures()
    {
        Exception? caught = null;
        var process = _processor.StartProcess(() => WithCleanup(Fail()), e => caught = e);

        Assert.Equal((ProcessState.Finished, ProcessFinishReason.Exception), (process.state, process.finishReason));
        Assert.Same(process.exception, caught);
        Assert.Equal(["cleanup"], _log);
        var names = caught!.StackTrace!.Split('\n').SkipWhile(line => !line.StartsWith("Foundation.Tests")).ToArray();
        Assert.Contains(nameof(Fail), names[0]);
        Assert.Contains(nameof(WithCleanup), names[1]);
        Assert.Contains(nameof(AnExceptionEndsTheWholeProcessAndNamesItsProcedures), string.Concat(names[2..]));
    }

    [Fact]
    public void RefusesToWaitForAnythingButAProcedure()
    {
        var sequence = _processor.StartProcess(() => Yielding(new[] { 1 }));
        Assert.Contains("IEnumerable", sequence.exception!.Message);
        var number = _processor.StartProcess(() => Yielding(5));
        Assert.Equal("Unhandled return type in Enumerator", number.exception!.Message);
        Assert.Equal("Int32", number.exception.Data["ReturnType"]);
    }

    [Fact]
    public void AnInterruptFromInsideWaitsForTheStepToReturn()
    {
        IProcessHandler? process = null;
        process = _processor.StartProcess(() => WithCleanup(InterruptItself()));
        _driver.Update();
        Assert.Equal(["step completes", "cleanup"], _log);
        Assert.Equal(ProcessFinishReason.Interrupted, process.finishReason);

        IEnumerator InterruptItself()
        {
            yield return null;
            process!.Interrupt();
            Assert.Equal(ProcessState.Started, process.state);
            _log.Add("step completes");
            yield return null;
            _log.Add("never");
        }
    }

    [Fact]
    public void AFailingCleanupStillFinishesTheProcess()
    {
        Exception? caught = null;
        IProcessHandler? process = null;
        process = _processor.StartProcess(FailingCleanup, e => caught = e);
        process.Interrupt();
        Assert.Equal(ProcessState.Finished, process.state);
        Assert.Equal("cleanup failed", caught?.Message);

        IEnumerator FailingCleanup()
        {
            try
            {
                yield return WithCleanup(Frames(9));
            }
            finally
            {
                process!.Interrupt();
                throw new Exception("cleanup failed");
            }
        }
    }

    [Fact]
    public void AProcedureExecutedDuringAnUpdateIsSteppedAgainOnlyInTheNext()
    {
        var steps = 0;
        _driver.Execute(Starter());
        _driver.Update();
        Assert.Equal(1, steps);
        _driver.Update();
        Assert.Equal(2, steps);

        IEnumerator Starter()
        {
            yield return null;
            _driver.Execute(Count());
            yield return null;
        }

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Fact]
    public void ADriverRefusesToUpdateItself()
    {
        var process = _processor.StartProcess(UpdateDriver);
        _driver.Update();
        Assert.Equal("Recursive processor driver update", process.exception?.Message);
        _driver.Update();

        IEnumerator UpdateDriver()
        {
            yield return null;
            _driver.Update();
        }
    }

    [Fact]
    public void DestroyInterruptsEverythingForGood()
    {
        var process = _processor.StartProcess(() => Frames(5));
        _processor.Destroy();
        Assert.Equal(ProcessFinishReason.Interrupted, process.finishReason);
        foreach (var use in new Action[] { _processor.Destroy, _processor.InterruptAllProcesses, () => _processor.StartProcess(() => Frames(1)) })
            Assert.Equal("Attempt to use destroyed processor", Assert.Throws<Exception>(use).Message);
    }

    [Fact]
    public void ExceptionsGoToTheCallbackThenToTheDefaultHandler()
    {
        var handler = new Handler();
        var processor = new ParallelProcessor(_driver, handler);
        processor.StartProcess(Fail);
        processor.StartProcess(Fail, _ => { });
        processor.StartProcess(Fail, _ => throw new Exception("callback failed"));
        Assert.Equal(["failed", "callback failed"], handler.messages);
    }

    private static IEnumerator Frames(int count)
    {
        for (var i = 0; i < count; i++)
            yield return null;
    }

    private static IEnumerator Yielding(object value)
    {
        yield return value;
    }

    private static IEnumerator Fail()
    {
        yield return Frames(0);
        throw new Exception("failed");
    }

    private IEnumerator WithCleanup(IEnumerator nested)
    {
        try
        {
            yield return nested;
        }
        finally
        {
            _log.Add("cleanup");
        }
    }

    private sealed class Handler : IDefaultExceptionHandler
    {
        public readonly List<string> messages = [];

        public void OnException(Exception exception) => messages.Add(exception.Message);
    }
}
