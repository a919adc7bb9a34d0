namespace QuarnMobile.Notifications.FireNotificationTimeLimiter;

public interface ILimiter
{
    public enum ShiftMode { Forward = 0, Back = 1 }

    DateTime Shift(DateTime fireLocalTime, ShiftMode shiftMode);
}

/// <summary>Moves a time of the night to the morning after it or the evening before.</summary>
public sealed class Limiter(TimeSpan fromDayStartMinDelay, TimeSpan beforeDayEndMinDelay) : ILimiter
{
    public DateTime Shift(DateTime fireLocalTime, ILimiter.ShiftMode shiftMode)
    {
        var midnight = fireLocalTime.Date;
        if (fireLocalTime - midnight >= fromDayStartMinDelay)
        {
            midnight = midnight.AddDays(1);
            if (midnight - fireLocalTime >= beforeDayEndMinDelay)
                return fireLocalTime;
        }
        return shiftMode switch
        {
            ILimiter.ShiftMode.Forward => midnight + fromDayStartMinDelay,
            ILimiter.ShiftMode.Back => midnight - beforeDayEndMinDelay,
            _ => throw new ArgumentOutOfRangeException(nameof(shiftMode), shiftMode, null),
        };
    }
}
