using Client.Services.Notifications;
using QuarnMobile.Notifications;
using static Client.Services.Notifications.INotificationFactory;

namespace Client.NotificationsProviders;

/// <summary>Reminds the player of each new day, which begins at midnight UTC.</summary>
public sealed class DayBeginning(INotificationFactory notificationFactory, TimeProvider clock) : IProvider
{
    public void CollectNotifications(INotificationsCollector collector) => collector.Add(notificationFactory.Create(
        NotificationsIds.GetDayBeginning(), Priority.DayBeginning, ShiftMode.Forward, TimeSpan.FromDays(1) - clock.GetUtcNow().TimeOfDay));
}
