using System.Globalization;
using QuarnMobile.MathHelpers;

namespace TextFormatting;

public static class NumberHelpers
{
    public static string FormatWithSign(int count, Sign sign, Position position) => new TextBuilder(count).AddSign(sign, position).Build();

    public static string FormatWithSign(long amount, Sign sign, Position position) => new TextBuilder(amount).AddSign(sign, position).Build();

    public static string FormatWithSign(float value, Sign sign, Position position) => new TextBuilder(value).AddSign(sign, position).Build();

    public static string FormatWithSign(Multiplier value, Sign sign, Position position) => new TextBuilder(value).AddSign(sign, position).Build();

    public static string FormatWithSigns(int count, Sign prefix, Sign postfix) => FormatWithSigns(Shortening.Perform(count), prefix, postfix);

    public static string FormatWithSigns(string text, Sign prefix, Sign postfix)
        => new TextBuilder(text).AddSign(postfix, Position.Postfix).AddSign(prefix, Position.Prefix).Build();

    public static string FormatFractionalNumber(long numerator, long denominator)
        => new TextBuilder(numerator).AddSign(Sign.Slash, Position.Postfix).Append(denominator).Build();

    public static string FormatRange(int min, int max) => FormatRange((long)min, max);

    public static string FormatRange(long min, long max)
        => min == max ? Shortening.Perform(min) : new TextBuilder(min).AddSign(Sign.Minus, Position.Postfix).Append(max).Build();

    /// <summary>What the multiplier adds, in percent but without the sign.</summary>
    public static string GetAddedPercent(Multiplier multiplier) => Shortening.Perform((long)multiplier.ToAddedPercent());

    /// <summary>For formats such as "{0:N0}".</summary>
    public static NumberFormatInfo spaceSeparated { get; } = new() { NumberGroupSeparator = " " };

    public static string FormatWithCustomSeparator(long number, string separator)
        => number.ToString("N0", new NumberFormatInfo { NumberGroupSeparator = separator });

    public static string FormatWithSpaceSeparator(long number) => FormatWithCustomSeparator(number, " ");
}
