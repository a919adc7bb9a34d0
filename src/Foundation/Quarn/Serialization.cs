using System.Globalization;
using System.Text;

namespace Quarn;

/// <summary>JSON of stored values, configuration files and log details.</summary>
public static class Serialization
{
    private static readonly HashSet<Type> _oneStringArrayTypes =
    [
        typeof(sbyte), typeof(byte), typeof(short), typeof(ushort), typeof(int), typeof(uint), typeof(long), typeof(ulong),
        typeof(float), typeof(double), typeof(decimal)
    ];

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
}
