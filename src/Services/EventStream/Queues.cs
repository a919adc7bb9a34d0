/*
 * Holds events in lists by source: in Input<T> they wait under a limit for each source, in
 * Output<T> they form one batch. PopFrom moves them from the first to the second, and Clear drops
 * them from the batch.
 */
namespace QuarnMobile.EventStream;

/// <summary>Events by their source, oldest first. A source keeps its place and its list once it has one.</summary>
internal abstract class EventsBySource<T>
{
    public Dictionary<string, List<T>> rawDict { get; } = [];

    public int count => rawDict.Values.Sum(events => events.Count);

    protected List<T> Of(string sourceName) => rawDict.TryGetValue(sourceName, out var events) ? events : rawDict[sourceName] = [];
}

/// <summary>The events that wait for a batch.</summary>
internal sealed class Input<T>(int perSourceMaxCount, IReadOnlyDictionary<string, int>? customPerSourceMaxCounts) : EventsBySource<T>
{
    /// <summary>
    /// A source without a limit of its own gets the common one, as do all when there is no
    /// dictionary.
    /// </summary>
    public int GetMaxCountPerSource(string sourceName) =>
        customPerSourceMaxCounts?.GetValueOrDefault(sourceName, perSourceMaxCount) ?? perSourceMaxCount;

    /// <summary>
    /// Only waiting events count, so a source at its limit has room again once a batch has taken
    /// some.
    /// </summary>
    public bool CanAdd(string sourceName) => (rawDict.GetValueOrDefault(sourceName)?.Count ?? 0) < GetMaxCountPerSource(sourceName);

    public bool Add(string sourceName, T eventData)
    {
        if (!CanAdd(sourceName))
            return false;
        Of(sourceName).Add(eventData);
        return true;
    }
}

/// <summary>One batch.</summary>
internal sealed class Output<T>(int maxCount) : EventsBySource<T>
{
    private readonly List<T> _eventsListBuffer = new(maxCount);

    public bool isFull => count >= maxCount;

    public void PopFrom(Input<T> input)
    {
        foreach (var (sourceName, events) in input.rawDict)
        {
            // The count includes what earlier sources gave. With a maximum of 10, 7 in the batch
            // and 5 waiting, 3 are taken and 2 stay.
            var taken = int.Min(maxCount - count, events.Count);
            if (taken <= 0)
                continue;
            Of(sourceName).AddRange(events.Take(taken));
            events.RemoveRange(0, taken);
        }
    }

    public List<T> GetEventsList()
    {
        _eventsListBuffer.Clear();
        foreach (var events in rawDict.Values)
            _eventsListBuffer.AddRange(events);
        return _eventsListBuffer;
    }

    public void Clear()
    {
        foreach (var events in rawDict.Values)
            events.Clear();
    }
}
