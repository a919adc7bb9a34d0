/*
 * Supplies derived tests with a clock, a temporary disk, an engine and a processor, and moves them
 * all by hand. Wait is what makes time pass; without it delayed work stands still. StartAnew
 * replaces the engine, timer and processor but keeps the clock, the disk and the noted lists.
 */
using Client.Services.Analytics;
using Orvex;
using QuarnMobile.Analytics;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Processes;

namespace Services.Tests;

/// <summary>What an outside service runs on. It notes what is logged and what is reported.</summary>
public abstract class ServiceTest : IDisposable, ILogger, ISender
{
    /// <summary>
    /// A power of two, so frames add up without rounding errors.
    /// </summary>
    private const float FrameTime = 1 / 16f;

    private ProcessorDriver _driver = null!;

    protected ServiceTest() => StartAnew();

    protected TestClock clock { get; } = new();
    protected TemporaryStorage disk { get; } = new();
    protected List<string> logged { get; } = [];
    protected List<IEvent> reported { get; } = [];
    protected Engine engine { get; private set; } = null!;
    protected Timer timer { get; private set; } = null!;
    protected ParallelProcessor processor { get; private set; } = null!;

    public void Dispose()
    {
        disk.Dispose();
        GC.SuppressFinalize(this);
    }

    void ILogger.Log(Severity severity, LogData logData) => logged.Add(LogFormatter.FormatLogData(logData, needTime: false));

    void ISender.SendEvent(IEvent @event) => reported.Add(@event);

    void ISender.SetFlushMaxInterval(TimeSpan interval) => throw new NotSupportedException();

    /// <summary>As after a kill: only the disk is left.</summary>
    protected void StartAnew()
    {
        engine = new Engine(clock);
        // Lines up to plain errors are allowed; an exception in the log fails the test with its
        // text.
        engine.log.onLine += line => Assert.True(line.kind < LogKind.Exception, line.text);
        timer = new Timer(engine.frame);
        _driver = new ProcessorDriver();
        processor = new ParallelProcessor(_driver, null);
    }

    protected void Wait(double seconds)
    {
        // Rounds up to whole frames: 0.1 seconds is 1.6 frames, so two run and 0.125 seconds pass.
        for (var frames = Math.Ceiling(seconds / FrameTime); frames > 0; frames--)
        {
            // The clock goes first, so that code run by the engine and the driver in this frame
            // sees the new time.
            clock.Advance(TimeSpan.FromSeconds(FrameTime));
            engine.Step(FrameTime);
            _driver.Update();
        }
    }
}
