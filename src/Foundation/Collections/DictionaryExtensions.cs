/*
 * Finds or removes dictionary pairs by predicate; RemoveAll tests every pair, whereas RemoveOne
 * stops at the first match of TryFind.
 */
namespace QuarnMobile.Collections;

public static class DictionaryExtensions
{
    /// <summary>Returns the removed keys, or null when no pair matched.</summary>
    public static List<T1>? RemoveAll<T1, T2>(this IDictionary<T1, T2> dict, Func<KeyValuePair<T1, T2>, bool> match)
    {
        // The list is complete before the first removal, since removing during the enumeration can
        // throw.
        var keys = dict.Where(match).Select(pair => pair.Key).ToList();
        foreach (var key in keys)
            dict.Remove(key);
        return keys.Count > 0 ? keys : null;
    }

    /// <summary>
    /// Returns false and changes nothing when no pair matches.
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
        result = default;
        return false;
    }
}
