using TextFormatting;

namespace Common.Localization;

/// <summary>The text of a key in the player's language, for code that no localization is handed to. Without a language it is the key.</summary>
public static class Texts
{
    public static string Get(string key, params object?[] values)
        => (values.Length == 0 ? LocalizationContainer.model?.GetText(key) : LocalizationContainer.model?.Format(key, values)) ?? key;

    /// <summary>A number that has been written with a point, as the player's language writes it.</summary>
    public static string Number(string number) => number.Replace(".", LocalizationContainer.model?.GetText("DecimalPoint") ?? ".");

    /// <summary>What stands behind a number in percent. French sets a space before it.</summary>
    public static string percentSign => LocalizationContainer.model?.GetText("PercentSign") ?? "%";

    /// <summary>In its two largest units.</summary>
    public static string Of(TimeSpan time) => TimeHelpers.FormatWithTwoNumbers(time, LocalizationContainer.timePostfixes!, new());
}
