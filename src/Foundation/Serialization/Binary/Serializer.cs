using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Serialization.Binary;

/// <summary>
/// The encoding of everything that crosses the wire. A value says its own type, by the CRC-32 of the type's full name,
/// and a record travels as its public fields, so type names and the order of fields are the format.
/// </summary>
public sealed class Serializer
{
    private const int CacheCapacity = 16384;

    private readonly IReadOnlyDictionary<string, string[]?> _forbiddenTypeNamesPrefixes;
    private readonly TypeCodes _typeCodes = new();
    private readonly Reader _reader;
    private readonly Writer _writer;

    /// <param name="forbiddenTypeNamesPrefixes">Beginnings of names whose types never travel, each with its exceptions.</param>
    public Serializer(IReadOnlyDictionary<string, string[]?>? forbiddenTypeNamesPrefixes, params ISerializer[] customSerializers)
    {
        _forbiddenTypeNamesPrefixes = forbiddenTypeNamesPrefixes ?? new Dictionary<string, string[]?>();
        var customSerializerProvider = new CustomSerializerProvider(customSerializers);
        _reader = new Reader(_typeCodes, customSerializerProvider);
        _writer = new Writer(_typeCodes, customSerializerProvider);
    }

    /// <summary>A scratch stream for one message at a time. Clear it before use.</summary>
    public MemoryStream cache { get; } = new(CacheCapacity);

    public void ClearSerializationCache() => cache.SetLength(0);

    /// <summary>Must run before the first read or write.</summary>
    public void LoadTypeHashes() => _typeCodes.Load(KnownTypes.names.Where(name => !IsForbidden(name)));

    public bool TryGetTypeByHash(uint hash, [NotNullWhen(true)] out Type? type) => (type = _typeCodes.FindType(hash)) != null;

    public void WriteObject(object? obj, BinaryWriter writer) => _writer.WriteObject(obj, writer);

    public object? ReadObject(BinaryReader binaryReader) => _reader.ReadObject(binaryReader, typeof(object));

    /// <summary>Reads an array of objects that must be of these types, one after the other.</summary>
    /// <param name="getTypes">Is given those that have been read so far.</param>
    public object?[] ReadObjects(BinaryReader binaryReader, Func<IReadOnlyList<object?>, IEnumerable<Type>> getTypes) => _reader.ReadObjects(binaryReader, getTypes);

    private bool IsForbidden(string name) => _forbiddenTypeNamesPrefixes.Any(entry =>
        name.StartsWith(entry.Key, StringComparison.Ordinal) &&
        entry.Value?.Any(exception => name.StartsWith(exception, StringComparison.Ordinal)) != true);
}
