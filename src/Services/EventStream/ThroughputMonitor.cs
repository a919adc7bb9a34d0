/*
 * Counts events and batches as they pass and works out the figures of ThroughputStatistics. Input
 * and deliveries go into running totals and into the latest Sample, losses into a total alone.
 * Process, kept going by RestartingProcess, opens a new sample about once a second and calls
 * Refresh after each cooldown, which drops the samples older than the time window. Between two
 * refreshes the figures stand still while the counting goes on.
 */
using System.Collections;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace QuarnMobile.EventStream;

public interface IThroughputStatisticsProvider
{
    ThroughputStatistics throughputStatistics { get; }
}

/// <summary>Totals since the start; rates and batch sizes over the monitor's time window.</summary>
public sealed record ThroughputStatistics
{
    public long outputTotal;
    public long outputLostTotal;
    public long outputBatchesTotal;
    public long inQueue;
    public int inputPerSec;
    public int outputPerSec;
    public int minBatchSize;
    public int maxBatchSize;
    public int avgBatchSize;
}

internal sealed class ThroughputMonitor : IDisposable
{
    private static readonly TimeSpan _samplesInterval = TimeSpan.FromSeconds(1);

    private readonly ITimer _platformTimer;
    private readonly TimeSpan _refreshStatsCooldown;
    private readonly TimeSpan _statisticsTimeWindow;
    private readonly List<Sample> _samples = [];
    private readonly RestartingProcess _process;
    private long _inputTotal;
    private long _outputTotal;
    private long _outputLostTotal;
    private long _outputBatchesTotal;
    private TimeSpan _refreshedAt;

    public ThroughputMonitor(
        ITimer platformTimer, IProcessor parallelProcessor, ILogger logger, TimeSpan refreshStatsCooldown, TimeSpan statisticsTimeWindow)
    {
        (_platformTimer, _refreshStatsCooldown, _statisticsTimeWindow) = (platformTimer, refreshStatsCooldown, statisticsTimeWindow);
        // Makes the first sample, which currentSample needs before anything can be counted.
        Refresh(platformTimer.timestamp);
        _process = new RestartingProcess(
            platformTimer, parallelProcessor, Process, exception => logger.Log("ThroughputMonitor Process exception", exception));
        _process.Start();
    }

    /// <summary>
    /// One object, filled anew by Refresh, so whoever holds it sees the figures change.
    /// </summary>
    public ThroughputStatistics statistics { get; } = new();

    private Sample currentSample => _samples[^1];

    public void CountInput(int count)
    {
        _inputTotal += count;
        currentSample.input += count;
    }

    /// <summary>One batch was delivered.</summary>
    public void CountOutput(int count)
    {
        _outputBatchesTotal++;
        _outputTotal += count;
        currentSample.batchSizes.Add(count);
    }

    public void CountLost(int count) => _outputLostTotal += count;

    public void Dispose() => _process.Interrupt();

    private IEnumerator Process()
    {
        while (true)
        {
            var now = _platformTimer.timestamp;
            if (now - _refreshedAt >= _refreshStatsCooldown)
                Refresh(now);
            // If Refresh has just made a sample, its age is 0 and no second one is added.
            if (now - currentSample.timestamp >= _samplesInterval)
                _samples.Add(new Sample(now));
            yield return null;
        }
    }

    private void Refresh(TimeSpan now)
    {
        _refreshedAt = now;
        // Samples are added in order of time, so the first one left is the oldest. When all are
        // too old, a new one replaces them, so the list is not empty afterwards.
        _samples.RemoveAll(sample => sample.timestamp < now - _statisticsTimeWindow);
        if (_samples.Count == 0)
            _samples.Add(new Sample(now));

        var seconds = (now - _samples[0].timestamp).TotalSeconds;
        // With no batches in the window this is a single 0, so that Min and Max do not throw and
        // the average does not divide by zero.
        var batchSizes = _samples.SelectMany(sample => sample.batchSizes).DefaultIfEmpty().ToArray();
        statistics.outputTotal = _outputTotal;
        statistics.outputLostTotal = _outputLostTotal;
        statistics.outputBatchesTotal = _outputBatchesTotal;
        // Lost events were not counted as input, so this is what waits together with what is in
        // batches not yet delivered.
        statistics.inQueue = _inputTotal - _outputTotal;
        statistics.inputPerSec = PerSecond(_samples.Sum(sample => sample.input));
        statistics.outputPerSec = PerSecond(batchSizes.Sum());
        statistics.minBatchSize = batchSizes.Min();
        statistics.maxBatchSize = batchSizes.Max();
        // Batches of 10, 10 and 5 give 25 / 3, rounded to 8.
        statistics.avgBatchSize = (int)MathF.Round((float)batchSizes.Sum() / batchSizes.Length);

        // Gives 0 while the oldest sample is brand new. A half goes to the even number: 30 events
        // in 12 seconds are 2.5, which gives 2.
        int PerSecond(int count) => seconds > 0 ? (int)double.Round(count / seconds) : 0;
    }

    private sealed class Sample(TimeSpan timestamp)
    {
        public readonly TimeSpan timestamp = timestamp;
        public readonly List<int> batchSizes = [];
        public int input;
    }
}
