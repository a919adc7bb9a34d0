/*
 * Builds two dictionaries from the same pairs, so that each direction is a plain key lookup.
 */
namespace QuarnMobile.Collections;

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
        // Throws on a repeated second item, as the line above does on a repeated first one.
        _byValue2 = tuples.ToDictionary(tuple => tuple.Item2, tuple => tuple.Item1);
    }

    /// <summary>
    /// Throws KeyNotFoundException for a value outside the mapping.
    /// </summary>
    public TValue2 Map(TValue1 value) => _byValue1[value];

    public TValue1 ReverseMap(TValue2 value) => _byValue2[value];
}
