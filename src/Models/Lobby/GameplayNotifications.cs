using Client.Misc.Locks;

namespace Client.GameplayNotifications;

/// <summary>A small pop-up about something that has progressed.</summary>
public interface IGameplayNotification
{
    /// <summary>Has nothing worth showing.</summary>
    bool isDegenerate { get; }

    bool CanBeMerged(IGameplayNotification other);

    IGameplayNotification Merge(IGameplayNotification other);
}

public interface IController
{
    bool HasNotification<T>() where T : IGameplayNotification;

    T ConsumeNotification<T>() where T : IGameplayNotification;

    T[] ConsumeNotifications<T>() where T : IGameplayNotification;

    /// <summary>Becomes one with a waiting notification about the same thing.</summary>
    void AddNotification(IGameplayNotification notification);
}

public sealed class NotificationNotFoundException<T> : Exception
{
    public NotificationNotFoundException() : base("GameplayNotification not found") => Data["ActionType"] = typeof(T).FullName;
}

/// <param name="notificationComparer">Without one, notifications wait in the order in which they came.</param>
public sealed class GameplayNotifications(IComparer<IGameplayNotification>? notificationComparer = null) : IController
{
    private readonly List<IGameplayNotification> _notifications = [];

    /// <summary>Held by flows that no pop-up may interrupt.</summary>
    public Locker displayLocker { get; } = new();

    public bool HasNotification<T>() where T : IGameplayNotification => _notifications.Exists(static notification => notification is T);

    public T ConsumeNotification<T>() where T : IGameplayNotification
        => (T)(Take(static notification => notification is T) ?? throw new NotificationNotFoundException<T>());

    public T[] ConsumeNotifications<T>() where T : IGameplayNotification
    {
        var found = _notifications.OfType<T>().ToArray();
        _notifications.RemoveAll(static notification => notification is T);
        return found;
    }

    public void AddNotification(IGameplayNotification notification)
    {
        var merged = Take(queued => queued.CanBeMerged(notification))?.Merge(notification);
        if (merged is not { isDegenerate: true })
            _notifications.Add(merged ?? notification);
        if (notificationComparer != null)
            _notifications.Sort(notificationComparer);
    }

    private IGameplayNotification? Take(Predicate<IGameplayNotification> isWanted)
    {
        var index = _notifications.FindIndex(isWanted);
        if (index < 0)
            return null;
        var notification = _notifications[index];
        _notifications.RemoveAt(index);
        return notification;
    }
}
