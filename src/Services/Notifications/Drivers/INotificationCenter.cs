namespace QuarnMobile.Notifications.Drivers;

/// <summary>The part of the platform that shows reminders at their time.</summary>
public interface INotificationCenter
{
    int sdkLevel { get; }

    /// <summary>That of the reminder by which the player last came into the game.</summary>
    string? lastIntentData { get; }

    void RegisterChannel(string id, string name, string description);
    bool HasPermission(string permission);
    void RequestPermission(string permission);
    void Send(PlatformNotification notification, string channelId, int id);
    NotificationStatus GetStatus(int id);
    void Cancel(int id);

    /// <summary>Those that wait and those that show.</summary>
    void CancelAll();
}

public enum NotificationStatus { Unknown, Scheduled, Delivered }

public sealed record PlatformNotification(string title, string text, DateTime fireLocalTime, string intentData, string smallIcon, string largeIcon, int number);
