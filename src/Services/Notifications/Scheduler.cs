using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;
using static QuarnMobile.Notifications.IScheduler;

namespace QuarnMobile.Notifications;

public interface IScheduler
{
    public enum State { NotScheduled = 0, Scheduled = 1, Canceling = 2 }

    State state { get; }

    IAsyncOperation AskForPermission();
    void Register(IProvider provider);
    void Unregister(IProvider provider);
    void ScheduleNotifications();
    IAsyncOperation CancelAll();
    DeliveredAnalyticsContext[] GetDeliveredNotificationsAnalytics();
}

public interface IDriver
{
    bool IsPermissionGranted();
    void Schedule(Notification notification);
    IAsyncOperation AskForPermission();
    IAsyncOperation CancelAll();
    DeliveredAnalyticsContext[] GetDeliveredNotificationsAnalyticsContext();
    void Deinitialize();

    public sealed class AskForPermissionException(string message) : Exception(message);
}

public sealed class Scheduler(
    IDriver driver, INotificationsCollector notificationsCollector, INotificationsConsumer notificationsConsumer, IProcessor parallelProcessor)
    : IScheduler
{
    private readonly List<IProvider> _providers = [];

    /// <summary>At first as if scheduled: the last run may have left some.</summary>
    public State state { get; private set; } = State.Scheduled;

    public IAsyncOperation AskForPermission() => driver.AskForPermission();

    public void Register(IProvider provider) => _providers.Add(provider);

    public void Unregister(IProvider provider) => _providers.Remove(provider);

    public void ScheduleNotifications()
    {
        Require(State.NotScheduled);
        if (!driver.IsPermissionGranted())
            return;
        foreach (var provider in _providers)
            provider.CollectNotifications(notificationsCollector);
        foreach (var notification in notificationsConsumer.Consume())
            driver.Schedule(notification);
        state = State.Scheduled;
    }

    public IAsyncOperation CancelAll()
    {
        Require(State.Scheduled);
        state = State.Canceling;
        return parallelProcessor.StartAsyncOperation(CancelProcess);
    }

    public DeliveredAnalyticsContext[] GetDeliveredNotificationsAnalytics() => driver.GetDeliveredNotificationsAnalyticsContext();

    private IEnumerator CancelProcess()
    {
        yield return driver.CancelAll().WaitFinishedProcess();
        state = State.NotScheduled;
    }

    private void Require(State expected)
    {
        if (state != expected)
            throw new WrongSchedulerStateException(state, expected);
    }
}

public sealed class WrongSchedulerStateException : Exception
{
    public WrongSchedulerStateException(State currentState, State expectedState) : base("wrong scheduler state")
    {
        Data["CurrentState"] = currentState;
        Data["ExpectedState"] = expectedState;
    }
}
