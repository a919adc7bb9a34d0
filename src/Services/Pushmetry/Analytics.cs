/*
 * Queues event factories and hands their events to the SDK from a process of the SdkProcessor.
 * Push only stores; the process empties the queue, waits a second and begins again.
 */
using System.Collections;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.Pushmetry.Analytics;

public interface ISender
{
    void Push(IEventFactory eventFactory);
}

/// <summary>Logs the queued events once a second. One failure switches it off for good.</summary>
internal sealed class Analytics(IPushmetrySdk sdk, SdkProcessor processor) : Service("Analytics"), ISender
{
    private readonly Queue<IEventFactory> _eventsQueue = [];
    private bool _ignoringEvents;

    public void Push(IEventFactory eventFactory)
    {
        if (!_ignoringEvents)
            _eventsQueue.Enqueue(eventFactory);
    }

    /// <summary>
    /// A failing factory ends up here just as a failing SDK does: the queue is emptied, later
    /// events are ignored, and the exception is recorded.
    /// </summary>
    protected override void Start() => processor.StartProcess(DispatchProcess, exception =>
    {
        GiveUp();
        processor.OnException(exception);
    });

    protected override void GiveUp()
    {
        _ignoringEvents = true;
        _eventsQueue.Clear();
    }

    private IEnumerator DispatchProcess()
    {
        sdk.EnableAnalyticsCollection();
        while (true)
        {
            while (_eventsQueue.TryDequeue(out var factory))
            {
                // The event is built only now, not at Push, since its names come from the SDK.
                var (name, parameters) = factory.Generate(sdk);
                sdk.LogEvent(name, parameters);
            }
            yield return processor.Wait(TimeSpan.FromSeconds(1));
        }
    }
}
