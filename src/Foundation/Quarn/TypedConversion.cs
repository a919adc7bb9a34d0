using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quarn;

/// <summary>Turns what <see cref="JsonReader"/> has read into the types that the text or the caller asks for.</summary>
internal static class TypedConversion
{
    private const string TypeObjectMember = "$TypeAssemblyQualifiedName";

    public static object? ConvertAnnotated(Dictionary<string, object?> members)
    {
        if (members.TryGetValue("$dict", out var types))
            return ToDictionary(ToName(types), members);
        if (members.TryGetValue(TypeObjectMember, out var typeObject))
            return Serialization.FindType(ToName(typeObject));
        return members.TryGetValue("$type", out var type) ? ToObject(ToName(type), members) : members;
    }

    public static object? ConvertValue(object? value, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (value == null || type.IsInstanceOfType(value))
            return value;
        if (type == typeof(DateTime))
            return DateTime.Parse((string)value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
        if (type == typeof(TimeSpan))
            return ToTimeSpan((string)value);
        if (type.IsEnum)
            return Enum.Parse(type, (string)value);
        if (type.IsArray)
        {
            var elements = ToList((IList)value, type.GetElementType()!);
            var array = Array.CreateInstance(type.GetElementType()!, elements.Count);
            elements.CopyTo(array, 0);
            return array;
        }
        if (IsGeneric(type, typeof(List<>)))
            return ToList((IList)value, type.GetGenericArguments()[0]);
        if (IsGeneric(type, typeof(HashSet<>)))
            return Activator.CreateInstance(type, ToList((IList)value, type.GetGenericArguments()[0]));
        return Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }

    public static bool IsSequence(Type type) => type.IsArray || IsGeneric(type, typeof(List<>)) || IsGeneric(type, typeof(HashSet<>));

    private static string ToName(object? annotation) =>
        annotation as string ?? throw new Exception("Unknown type name") { Data = { ["TypeName"] = annotation } };

    private static bool IsGeneric(Type type, Type definition) => type.IsGenericType && type.GetGenericTypeDefinition() == definition;

    private static object ToDictionary(string types, Dictionary<string, object?> members)
    {
        var names = types.Split(':');
        if (names.Length > 2)
            throw new Exception($"Invalid $dict value: {types}");

        var keyType = names.Length == 1 ? typeof(string) : Serialization.ReadType(names[0]);
        var valueType = Serialization.ReadType(names[^1]);
        var dictionary = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(keyType, valueType))!;
        foreach (var (name, value) in members)
        {
            if (name != "$dict")
                dictionary[ToKey(name, keyType)] = ConvertValue(value, valueType);
        }
        return dictionary;
    }

    private static object ToKey(string text, Type type) =>
        type == typeof(Type) ? Serialization.ReadType(text) : ConvertValue(text, type)!;

    private static object ToObject(string typeName, Dictionary<string, object?> members)
    {
        var type = Serialization.ReadType(typeName);
        var target = RuntimeHelpers.GetUninitializedObject(type);
        if (target is ICustomJsonSerializable custom)
        {
            custom.Read(members);
            return target;
        }

        foreach (var name in members.Keys)
        {
            if (!name.StartsWith('$') && type.GetField(name, BindingFlags.Public | BindingFlags.Instance) == null)
                throw new Exception($"Serialization.Json: Non existent field in type {typeName} key {name}");
        }
        foreach (var field in type.GetSerializableInstanceFields())
        {
            if (members.TryGetValue(field.Name, out var value) && value != null)
                SetField(target, field, value);
        }
        return target;
    }

    private static void SetField(object target, FieldInfo field, object value)
    {
        try
        {
            field.SetValue(target, ConvertValue(value, field.FieldType));
        }
        catch (Exception)
        {
            throw new Exception("Serialization.Json: Can't assign value to field due to different types")
            {
                Data = { ["valueType"] = value.GetType(), ["fieldType"] = field.FieldType, ["fieldName"] = field.Name }
            };
        }
    }

    private static IList ToList(IList source, Type elementType)
    {
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(elementType), source.Count)!;
        foreach (var element in source)
            list.Add(ConvertValue(element, elementType));
        return list;
    }

    /// <summary>The platform reads "25:00" as 25 days.</summary>
    private static TimeSpan ToTimeSpan(string text)
    {
        var hoursEnd = text.IndexOf(':');
        if (hoursEnd >= 0 && !text.AsSpan(0, hoursEnd).Contains('.'))
        {
            if (!int.TryParse(text.AsSpan(0, hoursEnd), CultureInfo.InvariantCulture, out var hours))
                throw new Exception("Can't parse hours substring in timespan") { Data = { ["TimeSpanString"] = text } };
            if (hours is <= -24 or >= 24)
                throw new Exception("Hours value is out of range in timespan") { Data = { ["TimeSpanString"] = text, ["Hours"] = hours } };
        }
        return TimeSpan.Parse(text, CultureInfo.InvariantCulture);
    }
}
