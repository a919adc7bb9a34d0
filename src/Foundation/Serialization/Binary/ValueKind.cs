/*
 * Sorts types into the kinds by which Reader and Writer choose an encoding. GetKind tests a type
 * once and keeps the answer in a concurrent dictionary shared by the process. Both ends must sort
 * a type alike, or the content is misread.
 */
using System.Collections;
using System.Collections.Concurrent;

namespace QuarnMobile.Serialization.Binary;

/// <summary>How a value is encoded. A type is of the first kind that fits it.</summary>
internal enum ValueKind
{
    Primitive,
    Text,
    DateTime,
    TimeSpan,
    /// <summary>
    /// Reader and Writer compare with this member: only kinds after it can have a custom
    /// serializer, so the order of members matters.
    /// </summary>
    Decimal,
    Exception,
    Enumeration,
    Dictionary,
    Array,
    Collection,
    /// <summary>
    /// For example Queue&lt;T&gt;, which implements ICollection but not ICollection&lt;T&gt; and so
    /// offers no Add.
    /// </summary>
    UnsupportedCollection,
    Record
}

internal static class ValueKinds
{
    private static readonly ConcurrentDictionary<Type, ValueKind> _kinds = new();

    /// <summary>
    /// The order of tests decides: arrays and Dictionary&lt;,&gt; also implement
    /// ICollection&lt;T&gt;, so they must be caught before the collection test.
    /// </summary>
    public static ValueKind GetKind(this Type type) => _kinds.GetOrAdd(type, static type =>
        type.IsPrimitive ? ValueKind.Primitive
        : type == typeof(string) ? ValueKind.Text
        : type == typeof(DateTime) ? ValueKind.DateTime
        : type == typeof(TimeSpan) ? ValueKind.TimeSpan
        : type == typeof(decimal) ? ValueKind.Decimal
        : type.IsAssignableTo(typeof(Exception)) ? ValueKind.Exception
        : type.IsEnum ? ValueKind.Enumeration
        : type.IsAssignableTo(typeof(IDictionary)) ? ValueKind.Dictionary
        : type.IsArray ? ValueKind.Array
        : type.GetCollectionContract() != null ? ValueKind.Collection
        : type.IsAssignableTo(typeof(ICollection)) ? ValueKind.UnsupportedCollection
        : ValueKind.Record);

    /// <summary>
    /// GetInterfaces leaves out the type itself, so ICollection&lt;int&gt; as such gives null while
    /// List&lt;int&gt; gives ICollection&lt;int&gt;.
    /// </summary>
    public static Type? GetCollectionContract(this Type type) => type.GetInterfaces()
        .FirstOrDefault(contract => contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(ICollection<>));

    /// <summary>Whether an array of the type lies in memory as it travels.</summary>
    public static bool IsBlittable(this Type type) => type.IsPrimitive && type != typeof(bool) && type != typeof(char) && type != typeof(nint) && type != typeof(nuint);
}
