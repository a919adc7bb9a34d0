/*
 * Renders a log record and its inner records as one text, outermost first, each with its message,
 * details and stack trace. The optional time is that of the outermost record only.
 */
using System.Text;

namespace QuarnMobile.Monitoring.Log;

using Serialization = Quarn.Serialization;

public static class LogFormatter
{
    public static string FormatLogData(LogData logData, bool needTime)
    {
        var builder = new StringBuilder();
        if (needTime)
            builder.Append($"[{logData.utc} utc] ");

        for (var data = logData; data != null; data = data.inner)
        {
            if (data != logData)
                builder.Append('\n');
            builder.Append(data.message);
            if (data.details.Count > 0)
                builder.Append("\nData:");
            foreach (var (key, value) in data.details)
                builder.Append($"\n{key} : {Serialize(value)}");
            if (!string.IsNullOrEmpty(data.stackTrace))
                builder.Append("\nStackTrace:\n").Append(data.stackTrace);
        }
        return builder.ToString();
    }

    private static string? Serialize(object? value)
    {
        // Strings and primitives are written as plain text, without JSON quotes; null adds
        // nothing.
        if (value is null or string || value.GetType().IsPrimitive)
            return value?.ToString();
        try
        {
            // If a value can't be serialized, its ToString is used, so one odd detail doesn't cost
            // the whole log entry.
            return Serialization.ToJson(value, true, false);
        }
        catch (Exception)
        {
            return value.ToString();
        }
    }
}
