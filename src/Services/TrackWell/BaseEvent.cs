/*
 * Gives an event its name and a set of string pairs to be sent with it.
 */
using System.Collections;

namespace QuarnMobile.TrackWell.Events;

public abstract class BaseEvent(string name)
{
    public string name { get; } = name;
    public Pairs pairs { get; } = new();
}

/// <summary>Each key can be set once.</summary>
public sealed class Pairs : IEnumerable<KeyValuePair<string, string>>
{
    private readonly Dictionary<string, string> _pairs = [];

    public string this[string key]
    {
        get => _pairs[key];
        // Uses Add and not the dictionary's own setter, so a repeated key throws ArgumentException
        // and the first value stays.
        set => _pairs.Add(key, value);
    }

    public IEnumerator<KeyValuePair<string, string>> GetEnumerator() => _pairs.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
