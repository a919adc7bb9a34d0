using System.Globalization;
using System.Text;

namespace QuarnMobile.Analytics.SenderDrivers.Http;

using Serialization = Quarn.Serialization;

/// <summary>Writes events and batches as the JSON that the collector reads.</summary>
internal sealed class Formatter(string projectName)
{
    private readonly StringBuilder _stringBuilder = new(1000);

    public string FormatEvent(string eventName, IReadOnlyDictionary<string, object?> eventParams)
    {
        try
        {
            _stringBuilder.Clear().Append('{');
            AddSerializedValue("event", eventName);
            AddSerializedValue("offset", 0);
            _stringBuilder.Append(",\"meta\":{");
            AddSerializedValue("event_name", eventName);
            foreach (var (key, value) in eventParams)
            {
                if (value != null)
                    AddSerializedValue(key, value);
            }
            return _stringBuilder.Append("}}").ToString();
        }
        catch (Exception exception)
        {
            throw new Exception("Unable to generate JSON for event") { Data = { ["EventName"] = eventName, ["Message"] = exception.Message } };
        }
    }

    public string FormatBatch(IEnumerable<string> events)
    {
        _stringBuilder.Clear().Append("{\"events\":[").AppendJoin(',', events).Append(']');
        AddSerializedValue("project", projectName);
        return _stringBuilder.Append('}').ToString();
    }

    private void AddSerializedValue(string name, object value)
    {
        if (_stringBuilder[^1] != '{')
            _stringBuilder.Append(',');
        Serialization.SerializeJsonStringValue(name, _stringBuilder);
        _stringBuilder.Append(':');
        if (value is string text)
            Serialization.SerializeJsonStringValue(text, _stringBuilder);
        else
            _stringBuilder.Append(CultureInfo.InvariantCulture, $"{ToLiteral(value)}");
    }

    private static object ToLiteral(object value) => value switch
    {
        bool flag => flag ? "true" : "false",
        float number when !float.IsFinite(number) => "null",
        double number when !double.IsFinite(number) => "null",
        int or uint or long or float or double => value,
        DateTime time => new DateTimeOffset(time.ToUniversalTime()).ToUnixTimeSeconds(),
        _ => throw new NotSupportedException($"No JSON for a value of type {value?.GetType().Name ?? "null"}"),
    };
}
