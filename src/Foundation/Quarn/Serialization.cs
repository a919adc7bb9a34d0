using System.Globalization;
using System.Text;
using QuarnMobile.Serialization;

namespace Quarn;

/// <summary>JSON of stored values, configuration files and log details.</summary>
public static class Serialization
{
    // the platform's parser recurses for each bracket and builds a type for each star, without a limit
    private const int MaxTypeNameLength = 4096;
    private const int MaxTypeNameBrackets = 64;

    private static readonly HashSet<Type> _oneStringArrayTypes =
    [
        typeof(sbyte), typeof(byte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong),
        typeof(float), typeof(double), typeof(decimal)
    ];

    private static bool _verboseLog;

    /// <summary>From the first use on, the whole game formats numbers and dates alike on every device.</summary>
    static Serialization() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    /// <param name="obj">Any value.</param>
    /// <param name="formatting">Whether to break and indent lines.</param>
    /// <param name="writeTypeInfo">Whether to name types, so that the text reads back as the same objects.</param>
    public static string ToJson(object? obj, bool formatting, bool writeTypeInfo) =>
        new JsonWriter(new JsonWriter.FormattingOptions(formatting, writeTypeInfo, _oneStringArrayTypes)).SerializeValue(obj).ToString();

    public static void SerializeJsonStringValue(string s, StringBuilder stringBuilder) =>
        SerializationUtilities.SerializeJsonStringValue(s, stringBuilder);

    public static string WriteType(Type type) => type.FullName!;

    /// <summary>Makes later parse errors tell the place in the text.</summary>
    public static void SetVerboseLog(bool verboseLog) => _verboseLog = verboseLog;

    public static T FromJson<T>(string str)
    {
        var result = FromJson(str, typeof(T));
        return result is T typed ? typed : throw new Exception("Invalid type casting")
        {
            Data = { ["SerializedType"] = result?.GetType(), ["TargetType"] = typeof(T) }
        };
    }

    /// <summary>Converts scalars and sequences to the type; objects and dictionaries are of the types that the text names.</summary>
    public static object? FromJson(string str, Type type)
    {
        var value = new JsonReader(str, _verboseLog).Parse();
        return TypedConversion.IsSequence(type) || (type.IsValueType && value is IConvertible)
            ? TypedConversion.ConvertValue(value, type)
            : value;
    }

    /// <summary>Finds one of the types that texts may name.</summary>
    public static Type ReadType(string typeName) =>
        FindType(typeName) ?? throw new Exception("Unknown type name") { Data = { ["TypeName"] = typeName } };

    // the type arguments of a generic name carry their assemblies, which may have another version by now
    internal static Type? FindType(string typeName) =>
        typeName.Length > MaxTypeNameLength || typeName.AsSpan().ContainsAny('*', '&') || typeName.AsSpan().Count('[') > MaxTypeNameBrackets
            ? null
            : Type.GetType(typeName, static _ => typeof(object).Assembly, static (_, name, _) => KnownTypes.Find(name));
}
