using System.Text;
using Common.Localization;

namespace TextFormatting;

public static class TimeHelpers
{
    private const int MostUnits = 2;

    public static string FormatShort(DateTime utc) => Texts.Get("ShortDate", $"{utc:yyyy}", $"{utc:MM}", $"{utc:dd}");

    public static string FormatWithTwoNumbers(TimeSpan timeSpan, ITimePostfixes timePostfixes, StringBuilder stringBuilder)
        => stringBuilder.AppendTimeSpan(timeSpan, timePostfixes).ToString();

    /// <summary>The largest unit and the one below it, which is left out when it is 0.</summary>
    public static StringBuilder AppendTimeSpan(this StringBuilder sb, TimeSpan timeSpan, ITimePostfixes timePostfixes)
    {
        ReadOnlySpan<int> values = [timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds];
        var units = 0;
        for (var i = 0; i < values.Length && units < MostUnits; i++)
        {
            if (values[i] <= 0)
            {
                units += units > 0 ? 1 : 0;
                continue;
            }
            if (units > 0)
                sb.Append(' ');
            sb.Append(values[i]).Append(i switch
            {
                0 => timePostfixes.days,
                1 => timePostfixes.hours,
                2 => timePostfixes.minutes,
                _ => timePostfixes.seconds,
            });
            units++;
        }
        return sb;
    }
}

/// <summary>The units that follow the numbers of a time text.</summary>
public interface ITimePostfixes
{
    string days { get; }
    string hours { get; }
    string minutes { get; }
    string seconds { get; }
}
