/*
 * Decodes values, each from a presence byte, the codes of its type and its content, in the order
 * in which Writer sends them. ReadObject guards the nesting and calls ReadRecord, which resolves
 * the type, checks it against the expected one and lets ReadValue pick the decoding by ValueKind.
 * Containers, fields and custom serializers come back to ReadObject for what they hold. Depth,
 * byte budget and step history are shared by the whole recursion, so an instance must do one read
 * at a time.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Quarn;

namespace QuarnMobile.Serialization.Binary;

internal sealed class Reader(TypeCodes typeCodes, CustomSerializerProvider customSerializerProvider) : IReader
{
    /// <summary>
    /// Depths 0 to 6 pass, so a type may have seven levels; int[][] takes three, two for the arrays
    /// and one for int.
    /// </summary>
    private const int MaxTypeDepth = 6;

    /// <summary>Of a dictionary or a set: whoever chooses keys that collide has each compared with all others.</summary>
    private const int MaxKeys = 1024;

    private readonly DeserializationHistory _deserializationHistory = new();
    private readonly ConstructedTypes _constructedTypes = new();
    private int _depth;
    /// <summary>
    /// Bytes of the current top-level value that no collection has claimed yet; ReadCount draws on
    /// it.
    /// </summary>
    private long _unclaimedBytes;

    /// <summary>
    /// Unpacks by hand what Writer makes of an object[], so that each element is checked against a
    /// type of its own and gets its own byte budget.
    /// </summary>
    public object?[] ReadObjects(BinaryReader binaryReader, Func<IReadOnlyList<object?>, IEnumerable<Type>> getTypes)
    {
        if (binaryReader.ReadByte() != Constants.NotNull || ReadType(binaryReader, 0) != typeof(object[]))
            throw new InvalidDataException("Not an array of objects");
        var count = binaryReader.ReadInt32();
        var objects = new List<object?>();
        // An iterator is resumed only after the previous object was added, so getTypes can choose
        // the next type by the objects already read.
        foreach (var type in getTypes(objects))
            objects.Add(ReadObject(binaryReader, type));
        return objects.Count == count ? [.. objects] : throw new InvalidDataException($"{count} objects in place of {objects.Count}");
    }

    public object? ReadObject(BinaryReader binaryReader, Type type)
    {
        // The outermost call sets the byte budget; nested calls go on drawing from it.
        if (_depth++ == 0)
            _unclaimedBytes = GetBytesLeft(binaryReader);
        try
        {
            if (_depth > Constants.MaxDepth)
                throw new InvalidDataException("Value is nested too deeply");
            return ReadRecord(binaryReader, type);
        }
        catch (Exception exception)
        {
            exception.Data["LatestDeserializedTypes"] = _deserializationHistory.messages;
            throw;
        }
        finally
        {
            // Needed after a failure too, or the next read would count as nested and keep the old
            // byte budget.
            _depth--;
        }
    }

    private object? ReadRecord(BinaryReader binaryReader, Type expectedType)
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
        // Checked before the content is read, so no object of a wrong type is built. Derived types
        // pass: a List<int> fits a field of type IList.
        if (!type.IsAssignableTo(expectedType))
            throw new InvalidDataException($"{type} in place of {expectedType}");
        return ReadValue(type, binaryReader);
    }

    /// <summary>
    /// Mirrors Writer.WriteType: an outer type comes before its parts, so List&lt;int[]&gt; is read
    /// as List&lt;&gt;, Array, int.
    /// </summary>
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
        // The order of ValueKind matters here: kinds up to Decimal don't reach a custom
        // serializer. Writer makes the same test, and the two must agree or the bytes are misread.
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

    /// <summary>
    /// Message, data and inner exception are read first because Writer sends them first. They are
    /// set through field accessors, as no constructor runs and Message and InnerException have no
    /// setters.
    /// </summary>
    private object ReadException(Type type, BinaryReader binaryReader)
    {
        var message = (string?)ReadObject(binaryReader, typeof(string));
        var data = (IDictionary?)ReadObject(binaryReader, typeof(IDictionary));
        var inner = (Exception?)ReadObject(binaryReader, typeof(Exception));
        var exception = (Exception)ReadFields(RuntimeHelpers.GetUninitializedObject(type), type, binaryReader);
        ExceptionMessage(exception) = message;
        ExceptionData(exception) = data;
        ExceptionInner(exception) = inner;
        return exception;
    }

    /// <summary>
    /// The stream holds neither field names nor a count, so both ends must list the same fields in
    /// the same order. Structs work too: target is the box, which SetValue changes in place.
    /// </summary>
    private object ReadFields(object target, Type type, BinaryReader binaryReader)
    {
        foreach (var field in type.GetSerializableInstanceFields())
        {
            _deserializationHistory.LogField(field);
            field.SetValue(target, ReadObject(binaryReader, field.FieldType));
        }
        return target;
    }

    private object ReadDictionary(Type type, BinaryReader binaryReader)
    {
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        // A type without exactly two type arguments, such as Hashtable, is read with object keys
        // and values.
        var (keyType, valueType) = type.GenericTypeArguments is [var key, var value] ? (key, value) : (typeof(object), typeof(object));
        for (var left = ReadKeyCount(keyType, binaryReader); left > 0; left--)
            dictionary.Add(ReadObject(binaryReader, keyType)!, ReadObject(binaryReader, valueType));
        return dictionary;
    }

    private object ReadCollection(Type type, BinaryReader binaryReader)
    {
        var contract = type.GetCollectionContract()!;
        var elementType = contract.GenericTypeArguments[0];
        var add = contract.GetMethod(nameof(ICollection<>.Add))!;
        // Lists only append, so the byte limit is enough; other collections, such as HashSet<int>,
        // compare their elements and get the key limit as well.
        var count = type.IsAssignableTo(typeof(IList)) ? ReadCount(binaryReader) : ReadKeyCount(elementType, binaryReader);
        var collection = Activator.CreateInstance(type)!;
        for (var left = count; left > 0; left--)
            add.Invoke(collection, BindingFlags.DoNotWrapExceptions, null, [ReadObject(binaryReader, elementType)], null);
        return collection;
    }

    private Array ReadArray(Type elementType, BinaryReader binaryReader)
    {
        var isBlittable = elementType.IsBlittable();
        // Raw elements claim their full size, others one byte each: an int[1000] claims 4000
        // bytes, a string[1000] only 1000.
        var array = Array.CreateInstance(elementType, ReadCount(binaryReader, isBlittable ? Marshal.SizeOf(elementType) : 1));
        if (isBlittable)
        {
            binaryReader.BaseStream.ReadExactly(
                MemoryMarshal.CreateSpan(ref MemoryMarshal.GetArrayDataReference(array), Buffer.ByteLength(array)));
            return array;
        }

        if (!elementType.IsPrimitive)
            _deserializationHistory.LogArrayCount(array.Length);
        // Elements of type bool and char stand bare; an element that isn't primitive has its own
        // presence byte and type.
        for (var i = 0; i < array.Length; i++)
            array.SetValue(elementType.IsPrimitive ? ReadPrimitive(elementType, binaryReader) : ReadObject(binaryReader, elementType), i);
        return array;
    }

    /// <summary>
    /// An element takes a byte at least, so all collections of a value together can't have more elements than it has bytes.
    /// A larger count is refused before memory is taken for it.
    /// </summary>
    private int ReadCount(BinaryReader binaryReader, int elementSize = 1)
    {
        var count = binaryReader.ReadInt32();
        var left = long.Min(GetBytesLeft(binaryReader), _unclaimedBytes);
        // Widened before multiplying: as an int product, 1 << 30 elements of 4 bytes would wrap to
        // 0 and pass.
        var size = (long)count * elementSize;
        if (count < 0 || size > left)
            throw new InvalidDataException($"Count {count} does not fit the {left} bytes left");
        // Claims add up across nesting: of 100 bytes, an outer array that claims 60 leaves 40 for
        // the collections inside it.
        _unclaimedBytes -= size;
        return count;
    }

    /// <summary>
    /// Exactly 1024 keys still pass. The declared type decides, so string keys of an object-keyed
    /// dictionary are limited too.
    /// </summary>
    private int ReadKeyCount(Type keyType, BinaryReader binaryReader)
    {
        var count = ReadCount(binaryReader);
        // nobody can choose texts that collide: the runtime hashes them with a secret
        return count <= MaxKeys || keyType == typeof(string) ? count : throw new InvalidDataException($"{count} keys are too many");
    }

    private static long GetBytesLeft(BinaryReader binaryReader) => binaryReader.BaseStream.Length - binaryReader.BaseStream.Position;

    /// <summary>
    /// Boxes each value as its own type, which SetValue and Enum.ToObject rely on; nint and nuint
    /// end in the exception.
    /// </summary>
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

    /// <summary>
    /// Returns a reference to the private field, so assigning to the call sets it; the name must
    /// match the runtime's field.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_message")]
    private static extern ref string? ExceptionMessage(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_data")]
    private static extern ref IDictionary? ExceptionData(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_innerException")]
    private static extern ref Exception? ExceptionInner(Exception exception);
}
