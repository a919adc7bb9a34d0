/*
 * Tests a sequence for null or emptiness, reading at most one element.
 */
using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Collections;

public static class CollectionsExtensions
{
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? collection) =>
        collection == null || !collection.Any();
}
