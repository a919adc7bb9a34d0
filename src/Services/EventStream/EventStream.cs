/*
 * Takes in events by source and sends them on in batches through an ISender<T>. AddEvent puts an
 * event into the Input<T>; one dispatch process, kept going by RestartingProcess, moves events
 * from there into a pool of Output<T>, starts a send for the batches that are due and waits for
 * them all. An output is emptied only after its send reported success, so a failed batch stays
 * where it is and goes again. ThroughputMonitor is told what came in, went out or was lost.
 * GetProcessingEvents gives what the next stream's constructor takes as stored events.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace QuarnMobile.EventStream;

public interface ISender<T>
{
    /// <summary>Sets the result once: whether the batch was delivered. The list is reused afterwards.</summary>
    IEnumerator Send(AsyncResult<bool> result, IReadOnlyList<T> events);
}

public interface ILogger
{
    void Log(string message);
    void Log(string message, Exception exception);
}

/// <param name="outputsMaxCount">How many batches may be under way together.</param>
public sealed record ThroughputOptions(
    int inputEventsMaxCountPerSource,
    IReadOnlyDictionary<string, int>? inputEventsMaxCountPerCustomSources,
    int outputsMaxCount,
    TimeSpan emptyOutputCooldown,
    TimeSpan outputErrorCooldown,
    ThroughputOptions.FlushOptions flushOptions)
{
    /// <param name="outputEventsMaxCount">A batch of this size goes at once.</param>
    /// <param name="maxInterval">A smaller one goes this long after the last delivery.</param>
    public sealed record FlushOptions(int outputEventsMaxCount, TimeSpan maxInterval);
}

/// <summary>Gathers events into batches, and keeps each batch until it has been delivered.</summary>
public sealed class EventStream<T> : IThroughputStatisticsProvider, IDisposable
{
    private readonly ITimer _platformTimer;
    private readonly IProcessor _parallelProcessor;
    private readonly ISender<T> _sender;
    private readonly ThroughputOptions _throughputOptions;
    private readonly Input<T> _input;
    /// <summary>
    /// Has at least one output. The dispatch process sorts it in place, so an index means no fixed
    /// batch from one round to the next.
    /// </summary>
    private readonly Output<T>[] _outputsPool;
    private readonly ThroughputMonitor _throughputMonitor;
    /// <summary>
    /// The sends of the latest round, in a field so that Dispose can reach them.
    /// </summary>
    private readonly List<SendProcessInfo> _sendProcessesInfos = [];
    private readonly RestartingProcess _dispatchProcess;
    private TimeSpan _flushMaxInterval;

    /// <param name="storedEvents">What <see cref="GetProcessingEvents"/> gave at the end of the last stream.</param>
    public EventStream(
        ITimer platformTimer, IProcessor parallelProcessor, ISender<T> sender, ILogger logger, Dictionary<string, List<T>>? storedEvents,
        ThroughputOptions throughputOptions, TimeSpan throughputMonitorRefreshCooldown, TimeSpan throughputMonitorStatisticsTimeWindow)
    {
        (_platformTimer, _parallelProcessor, _sender, _throughputOptions) = (platformTimer, parallelProcessor, sender, throughputOptions);
        (var batchSize, _flushMaxInterval) = throughputOptions.flushOptions;
        _input = new Input<T>(throughputOptions.inputEventsMaxCountPerSource, throughputOptions.inputEventsMaxCountPerCustomSources);
        foreach (var (sourceName, events) in storedEvents ?? [])
            events.ForEach(eventData => _input.Add(sourceName, eventData));
        // Even a maximum of 0 gives one output, because the dispatch process reads the first
        // without a check.
        _outputsPool = [.. Enumerable.Range(0, int.Max(1, throughputOptions.outputsMaxCount)).Select(_ => new Output<T>(batchSize))];
        _throughputMonitor = new ThroughputMonitor(
            platformTimer, parallelProcessor, logger, throughputMonitorRefreshCooldown, throughputMonitorStatisticsTimeWindow);
        // Stored events come in without AddEvent, so they are counted here; otherwise their
        // delivery could bring inQueue below zero.
        _throughputMonitor.CountInput(_input.count);
        _dispatchProcess = new RestartingProcess(
            platformTimer, parallelProcessor, DispatchProcess, exception => logger.Log("DispatchProcess exception", exception));
        _dispatchProcess.Start();
    }

    public ThroughputStatistics throughputStatistics => _throughputMonitor.statistics;

    /// <summary>An event whose source has no room left is lost.</summary>
    public void AddEvent(string sourceName, T eventData)
    {
        if (_input.Add(sourceName, eventData))
            _throughputMonitor.CountInput(1);
        else
            _throughputMonitor.CountLost(1);
    }

    /// <summary>All events that are not known to be delivered, by source.</summary>
    public Dictionary<string, List<T>> GetProcessingEvents() => _outputsPool.Prepend<EventsBySource<T>>(_input)
        .SelectMany(queue => queue.rawDict)
        .Where(source => source.Value.Count > 0)
        .GroupBy(source => source.Key, source => source.Value)
        .ToDictionary(lists => lists.Key, lists => lists.SelectMany(events => events).ToList());

    /// <summary>Holds from the next delivery on.</summary>
    public void SetFlushMaxInterval(TimeSpan interval) => _flushMaxInterval = interval;

    /// <summary>
    /// The dispatch process is stopped first, so that it begins no new round while the sends are
    /// being stopped. The outputs keep their events, so GetProcessingEvents still gives a batch
    /// that was cut off.
    /// </summary>
    public void Dispose()
    {
        _dispatchProcess.Interrupt();
        _sendProcessesInfos.ForEach(info => info.process.Interrupt());
        _throughputMonitor.Dispose();
    }

    private IEnumerator DispatchProcess()
    {
        // Runs from the start too, so a first batch that is not full waits a whole interval.
        var flushDelay = _platformTimer.CreateDelay(_flushMaxInterval);
        while (true)
        {
            // Fullest first, so a batch left from an earlier round is topped up before an empty
            // one gets anything. With batches of 10 and 25 events waiting, three empty outputs
            // come to 10, 10 and 5.
            Array.Sort(_outputsPool, (a, b) => b.count.CompareTo(a.count));
            foreach (var output in _outputsPool)
                output.PopFrom(_input);
            var first = _outputsPool[0];
            if (first.count == 0 || (!first.isFull && !flushDelay.finished))
            {
                yield return _platformTimer.CreateDelay(_throughputOptions.emptyOutputCooldown);
                continue;
            }

            _sendProcessesInfos.Clear();
            // The first goes even when it is not full, for its interval is over; the others must
            // be full. Of 10, 10 and 5, two go and the 5 stay for a later round.
            _sendProcessesInfos.AddRange(_outputsPool.TakeWhile(output => output == first || output.isFull).Select(StartSending));
            while (_sendProcessesInfos.Exists(info => info.process.state != ProcessState.Finished))
                yield return null;

            foreach (var delivered in _sendProcessesInfos.Where(info => info.sendResult.Get()))
            {
                _throughputMonitor.CountOutput(delivered.output.count);
                delivered.output.Clear();
            }
            // After a failure flushDelay stays as it was, so a small batch whose interval is over
            // waits for the error cooldown alone, and takes along new events that fit.
            if (_sendProcessesInfos.TrueForAll(info => info.sendResult.Get()))
                flushDelay = _platformTimer.CreateDelay(_flushMaxInterval);
            else
                yield return _platformTimer.CreateDelay(_throughputOptions.outputErrorCooldown);
        }
    }

    private SendProcessInfo StartSending(Output<T> output)
    {
        var result = new AsyncResult<bool>();
        // A send that throws counts as not delivered, so its batch is kept like any other that
        // failed.
        return new SendProcessInfo(_parallelProcessor.StartProcess(Send, _ => result.Set(false)), output, result);

        IEnumerator Send()
        {
            yield return _sender.Send(result, output.GetEventsList());
        }
    }

    private sealed record SendProcessInfo(IProcessHandler process, Output<T> output, AsyncResult<bool> sendResult);
}
