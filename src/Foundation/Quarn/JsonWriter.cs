/*
 * Turns a value into JSON text by its runtime type, in one StringBuilder that grows through
 * recursive calls. SerializeValue writes scalars itself and hands lists, dictionaries and other
 * objects to their own methods, which call it again for each element or member. _recursionLevel
 * and _indent follow the nesting, so each raise needs its matching drop. Nothing is reset between
 * calls, so a second SerializeValue on one writer adds to the earlier text; Serialization.ToJson
 * makes a new writer for each value.
 */
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Quarn;

/// <summary>
/// Writes any value as JSON. Configuration fingerprints are taken over this text, so each space of it counts.
/// </summary>
public sealed class JsonWriter(JsonWriter.FormattingOptions formattingOptions)
{
    private const int IndentStep = 2;

    private readonly StringBuilder _builder = new();
    /// <summary>
    /// Compares by reference, so that two equal but separate objects are not taken for a loop.
    /// Holds the shallowest level at which each object was met.
    /// </summary>
    private readonly Dictionary<object, int> _refTypeObjects = new(ReferenceEqualityComparer.Instance);
    private int _indent;
    private int _recursionLevel;

    public StringBuilder SerializeValue(object? value)
    {
        // Throws a catchable exception before the stack runs out; this also ends loops made of
        // lists or dictionaries alone, which CheckReferenceLoop doesn't see.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        _recursionLevel++;
        switch (value)
        {
            case null:
                _builder.Append("null");
                break;
            case string text:
                SerializationUtilities.SerializeJsonStringValue(text, _builder);
                break;
            case char character:
                SerializationUtilities.SerializeJsonStringValue(character.ToString(), _builder);
                break;
            case bool flag:
                _builder.Append(flag ? "true" : "false");
                break;
            case Enum:
                _builder.Append('"').Append(value).Append('"');
                break;
            case IList list:
                SerializeArray(list);
                break;
            case IDictionary dictionary:
                SerializeDict(dictionary);
                break;
            case float number:
                _builder.Append(ToRoundTripText(number));
                break;
            case double number:
                _builder.Append(ToRoundTripText(number));
                break;
            case decimal number:
                _builder.Append(ToRoundTripText((double)number));
                break;
            case sbyte or byte or short or ushort or int or uint or long or ulong:
                _builder.Append(CultureInfo.InvariantCulture, $"{value}");
                break;
            case DateTime time:
                _builder.Append(CultureInfo.InvariantCulture, $"\"{time:yyyy-MM-dd HH:mm:ss}\"");
                break;
            case TimeSpan span:
                _builder.Append(CultureInfo.InvariantCulture, $"\"{span:c}\"");
                break;
            // A HashSet is no IList, and without this case it would be written as an object with
            // its fields.
            case IEnumerable set when value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(HashSet<>):
                SerializeArray(set.Cast<object?>().ToArray());
                break;
            default:
                // A struct is boxed anew when a field is read, so tracking its reference would
                // tell nothing.
                if (!value.GetType().IsValueType)
                    CheckReferenceLoop(value);
                SerializeObject(value);
                break;
        }
        _recursionLevel--;
        return _builder;
    }

    private void CheckReferenceLoop(object value)
    {
        // An object may come back at the same or a shallower level, and the shallower one is then
        // kept; deeper it throws. An object at level 2 whose field points to itself is met again
        // at level 3 and stops there.
        if (!_refTypeObjects.TryGetValue(value, out var level) || level > _recursionLevel)
            _refTypeObjects[value] = _recursionLevel;
        else if (level < _recursionLevel)
            throw new Exception("Serialization.Json: Unhandled reference loop");
    }

    private void SerializeArray(IList list)
    {
        // The first element alone decides, and a null there means one line per element. With int
        // among the one-line types, formatted text has [1, 2]; an empty list gives [].
        var oneLine = list.Count == 0 ||
            (list[0] is { } first && formattingOptions.oneStringArrayTypes?.Contains(first.GetType()) == true);
        _builder.Append('[');
        if (!oneLine)
            StartLine(IndentStep);
        for (var i = 0; i < list.Count; i++)
        {
            if (i > 0)
            {
                _builder.Append(',');
                if (!oneLine)
                    StartLine();
                else if (formattingOptions.formatting)
                    _builder.Append(' ');
            }
            SerializeValue(list[i]);
        }
        if (!oneLine)
            StartLine(-IndentStep);
        _builder.Append(']');
    }

