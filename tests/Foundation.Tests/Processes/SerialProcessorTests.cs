using System.Collections;
using QuarnMobile.Processes;

namespace Foundation.Tests.Processes;

public class SerialProcessorTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly List<string> _log = [];
    private readonly SerialProcessor _processor;

    public SerialProcessorTests() => _processor = new SerialProcessor(_driver, null);

    [Fact]
    public void RunsProcessesOneAfterAnotherWithoutAFrameBetween()
    {
        Start("a", 0);
        Start("b", 1);
        Start("c", 0);
        Start("d", 0);
        Assert.Equal(["a", "b"], _log);
        Assert.Equal(2, _processor.queueCount);
        _driver.Update();
        Assert.Equal(["a", "b", "c", "d"], _log);
        Assert.False(_processor.TryGetCurrent(out _));
    }

    [Fact]
    public void AnInterruptedPendingProcessNeverRuns()
    {
        Start("a", 1);
        var pending = Start("b", 0);
        Start("c", 0);
        pending.Interrupt();
        Assert.Equal((ProcessState.Finished, ProcessFinishReason.Interrupted, 1), (pending.state, pending.finishReason, _processor.queueCount));
        _driver.Update();
        Assert.Equal(["a", "c"], _log);
    }

    [Fact]
    public void PausingHoldsBackOnlyTheNextProcess()
    {
        var running = Start("a", 1);
        Start("b", 0);
        _processor.SetQueueDispatchingPaused(true);
        Assert.Throws<Exception>(() => _processor.SetQueueDispatchingPaused(true));
        _driver.Update();
        _driver.Update();
        Assert.Equal(ProcessState.Finished, running.state);
        Assert.Equal(["a"], _log);
        _processor.SetQueueDispatchingPaused(false);
        _driver.Update();
        Assert.Equal(["a", "b"], _log);
    }

    [Fact]
    public void AThrowingExceptionCallbackDoesNotBlockTheQueue()
    {
        Assert.Throws<InvalidOperationException>(() => _processor.StartProcess(() => throw new InvalidOperationException()));
        Assert.Throws<InvalidOperationException>(() => _processor.StartProcess(Fail, _ => throw new InvalidOperationException()));
        Start("next", 0);
        Assert.Equal(["next"], _log);

        static IEnumerator Fail()
        {
            yield return new object();
        }
    }

    [Fact]
    public void DestroyEndsTheRunningAndThePendingProcesses()
    {
        var running = Start("a", 5);
        var pending = Start("b", 0);
        _processor.SetQueueDispatchingPaused(true);
        _processor.Destroy();
        _driver.Update();
        Assert.Equal(["a"], _log);
        Assert.All([running, pending], process => Assert.Equal(ProcessFinishReason.Interrupted, process.finishReason));
        Assert.Equal(0, _driver.activeEnumeratorsCount);
        Assert.Throws<Exception>(_processor.Destroy);
    }

    private IProcessHandler Start(string name, int frames)
    {
        return _processor.StartProcess(Run);

        IEnumerator Run()
        {
            _log.Add(name);
            for (var i = 0; i < frames; i++)
                yield return null;
        }
    }
}
