/*
 * Picks random elements of an array, never the same position twice. The caller supplies the
 * Random, so an equally seeded one repeats the choice.
 */
namespace QuarnMobile.MathHelpers;

public static class Arrays
{
    public static IReadOnlyList<T> GetRandomSubarray<T>(T[] array, int desiredLength, Random random)
    {
        if (array.Length < desiredLength)
            throw new Exception("Subarray length cannot be greater than array length");
        // Returns the caller's own array here, in its order and not shuffled.
        if (array.Length == desiredLength)
            return array;

        // Works on a copy, because drawn elements are removed to keep them from being drawn again.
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
