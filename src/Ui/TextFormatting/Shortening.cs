using Common.Localization;

namespace TextFormatting;

/// <summary>Large numbers in at most four digits. Digits are cut, never rounded, and a number that isn't round never looks so.</summary>
public static class Shortening
{
    private const long Thousand = 1000;

    private static readonly string[] _postfixes = ["K", "M", "B", "T"];

    public static string Perform(int value) => Perform((long)value);

    public static string Perform(long value) => value switch
    {
        < Thousand => value.ToString(),
        < 100 * Thousand => $"{value / Thousand} {value % Thousand:000}",
        _ => FormatWithPostfix(value),
    };

    private static string FormatWithPostfix(long value)
    {
        var postfix = 0;
        var isCut = false;
        while (value >= Thousand * Thousand && postfix < _postfixes.Length - 1)
        {
            postfix++;
            isCut |= value % Thousand != 0;
            value /= Thousand;
        }
        var whole = value / Thousand;
        var rest = value % Thousand;
        if (!isCut && rest == 0 || whole >= Thousand)
            return whole + _postfixes[postfix];
        var digits = whole >= 100 ? 1 : whole >= 10 ? 2 : 3;
        return Texts.Number($"{whole}.{rest.ToString("000")[..digits]}{_postfixes[postfix]}");
    }
}
