using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Quarn;

namespace QuarnMobile.Serialization.Binary;

internal sealed class Reader(TypeCodes typeCodes, CustomSerializerProvider customSerializerProvider) : IReader
{
    private const int MaxTypeDepth = 6;

    private readonly DeserializationHistory _deserializationHistory = new();
    private readonly ConstructedTypes _constructedTypes = new();
    private int _depth;
    private long _elementsLeft;

    public object? ReadObject(BinaryReader binaryReader)
    {
        if (_depth++ == 0)
            _elementsLeft = GetBytesLeft(binaryReader);
        try
        {
            if (_depth > Constants.MaxDepth)
                throw new InvalidDataException("Value is nested too deeply");
            return ReadRecord(binaryReader);
        }
        catch (Exception exception)
        {
            exception.Data["LatestDeserializedTypes"] = _deserializationHistory.messages;
            throw;
        }
        finally
        {
            _depth--;
        }
    }

    private object? ReadRecord(BinaryReader binaryReader)
    {
        var presence = binaryReader.ReadByte();
        if (presence == Constants.Null)
        {
            _deserializationHistory.LogNull();
            return null;
        }
        if (presence != Constants.NotNull)
            throw new Exception("Unknown 'is object null' value") { Data = { ["Value"] = presence } };

        var type = ReadType(binaryReader, 0);
        _deserializationHistory.LogType(type);
        return ReadValue(type, binaryReader);
    }

    private Type ReadType(BinaryReader binaryReader, int depth)
    {
        if (depth > MaxTypeDepth)
            throw new InvalidDataException("Type is nested too deeply");

        var code = binaryReader.ReadUInt32();
        var type = typeCodes.FindType(code) ?? throw new KeyNotFoundException($"Unknown type code 0x{code:X8}");
        if (type == typeof(Array))
            return _constructedTypes.Get(type, [ReadType(binaryReader, depth + 1)]);
        if (!type.IsGenericTypeDefinition)
            return type;

        var arguments = type.GetGenericArguments();
        for (var i = 0; i < arguments.Length; i++)
            arguments[i] = ReadType(binaryReader, depth + 1);
        return _constructedTypes.Get(type, arguments);
    }

    private object ReadValue(Type type, BinaryReader binaryReader)
    {
        var kind = type.GetKind();
        if (kind > ValueKind.Decimal && customSerializerProvider.TryGetSerializer(type, out var serializer))
            return serializer.Deserialize(this, binaryReader);

        return kind switch
        {
            ValueKind.Primitive => ReadPrimitive(type, binaryReader),
            ValueKind.Text => binaryReader.ReadString(),
            ValueKind.DateTime => new DateTime(binaryReader.ReadInt64(), DateTimeKind.Utc),
            ValueKind.TimeSpan => new TimeSpan(binaryReader.ReadInt64()),
            ValueKind.Decimal => binaryReader.ReadDecimal(),
            ValueKind.Exception => ReadException(type, binaryReader),
            ValueKind.Enumeration => Enum.ToObject(type, ReadPrimitive(type, binaryReader)),
            ValueKind.Dictionary => ReadDictionary(type, binaryReader),
            ValueKind.Array => ReadArray(type.GetElementType()!, binaryReader),
            ValueKind.Collection => ReadCollection(type, binaryReader),
            ValueKind.Record => ReadFields(RuntimeHelpers.GetUninitializedObject(type), type, binaryReader),
            _ => throw new Exception("Collection type deserialization is not supported") { Data = { ["CollectionType"] = type.FullName } }
        };
    }

    private object ReadException(Type type, BinaryReader binaryReader)
    {
        var message = (string?)ReadObject(binaryReader);
        var data = (IDictionary?)ReadObject(binaryReader);
        var inner = (Exception?)ReadObject(binaryReader);
        var exception = (Exception)ReadFields(RuntimeHelpers.GetUninitializedObject(type), type, binaryReader);
        ExceptionMessage(exception) = message;
        ExceptionData(exception) = data;
        ExceptionInner(exception) = inner;
        return exception;
    }

    private object ReadFields(object target, Type type, BinaryReader binaryReader)
    {
        foreach (var field in type.GetSerializableInstanceFields())
        {
            _deserializationHistory.LogField(field);
            field.SetValue(target, ReadObject(binaryReader));
        }
        return target;
    }

    private object ReadDictionary(Type type, BinaryReader binaryReader)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        for (var left = ReadCount(binaryReader); left > 0; left--)
            dictionary.Add(ReadObject(binaryReader)!, ReadObject(binaryReader));
        return dictionary;
    }

    private object ReadCollection(Type type, BinaryReader binaryReader)
    {
        var add = type.GetCollectionContract()!.GetMethod(nameof(ICollection<>.Add))!;
        var count = ReadCount(binaryReader);
        var collection = Activator.CreateInstance(type)!;
        for (var left = count; left > 0; left--)
            add.Invoke(collection, BindingFlags.DoNotWrapExceptions, null, [ReadObject(binaryReader)], null);
        return collection;
    }

    private Array ReadArray(Type elementType, BinaryReader binaryReader)
    {
        var array = Array.CreateInstance(elementType, ReadCount(binaryReader));
        if (elementType.IsBlittable())
        {
            binaryReader.BaseStream.ReadExactly(
                MemoryMarshal.CreateSpan(ref MemoryMarshal.GetArrayDataReference(array), Buffer.ByteLength(array)));
            return array;
        }

        if (!elementType.IsPrimitive)
            _deserializationHistory.LogArrayCount(array.Length);
        for (var i = 0; i < array.Length; i++)
            array.SetValue(elementType.IsPrimitive ? ReadPrimitive(elementType, binaryReader) : ReadObject(binaryReader), i);
        return array;
    }

    /// <summary>
    /// An element takes a byte at least, so all collections of a value together can't have more elements than it has bytes.
    /// A larger count is refused before memory is taken for it.
    /// </summary>
    private int ReadCount(BinaryReader binaryReader)
    {
        var count = binaryReader.ReadInt32();
        var left = long.Min(GetBytesLeft(binaryReader), _elementsLeft);
        if (count < 0 || count > left)
            throw new InvalidDataException($"Count {count} does not fit the {left} bytes left");
        _elementsLeft -= count;
        return count;
    }

    private static long GetBytesLeft(BinaryReader binaryReader) => binaryReader.BaseStream.Length - binaryReader.BaseStream.Position;

    private static object ReadPrimitive(Type type, BinaryReader binaryReader) => Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => (object)binaryReader.ReadBoolean(),
        TypeCode.Char => binaryReader.ReadChar(),
        TypeCode.SByte => binaryReader.ReadSByte(),
        TypeCode.Byte => binaryReader.ReadByte(),
        TypeCode.Int16 => binaryReader.ReadInt16(),
        TypeCode.UInt16 => binaryReader.ReadUInt16(),
        TypeCode.Int32 => binaryReader.ReadInt32(),
        TypeCode.UInt32 => binaryReader.ReadUInt32(),
        TypeCode.Int64 => binaryReader.ReadInt64(),
        TypeCode.UInt64 => binaryReader.ReadUInt64(),
        TypeCode.Single => binaryReader.ReadSingle(),
        TypeCode.Double => binaryReader.ReadDouble(),
        _ => throw new Exception("Unknown primitive type") { Data = { ["Type"] = type.FullName } }
    };

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_message")]
    private static extern ref string? ExceptionMessage(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_data")]
    private static extern ref IDictionary? ExceptionData(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_innerException")]
    private static extern ref Exception? ExceptionInner(Exception exception);
}
