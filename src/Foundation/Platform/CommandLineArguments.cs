using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace QuarnMobile.Platform;

/// <summary>Reads the arguments of the process as keys, each of which may be followed by a value.</summary>
public static class CommandLineArguments
{
    internal static string[] arguments { private get; set; } = Environment.GetCommandLineArgs();

    public static bool HasKey(string key) => arguments.Contains(key);

    public static bool GetValue(string key, [NotNullWhen(true)] out string? value)
    {
        var next = arguments.SkipWhile(argument => argument != key).ElementAtOrDefault(1);
        value = next?.StartsWith('-') == false ? next : null;
        return value != null;
    }

    public static bool GetStringValue(string key, out string value) => Parse(key, text => text, "", out value);

    public static bool GetBoolValue(string key, out bool value) => Parse(key, bool.Parse, false, out value);

    public static bool GetIntValue(string key, out int value) => Parse(key, text => int.Parse(text, CultureInfo.InvariantCulture), 0, out value);

    public static bool GetUshortValue(string key, out ushort value) =>
        Parse(key, text => ushort.Parse(text, CultureInfo.InvariantCulture), default, out value);

    public static bool GetEnumValue<T>(string key, out T value) where T : struct, Enum => Parse(key, Enum.Parse<T>, default, out value);

    private static bool Parse<T>(string key, Func<string, T> parse, T absent, out T value)
    {
        var isFound = GetValue(key, out var text);
        value = isFound ? parse(text!) : absent;
        return isFound;
    }
}
