/*
 * Exercises the life cycle of CancelConditionMonitor: start, pause, resume, cancel and dispose. A
 * test sets the latch by hand and calls _driver.Update to let the monitor look at it, so nothing
 * depends on real time. xUnit builds a new instance of the class for each test, which gives each
 * its own driver, latch and monitor.
 */
using Client.Scenarios.Monitor;
using QuarnMobile.Processes;

namespace Foundation.Tests.Scenarios;

public class CancelConditionMonitorTests
{
    private readonly ProcessorDriver _driver = new();
    private readonly Latch _click = new();
    private readonly CancelConditionMonitor _monitor;

    public CancelConditionMonitorTests() => _monitor = new CancelConditionMonitor(_click, new ParallelProcessor(_driver, null));

    [Fact]
    public void AConditionThatHoldsAlreadyCancelsInsideStart()
    {
        _click.isMatched = true;
        // No Update is needed here: Start itself checks the condition, and the latch reads false
        // afterwards.
        var first = _monitor.Start();
        Assert.True(first.isCancellationRequested);
        Assert.False(_click.isMatched);

        // Once its watch has cancelled, the monitor can be disposed and started again; the first
        // handler's token stays cancelled while the second begins fresh.
        _monitor.Dispose();
        var second = _monitor.Start();
        Assert.True(first.AsToken().IsCancellationRequested());
        Assert.False(second.isCancellationRequested);
        Fails("Cannot start already running cancel condition monitor", () => _monitor.Start());
    }

    [Fact]
    public void AClickWhilePausedCountsAfterResuming()
    {
        var handler = _monitor.Start();
        handler.Pause();
        Fails("Cannot pause already paused cancel condition monitor", handler.Pause);
        _click.isMatched = true;
        // The update during the pause neither cancels nor loses the click, which takes effect at
        // the first update after Resume.
        _driver.Update();
        Assert.False(handler.isCancellationRequested);
        handler.Resume();
        Fails("Cannot resume already playing cancel condition monitor", handler.Resume);
        _driver.Update();
        Assert.True(handler.isCancellationRequested);
    }

    [Fact]
    public void DisposingStopsTheWatchForGood()
    {
        var handler = _monitor.Start();
        // Disposing the handler of a watch still running ends the monitor too, so even a second
        // Dispose throws.
        handler.Dispose();
        _click.isMatched = true;
        _driver.Update();
        Assert.False(handler.isCancellationRequested);
        foreach (var use in new Action[] { _monitor.Dispose, () => _monitor.Start(), _monitor.Pause, _monitor.Resume })
            Fails("Cancel condition monitor has already been disposed", use);
    }

    /// <summary>
    /// Assert.Throws wants exactly Exception, so a more specific type fails even with the right
    /// message.
    /// </summary>
    private static void Fails(string message, Action action) => Assert.Equal(message, Assert.Throws<Exception>(action).Message);
}
