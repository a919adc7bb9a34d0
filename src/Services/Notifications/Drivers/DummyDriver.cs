using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.Processes;

namespace QuarnMobile.Notifications.Drivers;

/// <summary>For a platform without reminders: it only logs.</summary>
public sealed class DummyDriver(ILogger logger, IProcessor parallelProcessor, ITimer platformTimer) : IDriver
{
    private IProcessHandler? _cancelAllProcess;

    public bool IsPermissionGranted() => true;

    public void Schedule(Notification notification) =>
        Log($"{notification.title}\n{notification.body}\n on '{notification.fireLocalTime}' (localTime) (priority {notification.priority})");

    public IAsyncOperation AskForPermission() => Operations.Of(() => Log("Asking for notifications permission"));

    public IAsyncOperation CancelAll()
    {
        var operation = new AsyncOperation.AsyncOperation();
        _cancelAllProcess = parallelProcessor.StartProcess(() => operation.AssignResultOf(CancelAllProcess), operation.SetException);
        return operation;
    }

    public DeliveredAnalyticsContext[] GetDeliveredNotificationsAnalyticsContext() => [];

    public void Deinitialize()
    {
        _cancelAllProcess?.Interrupt();
        Log("Notifications driver deinitialized");
    }

    private IEnumerator CancelAllProcess()
    {
        yield return platformTimer.CreateDelay(TimeSpan.FromSeconds(1));
        Log("All notifications canceled");
    }

    private void Log(string message) => logger.Log(Severity.Info, new LogData(message));
}
