using System.Collections;
using QuarnMobile.Analytics.Sender;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.EventStream;
using QuarnMobile.Http.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace QuarnMobile.Analytics.SenderDrivers.Http;

/// <summary>Posts events to the collector in batches.</summary>
public sealed class Http : ISenderDriver, IThroughputStatisticsProvider
{
    private const int BatchSize = 500;

    private readonly EventStream<string> _eventStream;
    private readonly Formatter _formatter;
    private readonly Logger _logger;

    /// <param name="storedEvents">What <see cref="GetProcessingEvents"/> gave at the last stop.</param>
    public Http(
        string url, string projectName, IHttpClientDriver httpClient, ITimer platformTimer, IProcessor parallelProcessor,
        int inputEventsMaxCountPerSource, IReadOnlyDictionary<string, int>? inputEventsMaxCountPerCustomSources, int outputsMaxCount,
        Dictionary<string, List<string>>? storedEvents, Monitoring.Log.ILogger systemLogger, TimeSpan initialFlushMaxInterval)
    {
        var options = new ThroughputOptions(
            inputEventsMaxCountPerSource,
            inputEventsMaxCountPerCustomSources,
            outputsMaxCount,
            emptyOutputCooldown: TimeSpan.FromSeconds(1),
            outputErrorCooldown: TimeSpan.FromSeconds(30),
            new ThroughputOptions.FlushOptions(BatchSize, initialFlushMaxInterval));
        _logger = new Logger(systemLogger);
        _formatter = new Formatter(projectName);
        _eventStream = new EventStream<string>(
            platformTimer, parallelProcessor, new Sender(url, httpClient, _logger, _formatter), _logger, storedEvents, options,
            throughputMonitorRefreshCooldown: TimeSpan.FromSeconds(5), throughputMonitorStatisticsTimeWindow: TimeSpan.FromMinutes(1));
    }

    public ThroughputStatistics throughputStatistics => _eventStream.throughputStatistics;

    public void AddEvent(string eventName, IReadOnlyDictionary<string, object?> eventParams)
    {
        try
        {
            _eventStream.AddEvent(eventName, _formatter.FormatEvent(eventName, eventParams));
        }
        catch (Exception exception)
        {
            _logger.Log("Http batch failed", exception);
        }
    }

    public void Deinitialize() => _eventStream.Dispose();

    public void SetFlushMaxInterval(TimeSpan interval) => _eventStream.SetFlushMaxInterval(interval);

    public Dictionary<string, List<string>> GetProcessingEvents() => _eventStream.GetProcessingEvents();

    private sealed class Sender(string url, IHttpClientDriver httpClient, Logger logger, Formatter formatter) : ISender<string>
    {
        private static readonly TimeSpan _timeout = TimeSpan.FromSeconds(5);

        public IEnumerator Send(AsyncResult<bool> result, IReadOnlyList<string> events)
        {
            var post = httpClient.Post(url, "application/json", DataConverters.StringToData(formatter.FormatBatch(events)), _timeout);
            yield return post.WaitFinishedProcess();
            if (post.isFailed)
                logger.Log("Event stream: http send error - " + post.exception!.Message);
            result.Set(!post.isFailed);
        }
    }

    private sealed class Logger(Monitoring.Log.ILogger systemLogger) : EventStream.ILogger
    {
        public void Log(string message) => systemLogger.Log(Severity.Info, new LogData(message));

        public void Log(string message, Exception exception) => systemLogger.Log(Severity.Info, new LogData(exception, message));
    }
}
