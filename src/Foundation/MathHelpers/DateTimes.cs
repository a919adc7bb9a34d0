/*
 * Converts between DateTime and Unix time, and finds the nearest given weekday after or before a
 * date. Times made from Unix time are in UTC. On the way back the time is turned to UTC first, so
 * one of unspecified kind is taken as local.
 */
namespace QuarnMobile.MathHelpers;

public static class DateTimes
{
    public const int DaysInWeekCount = 7;

    /// <summary>
    /// Never negative, whatever the order. Subtraction ignores the kind, so pass two times of the
    /// same kind.
    /// </summary>
    public static TimeSpan Distance(DateTime dateTime1, DateTime dateTime2) => (dateTime1 - dateTime2).Duration();

    public static DateTime FromUnixMilliseconds(long unixMs) => DateTimeOffset.FromUnixTimeMilliseconds(unixMs).UtcDateTime;

    public static DateTime FromUnixSeconds(long unixSec) => DateTimeOffset.FromUnixTimeSeconds(unixSec).UtcDateTime;

    public static long GetUnixMilliseconds(DateTime dateTime) => new DateTimeOffset(dateTime.ToUniversalTime()).ToUnixTimeMilliseconds();

    public static long GetUnixSeconds(DateTime dateTime) => new DateTimeOffset(dateTime.ToUniversalTime()).ToUnixTimeSeconds();

    public static DateTime GetNextWeekDay(DateTime start, DayOfWeek day, bool excludeToday)
    {
        if (excludeToday)
            start = start.AddDays(1);
        // Adding 7 keeps the remainder from going negative: Friday (5) to Monday (1) is (1 - 5 +
        // 7) % 7 = 3 days. A start on the wanted day stays, unless excludeToday moved it on, which
        // leads to a week later. The time of day is kept.
        return start.AddDays((day - start.DayOfWeek + DaysInWeekCount) % DaysInWeekCount);
    }

    public static DateTime GetPreviousWeekDay(DateTime start, DayOfWeek day, bool excludeToday)
    {
        if (excludeToday)
            start = start.AddDays(-1);
        // The same count backwards: Monday (1) to Friday (5) is (1 - 5 + 7) % 7 = 3 days back.
        return start.AddDays(-((start.DayOfWeek - day + DaysInWeekCount) % DaysInWeekCount));
    }
}
