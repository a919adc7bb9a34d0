using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Serialization.Binary;

/// <summary>Encodes the values of one type that the default encoding does not fit.</summary>
public interface ISerializer
{
    Type type { get; }
    void Serialize(object obj, IWriter writer, BinaryWriter binaryWriter);
    object Deserialize(IReader reader, BinaryReader binaryReader);
}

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

public interface IReader
{
    /// <summary>Reads one value; the reader's stream must know its length. One that isn't of the type is refused before it is read.</summary>
    object? ReadObject(BinaryReader binaryReader, Type type);
}

public interface IWriter
{
    void WriteObject(object? obj, BinaryWriter binaryWriter);
}

public abstract class BaseSerializer<T> : ISerializer where T : notnull
{
    Type ISerializer.type => typeof(T);

    void ISerializer.Serialize(object obj, IWriter writer, BinaryWriter binaryWriter) => Serialize((T)obj, writer, binaryWriter);

    object ISerializer.Deserialize(IReader reader, BinaryReader binaryReader) => Deserialize(reader, binaryReader);

    protected abstract void Serialize(T obj, IWriter writer, BinaryWriter binaryWriter);

    protected abstract T Deserialize(IReader reader, BinaryReader binaryReader);
}

public sealed class CustomSerializerProvider(ISerializer[] serializers)
{
    private readonly Dictionary<Type, ISerializer> _serializers = serializers.ToDictionary(serializer => serializer.type);

    public bool TryGetSerializer(Type type, [NotNullWhen(true)] out ISerializer? serializer) =>
        _serializers.TryGetValue(type, out serializer);
}

public static class Constants
{
    public const byte Null = 0;
    public const byte NotNull = 1;

    /// <summary>Deeper values are damaged, hostile or refer to themselves.</summary>
    public const int MaxDepth = 128;
}
