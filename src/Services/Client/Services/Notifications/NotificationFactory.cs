/*
 * Builds a reminder from an id and a delay: it adds the delay to the local time, lets the limiter
 * shift the result, and looks the texts up by id. Create only returns the notification, so
 * scheduling it is up to the caller.
 */
using QuarnMobile.Notifications;
using QuarnMobile.Notifications.FireNotificationTimeLimiter;
using static Client.Services.Notifications.INotificationFactory;

namespace Client.Services.Notifications;

public interface INotificationFactory
{
    /// <summary>Of two reminders that would come too close together, the lower value is kept.</summary>
    public enum Priority { SlotLootBox = 1, EventExpire = 2, SeasonExpire = 3, SeasonStart = 4, DayBeginning = 5, EventStart = 5 }

    /// <summary>Where a reminder goes that would come at night.</summary>
    public enum ShiftMode { Forward = 0, Back = 1 }

    /// <param name="id">One of <see cref="NotificationsIds"/>; it also picks the texts.</param>
    Notification Create(string id, Priority priority, ShiftMode shiftMode, TimeSpan timeSpanToFire);
}

internal sealed class NotificationFactory(TimeProvider clock, QuarnMobile.Localization.IModel localizationModel, ILimiter limiter) : INotificationFactory
{
    private static readonly TimeSpan _shortestDelay = TimeSpan.FromSeconds(1);

    public Notification Create(string id, Priority priority, ShiftMode shiftMode, TimeSpan timeSpanToFire)
    {
        if (timeSpanToFire < TimeSpan.Zero)
            throw new Exception("Notification time span to fire must be non-negative");
        // The value is cast to ILimiter.ShiftMode by number below, so the two enums must stay in
        // step.
        if (!Enum.IsDefined(shiftMode))
            throw new ArgumentOutOfRangeException(nameof(shiftMode), shiftMode, null);

        var now = clock.GetLocalNow().DateTime;
        var fireTime = limiter.Shift(now + timeSpanToFire, (ILimiter.ShiftMode)shiftMode);
        // A shift back can end before now. At 02:00, with a delay of 1 h and a shifted time of
        // 22:00 the day before, the reminder gets 02:00:01 and a duration of 1 s.
        return new Notification(
            id,
            NotificationHelper.LocalizeTitle(localizationModel, id),
            NotificationHelper.LocalizeBody(localizationModel, id),
            fireLocalTime: fireTime < now ? now + _shortestDelay : fireTime,
            durationToFire: fireTime - now < _shortestDelay ? _shortestDelay : fireTime - now,
            (int)priority,
            new AnalyticsContext(id, new DateTimeOffset(fireTime, clock.LocalTimeZone.GetUtcOffset(fireTime)).UtcDateTime));
    }
}
