/*
 * Builds an analytics event as a name with keyed values. Parameters collects the pairs, and Event
 * adds an id and a time; derived events write their own values straight into pairs.
 */
using Orvex;

namespace QuarnMobile.Analytics;

using Guid = Guid.Guid;

public interface IEvent
{
    string name { get; }
    IReadOnlyDictionary<string, object?> parametersPairs { get; }
}

/// <summary>Named values in the order in which they were first written. The pairs of other groups are copied in.</summary>
public abstract class Parameters
{
    protected readonly Dictionary<string, object?> pairs = [];

    /// <summary>
    /// Copies at construction, so later changes to a group don't reach the event.
    /// </summary>
    protected Parameters(params Parameters[] parameters)
    {
        foreach (var (key, value) in parameters.SelectMany(group => group.pairs))
            AddParameter(key, value);
    }

    public IReadOnlyDictionary<string, object?> parametersPairs => pairs;

    /// <summary>
    /// Refuses a repeated key, whereas a derived event's setter overwrites the old value.
    /// </summary>
    protected void AddParameter(string key, object? value)
    {
        if (!pairs.TryAdd(key, value))
            throw new Exception("Parameter key already exists: " + key);
    }
}

public abstract class Event : Parameters, IEvent
{
    /// <summary>
    /// Takes the time of the engine's frame, or the system's when no engine is running.
    /// </summary>
    protected Event(string eventName, params Parameters[] parameters)
        : this(eventName, Engine.running?.frame.utcNow ?? DateTime.UtcNow, parameters)
    {
    }

    protected Event(string eventName, DateTime eventTime, params Parameters[] parameters) : base(parameters)
    {
        name = eventName;
        AddParameter("event_id", Guid.Generate());
        AddParameter("event_time", eventTime);
    }

    public string name { get; }
}
