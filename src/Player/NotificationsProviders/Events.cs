using Client.Services.Notifications;
using QuarnMobile.Notifications;
using static Client.Services.Notifications.INotificationFactory;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext;

namespace Client.NotificationsProviders;

/// <summary>Reminds the player of an event's start and of its last days, as far as they lie ahead.</summary>
public abstract class EventProvider(INotificationFactory notificationFactory, Player.Timer.IModel timer) : IProvider
{
    public void CollectNotifications(INotificationsCollector collector)
    {
        var now = timer.utcNow;
        foreach (var (id, priority, utc) in GetReminders().Where(reminder => now < reminder.utc))
            collector.Add(notificationFactory.Create(id, priority, ShiftMode.Forward, utc - now));
    }

    protected static Reminder Start(string key, DateTime utc) => new(NotificationsIds.GetEventStart(key), Priority.EventStart, utc);

    protected static Reminder Expire(string key, DateTime utc) => new(NotificationsIds.GetEventExpire(key), Priority.EventExpire, utc);

    protected abstract IEnumerable<Reminder> GetReminders();

    protected sealed record Reminder(string id, Priority priority, DateTime utc);
}

public sealed class WinStreak(INotificationFactory notificationFactory, Player.WinStreakCore.IModel model, Player.Timer.IModel timer)
    : EventProvider(notificationFactory, timer)
{
    private const string Key = "WinStreak";

    protected override IEnumerable<Reminder> GetReminders()
    {
        var run = model.currentState as ActiveState;
        if (run != null)
            yield return Expire(Key, run.finishUtc.AddDays(-1));
        if ((run?.nextNotificationWinStreak ?? model.currentState as UpcomingState) is { } upcoming)
            yield return Start(Key, upcoming.startUtc);
    }
}

public sealed class VipBrawl(INotificationFactory notificationFactory, Player.VipBrawl.Facade.IModel model, Player.Timer.IModel timer)
    : EventProvider(notificationFactory, timer)
{
    protected override IEnumerable<Reminder> GetReminders()
    {
        foreach (var start in model.eventStartUtcs)
            yield return Start("Brawl", start);
        if (!model.eventActive || model.activeState is not { isPassPurchased: true, eventFinishUtc: var finish })
            yield break;
        yield return Expire("BrawlThreeDays", finish.AddDays(-3));
        yield return Expire("BrawlTwoDays", finish.AddDays(-2));
        yield return Expire("BrawlTwelveHours", finish.AddHours(-12));
    }
}
