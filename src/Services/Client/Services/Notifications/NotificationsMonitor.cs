/*
 * Ties the reminders to the application's life: Init subscribes OnLeaving to pause, restart and
 * quit, and OnReturned to the end of a pause. The scheduler's state tells them whether to schedule
 * or cancel, and delivered reminders become analytics events on the return. Init works once, and
 * not after Deinitialize.
 */
using Client.Services.Analytics;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Notifications;
using QuarnMobile.Platform;
using QuarnMobile.Platform.Client;

namespace Client.Services.NotificationsMonitor;

public interface IController
{
    void Init();
}

/// <summary>Schedules the reminders when the player leaves; on the return it reports those that were shown and cancels the rest.</summary>
public sealed class NotificationsMonitor(
    IScheduler scheduler, ISender analyticsSender, ClientBaseParameters clientBaseParameters, IPausableApplication pausableApplication,
    IEventListener beforePlatformRestartEvent, IEventListener beforeQuitEvent) : IController
{
    private bool _isInitialized;
    private bool _isDeinitialized;

    public void Init()
    {
        if (_isDeinitialized)
            throw new Exception("Attempt to Init deinitialized component");
        if (_isInitialized)
            throw new Exception("Attempt init twice");
        pausableApplication.onPaused.Subscribe(OnLeaving);
        pausableApplication.onUnpaused.Subscribe(OnReturned);
        beforePlatformRestartEvent.onFire.Subscribe(OnLeaving);
        beforeQuitEvent.onFire.Subscribe(OnLeaving);
        _isInitialized = true;
    }

    public void Deinitialize()
    {
        if (_isDeinitialized)
            throw new Exception("Component already deinitialized");
        _isDeinitialized = true;
        // Without Init there is nothing to unsubscribe, but the flag above still bars a later
        // Init.
        if (!_isInitialized)
            return;
        pausableApplication.onPaused.Unsubscribe(OnLeaving);
        pausableApplication.onUnpaused.Unsubscribe(OnReturned);
        beforePlatformRestartEvent.onFire.Unsubscribe(OnLeaving);
        beforeQuitEvent.onFire.Unsubscribe(OnLeaving);
    }

    private void OnLeaving()
    {
        // A quit can follow a pause, and this check keeps the second call from scheduling again.
        if (scheduler.state == IScheduler.State.NotScheduled)
            scheduler.ScheduleNotifications();
    }

    private void OnReturned(TimeSpan pauseDuration)
    {
        // Delivered reminders are read before the cancel below, and reported whatever state the
        // scheduler is in.
        foreach (var (id, deliveryUtc, clicked) in scheduler.GetDeliveredNotificationsAnalytics())
            analyticsSender.SendEvent(new NotificationDeliveredEvent(clientBaseParameters) { id = id, deliveryUtc = deliveryUtc, isClicked = clicked });
        if (scheduler.state == IScheduler.State.Scheduled)
            scheduler.CancelAll();
    }
}
