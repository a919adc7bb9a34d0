using Client.Services.Notifications;
using QuarnMobile.Notifications;
using static Client.Services.Notifications.INotificationFactory;

namespace Client.NotificationsProviders;

/// <summary>Reminds the player of a season's last day, and of the start of those to come.</summary>
public sealed class Seasons(INotificationFactory notificationFactory, Player.SeasonCore.IModel seasonsModel, Player.Timer.IModel timer) : IProvider
{
    public void CollectNotifications(INotificationsCollector collector)
    {
        if (!seasonsModel.IsSeasonAvailable())
            return;
        var now = timer.utcNow;
        if (seasonsModel.activeSeason?.finishUtc.AddDays(-1) is { } lastDay && now < lastDay)
            collector.Add(notificationFactory.Create(NotificationsIds.GetSeasonExpire(), Priority.SeasonExpire, ShiftMode.Back, lastDay - now));
        foreach (var start in seasonsModel.seasonStartUtcs.Where(start => now < start))
            collector.Add(notificationFactory.Create(NotificationsIds.GetSeasonStart(), Priority.SeasonStart, ShiftMode.Forward, start - now));
    }
}
