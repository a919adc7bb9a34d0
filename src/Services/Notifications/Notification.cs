namespace QuarnMobile.Notifications;

/// <summary>A reminder that the platform shows while the player is away.</summary>
/// <param name="priority">Of two that would come too close together, the lower value is kept.</param>
public sealed record Notification(
    string id, string title, string body, DateTime fireLocalTime, TimeSpan durationToFire, int priority, AnalyticsContext analyticsContext);

public sealed class AnalyticsContext(string id, DateTime deliveryUtc)
{
    public readonly string id = id;
    public readonly DateTime deliveryUtc = deliveryUtc;
}

public sealed record DeliveredAnalyticsContext(string id, DateTime deliveryUtc, bool clicked);

public interface IProvider
{
    void CollectNotifications(INotificationsCollector collector);
}

public interface INotificationsCollector
{
    void Add(Notification notification);
}

public interface INotificationsConsumer
{
    /// <summary>Takes out all that was collected.</summary>
    Notification[] Consume();
}

public sealed class NotificationsRepository : INotificationsCollector, INotificationsConsumer
{
    private readonly List<Notification> _notifications = [];

    public void Add(Notification notification) => _notifications.Add(notification);

    public Notification[] Consume()
    {
        var notifications = _notifications.ToArray();
        _notifications.Clear();
        return notifications;
    }
}
