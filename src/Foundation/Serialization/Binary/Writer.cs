/*
 * Encodes a value as a presence byte, the codes of its run-time type and its content. WriteObject
 * is the entry, to which elements, fields and custom serializers return for nested values;
 * WriteType sends the type and WriteValue picks the encoding by ValueKind. The type codes must be
 * loaded before the first write. The depth is shared by the whole recursion, so an instance must
 * write one value at a time. Bytes go out as they are made, so a failure can leave part of a value
 * in the stream.
 */
using System.Collections;
using System.Runtime.InteropServices;
using Quarn;

namespace QuarnMobile.Serialization.Binary;

internal sealed class Writer(TypeCodes typeCodes, CustomSerializerProvider customSerializerProvider) : IWriter
{
    private int _depth;

    public void WriteObject(object? obj, BinaryWriter binaryWriter)
    {
        // A null is this one byte, with no type after it and no depth check.
        if (obj == null)
        {
            binaryWriter.Write(Constants.Null);
            return;
        }

        // At most 128 values can be open at once; an object that holds itself would otherwise
        // recurse until the stack overflows.
        if (_depth == Constants.MaxDepth)
            throw new Exception("Value is nested too deeply or holds itself") { Data = { ["Type"] = obj.GetType().FullName } };
        _depth++;
        try
        {
            binaryWriter.Write(Constants.NotNull);
            // The run-time type is sent, not the declared one of the field or element, so a
            // derived object keeps its type.
            WriteType(obj.GetType(), binaryWriter);
            WriteValue(obj, obj.GetType(), binaryWriter);
        }
        finally
        {
            _depth--;
        }
    }

    /// <summary>
    /// Sends outer types before their parts: int[][] gives Array, Array, int, and List&lt;int[]&gt;
    /// gives List&lt;&gt;, Array, int.
    /// </summary>
    private void WriteType(Type type, BinaryWriter binaryWriter)
    {
        for (; type.IsArray; type = type.GetElementType()!)
            binaryWriter.Write(GetCode(typeof(Array), type));

        if (!type.IsGenericType)
        {
            binaryWriter.Write(GetCode(type, type));
            return;
        }
        binaryWriter.Write(GetCode(type.GetGenericTypeDefinition(), type));
        foreach (var argument in type.GetGenericArguments())
            WriteType(argument, binaryWriter);
    }

    /// <summary>
    /// Fails for a type that isn't among the loaded ones; describedType, the array or generic type
    /// around it, serves only the message.
    /// </summary>
    private uint GetCode(Type type, Type describedType) => typeCodes.FindCode(type)
        ?? throw new Exception("Unknown type") { Data = { ["Type"] = describedType.FullName } };

    private void WriteValue(object value, Type type, BinaryWriter binaryWriter)
    {
        var kind = type.GetKind();
        // The type is already sent here, so a custom serializer writes only the content.
        if (kind > ValueKind.Decimal && customSerializerProvider.TryGetSerializer(type, out var serializer))
        {
            serializer.Serialize(value, this, binaryWriter);
            return;
        }

        switch (kind)
        {
            case ValueKind.Primitive:
            case ValueKind.Enumeration:
                WritePrimitive(value, type, binaryWriter);
                break;
            case ValueKind.Text:
                binaryWriter.Write((string)value);
                break;
            case ValueKind.DateTime:
                // Only the ticks travel, not the Kind; Reader marks the result as Utc.
                binaryWriter.Write(((DateTime)value).Ticks);
                break;
            case ValueKind.TimeSpan:
                binaryWriter.Write(((TimeSpan)value).Ticks);
                break;
            case ValueKind.Decimal:
                binaryWriter.Write((decimal)value);
                break;
            case ValueKind.Exception:
                var exception = (Exception)value;
                // These three go ahead of the fields, in the order in which Reader.ReadException
                // takes them.
                WriteObject(exception.Message, binaryWriter);
                WriteObject(exception.Data, binaryWriter);
                WriteObject(exception.InnerException, binaryWriter);
                WriteFields(value, type, binaryWriter);
                break;
            case ValueKind.Dictionary:
                var dictionary = (IDictionary)value;
                binaryWriter.Write(dictionary.Count);
                // The enumerator of IDictionary yields DictionaryEntry even for a Dictionary<,>,
                // whose generic enumerator yields KeyValuePair.
                foreach (DictionaryEntry entry in dictionary)
                {
                    WriteObject(entry.Key, binaryWriter);
                    WriteObject(entry.Value, binaryWriter);
                }
                break;
            case ValueKind.Array:
                WriteArray((Array)value, type.GetElementType()!, binaryWriter);
                break;
            case ValueKind.Collection:
                // Gathered first, so that the count sent ahead matches the elements that follow.
                object?[] elements = [.. ((IEnumerable)value).Cast<object?>()];
                binaryWriter.Write(elements.Length);
                foreach (var element in elements)
                    WriteObject(element, binaryWriter);
                break;
            case ValueKind.UnsupportedCollection:
                throw new Exception("Collection type serialization is not supported") { Data = { ["CollectionType"] = type.FullName } };
            case ValueKind.Record:
                WriteFields(value, type, binaryWriter);
                break;
        }
    }

    private void WriteFields(object value, Type type, BinaryWriter binaryWriter)
    {
        foreach (var field in type.GetSerializableInstanceFields())
            WriteObject(field.GetValue(value), binaryWriter);
    }

    /// <summary>
    /// After the count come raw memory for blittable elements, bare values for bool and char, or
    /// full objects for types that aren't primitive, enums included. An int[3] takes 4 bytes of
    /// count and 12 of content.
    /// </summary>
    private void WriteArray(Array array, Type elementType, BinaryWriter binaryWriter)
    {
        binaryWriter.Write(array.Length);
        if (elementType.IsBlittable())
        {
            binaryWriter.Write(MemoryMarshal.CreateReadOnlySpan(ref MemoryMarshal.GetArrayDataReference(array), Buffer.ByteLength(array)));
            return;
        }
        foreach (var element in array)
        {
            if (elementType.IsPrimitive)
                WritePrimitive(element, elementType, binaryWriter);
            else
                WriteObject(element, binaryWriter);
        }
    }

    /// <summary>
    /// Unboxing needs the exact type but accepts an enum as its underlying integer, which
    /// Type.GetTypeCode also reports, so enums pass through here.
    /// </summary>
    private static void WritePrimitive(object value, Type type, BinaryWriter binaryWriter)
    {
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Boolean: binaryWriter.Write((bool)value); break;
            case TypeCode.Char: binaryWriter.Write((char)value); break;
            case TypeCode.SByte: binaryWriter.Write((sbyte)value); break;
            case TypeCode.Byte: binaryWriter.Write((byte)value); break;
            case TypeCode.Int16: binaryWriter.Write((short)value); break;
            case TypeCode.UInt16: binaryWriter.Write((ushort)value); break;
            case TypeCode.Int32: binaryWriter.Write((int)value); break;
            case TypeCode.UInt32: binaryWriter.Write((uint)value); break;
            case TypeCode.Int64: binaryWriter.Write((long)value); break;
            case TypeCode.UInt64: binaryWriter.Write((ulong)value); break;
            case TypeCode.Single: binaryWriter.Write((float)value); break;
            case TypeCode.Double: binaryWriter.Write((double)value); break;
            default: throw new Exception("Unknown primitive type") { Data = { ["Type"] = type.FullName } };
        }
    }
}
