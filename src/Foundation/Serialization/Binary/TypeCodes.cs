using System.Collections;
using System.Collections.Concurrent;

namespace QuarnMobile.Serialization.Binary;

/// <summary>The types that may travel, by the CRC-32 of their full names. A type is loaded when it is first met.</summary>
internal sealed class TypeCodes
{
    private readonly Dictionary<uint, string> _names = [];
    private readonly Dictionary<uint, Type> _types = [];
    private readonly Dictionary<Type, uint> _codes = [];

    /// <summary>Of two names with the same code the first holds, so a name further up can't take a message's type away.</summary>
    public void Load(IEnumerable<string> names)
    {
        _names.Clear();
        _types.Clear();
        _codes.Clear();
        foreach (var name in names)
            _names.TryAdd(Crc32.Compute(name), name);
    }

    public Type? FindType(uint code)
    {
        if (!_types.TryGetValue(code, out var type) && _names.TryGetValue(code, out var name) && KnownTypes.Find(name) is { } found)
            _types[code] = type = found;
        return type;
    }

    public uint? FindCode(Type type)
    {
        if (_codes.TryGetValue(type, out var known))
            return known;
        var code = Crc32.Compute(type.FullName!);
        if (FindType(code) != type)
            return null;
        return _codes[type] = code;
    }
}

/// <summary>How a value is encoded. A type is of the first kind that fits it.</summary>
internal enum ValueKind
{
    Primitive,
    Text,
    DateTime,
    TimeSpan,
    Decimal,
    Exception,
    Enumeration,
    Dictionary,
    Array,
    Collection,
    UnsupportedCollection,
    Record
}

internal static class ValueKinds
{
    private static readonly ConcurrentDictionary<Type, ValueKind> _kinds = new();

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

    public static Type? GetCollectionContract(this Type type) => type.GetInterfaces()
        .FirstOrDefault(contract => contract.IsGenericType && contract.GetGenericTypeDefinition() == typeof(ICollection<>));

    /// <summary>Whether an array of the type lies in memory as it travels.</summary>
    public static bool IsBlittable(this Type type) => type.IsPrimitive && type != typeof(bool) && type != typeof(char) && type != typeof(nint) && type != typeof(nuint);
}
