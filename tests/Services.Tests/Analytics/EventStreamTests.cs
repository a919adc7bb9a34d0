/*
 * Tests how events are gathered into batches, sent, retried and dropped. The class is itself the
 * stream's sender and logger: Send notes each batch and gives the answer the test has chosen, and
 * any log line fails the test. Time moves only through Wait.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.EventStream;

namespace Services.Tests.Analytics;

public sealed class EventStreamTests : ServiceTest, ISender<int>, ILogger
{
    private readonly List<string> _batches = [];
    /// <summary>
    /// True accepts a batch, false refuses it and null makes Send throw.
    /// </summary>
    private bool? _answer = true;

    [Fact]
    public void AFullBatchGoesAtOnceAndTheRestAfterTheInterval()
    {
        var stream = Open();
        // Three events fill a batch, taken source by source: 1 and 3 from "a", then 2 from "b".
        // The 4 is left and waits for the ten-second interval.
        Add(stream, ("a", 1), ("b", 2), ("a", 3), ("b", 4));

        Wait(1.5);
        Assert.Equal(["1 3 2"], _batches);
        Wait(9);
        Assert.Single(_batches);
        Wait(2);
        Assert.Equal("4", _batches[1]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(null)]
    public void ABatchThatFailsOrThrowsIsKeptToppedUpAndSentAgainAfterAPause(bool? answer)
    {
        _answer = answer;
        var stream = Open();
        Add(stream, ("a", 1));
        Wait(11);
        Add(stream, ("a", 2));
        // Event 2 is still queued and 1 belongs to the failed batch; both count as unsent.
        Assert.Equal([2, 1], stream.GetProcessingEvents()["a"]);

        _answer = true;
        // The batch failed at about 11 seconds and the pause is 30, so nothing is sent by 39
        // seconds and the retry has gone by 42.
        Wait(28);
        Assert.Equal(["1"], _batches);
        Wait(3);

        Assert.Equal(["1", "1 2"], _batches);
        Assert.Empty(stream.GetProcessingEvents());
    }

    [Fact]
    public void ASourceAtItsLimitLosesOnlyItsOwnEvents()
    {
        var stream = Open(new() { ["a"] = [1, 2, 3] });
        Add(stream, ("b", 4), ("b", 5), ("b", 6));
        Wait(20);

        Assert.Equal(["1 2 4", "5"], _batches);
        // Events 3 and 6 are over the limit of two per source and are never sent, though the lost
        // total is 1. Batches of 3 and 1 average 2.
        Assert.True(stream.throughputStatistics is { outputTotal: 4, outputLostTotal: 1, inQueue: 0, minBatchSize: 1, maxBatchSize: 3, avgBatchSize: 2 });
    }

    IEnumerator ISender<int>.Send(AsyncResult<bool> result, IReadOnlyList<int> events)
    {
        // Noted before the answer, so failed attempts are listed too.
        _batches.Add(string.Join(' ', events));
        yield return null;
        result.Set(_answer ?? throw new IOException());
    }

    void ILogger.Log(string message) => Assert.Fail(message);

    void ILogger.Log(string message, Exception exception) => Assert.Fail($"{message} {exception}");

    private static void Add(EventStream<int> stream, params (string source, int data)[] events) =>
        Array.ForEach(events, added => stream.AddEvent(added.source, added.data));

    /// <summary>
    /// The tests' timings rest on these settings: batches of 3 or every 10 seconds, 2 events per
    /// source, and 30 seconds after a failure.
    /// </summary>
    private EventStream<int> Open(Dictionary<string, List<int>>? stored = null) => new(
        timer, processor, this, this, stored,
        new(inputEventsMaxCountPerSource: 2, null, outputsMaxCount: 1, TimeSpan.FromSeconds(1), TimeSpan.FromSeconds(30), new(3, TimeSpan.FromSeconds(10))),
        TimeSpan.FromSeconds(1), TimeSpan.FromMinutes(1));
}
