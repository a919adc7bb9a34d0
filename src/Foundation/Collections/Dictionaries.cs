/*
 * Searches dictionaries and removes from them by predicate, tests sequences for emptiness and maps
 * values both ways. RemoveOne builds on TryFind, while RemoveAll gathers its keys before it
 * changes anything. DoubleLinkedDictionary fills both of its dictionaries from the same pairs in
 * the constructor only, so the two directions agree.
 */
using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Collections;

public static class DictionaryExtensions
{
    /// <summary>Returns the removed keys, or null when no pair matched.</summary>
    public static List<T1>? RemoveAll<T1, T2>(this IDictionary<T1, T2> dict, Func<KeyValuePair<T1, T2>, bool> match)
    {
        // ToList ends the enumeration before the first removal, since changing a dictionary while
        // enumerating it can throw.
        var keys = dict.Where(match).Select(pair => pair.Key).ToList();
        foreach (var key in keys)
            dict.Remove(key);
        return keys.Count > 0 ? keys : null;
    }

    /// <summary>
    /// With two matching pairs, only the one that is enumerated first goes.
    /// </summary>
    public static bool RemoveOne<T1, T2>(this IDictionary<T1, T2> dict, Func<KeyValuePair<T1, T2>, bool> match) =>
        dict.TryFind(match, out var pair) && dict.Remove(pair.Key);

    public static bool TryFind<T1, T2>(this IDictionary<T1, T2> dict, Func<KeyValuePair<T1, T2>, bool> match, out KeyValuePair<T1, T2> result)
    {
        foreach (var pair in dict)
        {
            if (match(pair))
            {
                result = pair;
                return true;
            }
        }
        // A default pair can look like a real one, such as key 0, so callers must go by the return
        // value.
        result = default;
        return false;
    }
}

public static class CollectionsExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? collection) =>
        collection == null || !collection.Any();
}

/// <summary>A fixed one-to-one mapping that answers in both directions.</summary>
public class DoubleLinkedDictionary<TValue1, TValue2>
    where TValue1 : notnull
    where TValue2 : notnull
{
    private readonly Dictionary<TValue1, TValue2> _byValue1;
    private readonly Dictionary<TValue2, TValue1> _byValue2;

    public DoubleLinkedDictionary(params (TValue1, TValue2)[] tuples)
    {
        _byValue1 = tuples.ToDictionary(tuple => tuple.Item1, tuple => tuple.Item2);
        // ToDictionary throws on a repeated key, so both sides must be unique: (1, "a") and (2,
        // "a") pass the line above but fail here.
        _byValue2 = tuples.ToDictionary(tuple => tuple.Item2, tuple => tuple.Item1);
    }

    public TValue2 Map(TValue1 value) => _byValue1[value];

    public TValue1 ReverseMap(TValue2 value) => _byValue2[value];
}
