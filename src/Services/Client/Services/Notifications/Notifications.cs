/*
 * Puts the reminder parts together and defines their ids and text keys. The constructor builds a
 * scheduler, which shares one repository with its overlap resolver, and a factory, which holds the
 * limiter. An id from NotificationsIds leads to the title and body through NotificationHelper.
 */
using Orvex;
using QuarnMobile.Notifications;
using QuarnMobile.Notifications.FireNotificationTimeLimiter;
using QuarnMobile.Notifications.TimeOverlapResolver;
using QuarnMobile.Processes;

namespace Client.Services.Notifications;

/// <summary>The game's reminders: in the player's language, never at night, and not too close together.</summary>
public sealed class Notifications
{
    public Notifications(
        IDriver driver, Config configuration, QuarnMobile.Localization.IModel localizationModel, IProcessor parallelProcessor,
        TimeProvider clock, RandomNumbers random)
    {
        var repository = new NotificationsRepository();
        // Both must get the same repository, or the resolver would look at other reminders than
        // the scheduler's.
        scheduler = new Scheduler(driver, repository, new TimeOverlapResolver(repository, configuration.minInterval, random), parallelProcessor);
        notificationFactory = new NotificationFactory(
            clock, localizationModel, new Limiter(configuration.fromDayStartMinDelay, configuration.beforeDayEndMinDelay));
    }

    public IScheduler scheduler { get; }
    public INotificationFactory notificationFactory { get; }

    /// <summary>
    /// The first two go to the limiter, and minInterval goes to the overlap resolver.
    /// </summary>
    public sealed record Config(TimeSpan fromDayStartMinDelay, TimeSpan beforeDayEndMinDelay, TimeSpan minInterval);
}

public static class NotificationsIds
{
    public static string GetDayBeginning() => "DayBeginning";
    public static string GetSlotLootBoxOpened() => "SlotLootBoxOpened";
    public static string GetNoOpeningSlotLootBoxes() => "NoOpeningSlotLootBoxes";
    public static string GetSeasonStart() => "SeasonStart";
    public static string GetSeasonExpire() => "SeasonExpire";
    /// <summary>
    /// The key keeps the ids of different events apart: "Easter" gives "EasterEventStart".
    /// </summary>
    public static string GetEventStart(string eventKey) => eventKey + "EventStart";
    public static string GetEventExpire(string eventKey) => eventKey + "EventExpire";
}

public static class NotificationHelper
{
    /// <summary>
    /// The localization is asked for this key, so renaming an id means renaming its texts:
    /// "SeasonStart" gives "NotificationSeasonStartTitle".
    /// </summary>
    public static string GetTitleKey(string id) => $"Notification{id}Title";
    public static string GetBodyKey(string id) => $"Notification{id}Body";
    public static string LocalizeTitle(QuarnMobile.Localization.IModel localizationModel, string id) => localizationModel.GetText(GetTitleKey(id));
    public static string LocalizeBody(QuarnMobile.Localization.IModel localizationModel, string id) => localizationModel.GetText(GetBodyKey(id));
}
