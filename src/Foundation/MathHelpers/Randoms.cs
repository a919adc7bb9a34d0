/*
 * Builds random numbers, directions, weighted picks and selections on a generator that the caller
 * passes in; no generator is kept here. The weighted picks all go through RandomWeightIndex, so
 * they share its checks and its single draw. Some operations return early without drawing, and
 * this is part of the sequence that a peer with the same seed has to follow. Adding, dropping or
 * reordering a draw shifts all later results of that generator.
 */
using System.Buffers.Binary;
using System.Numerics;

namespace QuarnMobile.MathHelpers;

/// <summary>
/// Draws from the caller's generator. Where the caller shares its seed with the server both must pick the same,
/// so the number and order of the draws of each operation are fixed.
/// </summary>
public static class RandomHelper
{
    /// <summary>Can return 1: the largest draws round up.</summary>
    public static float RandomNormalizedFloat(Random random) => random.Next(int.MaxValue) * (1f / (1u << 31));

    public static float RandomRange(float min, float max, Random random) => (max - min) * RandomNormalizedFloat(random) + min;

    public static int RandomRange(int min, int max, Random random) => random.Next(min, max);

    /// <summary>
    /// Maps the draws 0 and 1 to -1 and 1.
    /// </summary>
    public static int RandomSign(Random random) => random.Next(2) * 2 - 1;

    public static bool RandomBool(Random random) => random.Next(2) != 0;

    public static long RandomLong(long min, long max, Random random)
    {
        if (max < min)
            throw new Exception("min cannot be greater than max");
        if (min == long.MinValue)
            throw new Exception("min cannot be equal to long.MinValue");
        // Returns before the generator is touched, so an empty span uses up no bytes.
        if (min == max)
            return max;

        var buffer = new byte[sizeof(ulong)];
        random.NextBytes(buffer);
        // The maximum is excluded: for 10 to 13, a drawn 8 leaves remainder 2 and gives 12. The
        // fixed byte order gives the same number on any processor.
        return min + (long)(BinaryPrimitives.ReadUInt64LittleEndian(buffer) % (ulong)(max - min));
    }

    /// <summary>
    /// One draw picks the angle. RandomInsideCircle takes this draw before the one for the
    /// distance.
    /// </summary>
    public static Vector2 RandomNormalizedDirection(Random random)
    {
        var (sin, cos) = double.SinCos(RandomRange(0, MathF.Tau, random));
        return new Vector2((float)cos, (float)sin);
    }

    /// <summary>The distance from the centre is uniform, not the area.</summary>
    public static Vector2 RandomInsideCircle(float radius, Random random) =>
        RandomNormalizedDirection(random) * RandomRange(0, radius, random);

    public static int RandomWeightIndex(IReadOnlyList<int> weights, Random random)
    {
        var sum = weights.Sum();
        // An empty list also sums to 0 and is refused here.
        if (sum == 0 || weights.Any(weight => weight < 0))
            throw new Exception("Invalid weights");

        var value = random.Next(sum);
        for (var i = 0; i < weights.Count; i++)
        {
            // Walks the weights as adjoining stretches: with 2, 3, 5 and a draw of 4, the first
            // step leaves 2, which is below 3, so index 1 is returned. A zero weight can't be
            // picked.
            if (value < weights[i])
                return i;
            value -= weights[i];
        }
        throw new Exception("Failed to generate weighted random");
    }

    public static TKey RandomWeightedKey<TKey>(IReadOnlyDictionary<TKey, int> weights, Random random) =>
        weights.Keys.ElementAt(RandomWeightIndex([.. weights.Values], random));

    /// <summary>
    /// An empty list fails at the indexer, since Next(0) returns 0.
    /// </summary>
    public static T Pick<T>(this Random random, IReadOnlyList<T> items) => items[random.Next(items.Count)];

    public static T Pick<T>(this Random random, IReadOnlyList<T> items, Func<T, int> getWeight) =>
        items[RandomWeightIndex([.. items.Select(getWeight)], random)];

    /// <summary>Never takes the last of several elements, as the peer doesn't either.</summary>
    public static T PopRandomFromList<T>(IList<T> list, Random random)
    {
        if (list.Count == 0)
            throw new Exception("List is empty");
        // A single element is taken without a draw. Otherwise the upper bound is exclusive, so
        // three elements allow index 0 or 1.
        var index = list.Count == 1 ? 0 : RandomRange(0, list.Count - 1, random);
        var item = list[index];
        // Shrinks the caller's own list, so repeated calls don't return the same position's item
        // twice.
        list.RemoveAt(index);
        return item;
    }

    public static T[] SelectRandomArrayFromPool<T>(IReadOnlyList<T> pool, int deckSize, Random random)
    {
        // Taking the whole pool keeps its order and any duplicates, and draws nothing.
        if (pool.Count == deckSize)
            return [.. pool];
        // Guards the loop below, which could not end with fewer distinct items than the deck
        // needs.
        if (pool.Distinct().Count() < deckSize)
            throw new Exception("Pool has less objects, then required for deck");

        var deck = new List<T>();
        while (deck.Count < deckSize)
        {
            // A rejected duplicate has used up a draw too, so the pool's content and order affect
            // how many draws are made.
            var item = pool[RandomRange(0, pool.Count, random)];
            if (!deck.Contains(item))
                deck.Add(item);
        }
        return [.. deck];
    }
}

public static class ProbabilityCheck
{
    /// <summary>
    /// A probability of 1 succeeds even if the draw rounds up to 1 as a float.
    /// </summary>
    public static bool Succeed(float probability, Random random) => probability >= (float)random.NextDouble();
}

public static class Arrays
{
    /// <summary>
    /// Picks by position without repeats, and the result is in the order drawn, not that of the
    /// array.
    /// </summary>
    public static IReadOnlyList<T> GetRandomSubarray<T>(T[] array, int desiredLength, Random random)
    {
        if (array.Length < desiredLength)
            throw new Exception("Subarray length cannot be greater than array length");
        // Hands back the caller's array itself, unshuffled and without a draw, so changes to it
        // show in the result.
        if (array.Length == desiredLength)
            return array;

        // Works on a copy because the picked elements are removed from it.
        var left = array.ToList();
        var result = new List<T>();
        while (result.Count < desiredLength)
        {
            var index = random.Next(left.Count);
            result.Add(left[index]);
            left.RemoveAt(index);
        }
        return result;
    }
}