    private void SerializeDict(IDictionary dictionary)
    {
        var isFirst = true;
        _builder.Append('{');
        StartLine(IndentStep);
        if (formattingOptions.writeTypeInfo)
        {
            // The runtime type must have the key type and the value type as its type arguments, in
            // this order.
            var types = dictionary.GetType().GetGenericArguments();
            _builder.Append("\"$dict\":\"");
            // A string key type is left out: string to int gives System.Int32, int to string gives
            // System.Int32:System.String.
            if (types[0] != typeof(string))
                _builder.Append(Serialization.WriteType(types[0])).Append(':');
            _builder.Append(Serialization.WriteType(types[1])).Append('"');
            isFirst = false;
        }
        foreach (DictionaryEntry entry in dictionary)
        {
            Separate(ref isFirst);
            SerializationUtilities.SerializeJsonStringValue(Convert.ToString(entry.Key, CultureInfo.InvariantCulture)!, _builder);
            _builder.Append(':');
            SerializeValue(entry.Value);
        }
        // An empty dictionary gets both line breaks too, unlike an empty list.
        StartLine(-IndentStep);
        _builder.Append('}');
    }

    private void SerializeObject(object value)
    {
        var isFirst = true;
        _builder.Append('{');
        StartLine(IndentStep);
        if (formattingOptions.writeTypeInfo)
        {
            _builder.Append("\"$type\": \"").Append(Serialization.WriteType(value.GetType())).Append('"');
            isFirst = false;
        }
        switch (value)
        {
            case ICustomJsonSerializable custom:
                foreach (var (name, member) in custom.Write())
                    SerializeField(name, member, ref isFirst);
                break;
            case Type type:
                SerializeField("$TypeAssemblyQualifiedName", type.AssemblyQualifiedName, ref isFirst);
                break;
            default:
                foreach (var field in value.GetType().GetSerializableInstanceFields())
                    SerializeField(field.Name, field.GetValue(value), ref isFirst);
                break;
        }
        StartLine(-IndentStep);
        _builder.Append('}');
    }

    private void SerializeField(string name, object? value, ref bool isFirst)
    {
        Separate(ref isFirst);
        // Fields have a space after the colon and dictionary entries have none; changing either
        // alters the fingerprints.
        _builder.Append('"').Append(name).Append("\": ");
        SerializeValue(value);
    }

    private void Separate(ref bool isFirst)
    {
        if (!isFirst)
        {
            _builder.Append(',');
            StartLine();
        }
        isFirst = false;
    }

    private void StartLine(int indentChange = 0)
    {
        if (!formattingOptions.formatting)
            return;
        // Applied before the line is begun, so a closing bracket lines up with the line that
        // opened it.
        _indent += indentChange;
        _builder.Append('\n').Append(' ', _indent);
    }

    private static string ToRoundTripText(float value)
    {
        // Tries the short form first and keeps it if it parses back to the same value: 0.1 stays
        // 0.1, while a third fails as 0.3333333 and becomes 0.333333343.
        var text = value.ToString("G7", CultureInfo.InvariantCulture);
        return float.Parse(text, CultureInfo.InvariantCulture).Equals(value) ? text : value.ToString("G9", CultureInfo.InvariantCulture);
    }

    private static string ToRoundTripText(double value)
    {
        // As for float, with 15 and 17 digits: 0.1 stays short, a third becomes
        // 0.33333333333333331.
        var text = value.ToString("G15", CultureInfo.InvariantCulture);
        return double.Parse(text, CultureInfo.InvariantCulture).Equals(value) ? text : value.ToString("G17", CultureInfo.InvariantCulture);
    }

    /// <param name="formatting">Whether to break and indent lines.</param>
    /// <param name="writeTypeInfo">Whether to name types, so that the text reads back as the same objects.</param>
    /// <param name="oneStringArrayTypes">Arrays that begin with one of these stay on one line.</param>
    public sealed record FormattingOptions(bool formatting, bool writeTypeInfo, IReadOnlySet<Type>? oneStringArrayTypes);
}
