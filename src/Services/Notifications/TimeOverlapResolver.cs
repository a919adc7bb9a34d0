using Orvex;

namespace QuarnMobile.Notifications.TimeOverlapResolver;

/// <summary>Of reminders that would come too close together it keeps the more important one; between equals, chance decides.</summary>
public sealed class TimeOverlapResolver(INotificationsConsumer notificationsConsumer, TimeSpan minInterval, RandomNumbers random) : INotificationsConsumer
{
    public Notification[] Consume()
    {
        var kept = new List<Notification>();
        foreach (var next in notificationsConsumer.Consume().OrderBy(notification => notification.fireLocalTime))
        {
            if (kept is not [.., var last] || next.fireLocalTime - last.fireLocalTime >= minInterval)
                kept.Add(next);
            else if (next.priority < last.priority || (next.priority == last.priority && random.Range(0, 2) == 1))
                kept[^1] = next;
        }
        return [.. kept];
    }
}
