using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Platform;
using QuarnMobile.Processes;
using QuarnMobile.Storage;

namespace QuarnMobile.Notifications.Drivers;

using Serialization = Quarn.Serialization;

/// <summary>Remembers what it has scheduled, so that a later run can cancel it and a return can tell what was delivered.</summary>
public sealed class AndroidDriver : IDriver
{
    private const string Permission = "android.permission.POST_NOTIFICATIONS";
    private static readonly TimeSpan _cancelAllDelay = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan _cancellationTimeout = TimeSpan.FromSeconds(0.25);

    private readonly INotificationCenter _center;
    private readonly Config _config;
    private readonly IProcessor _parallelProcessor;
    private readonly ITimer _platformTimer;
    private readonly Dictionary<int, string> _scheduledNotifications;
    private readonly Action _save;
    private int _lastId;
    private IProcessHandler? _cancelAllProcess;

    public AndroidDriver(
        INotificationCenter center, Config config, IProcessor parallelProcessor, ITimer platformTimer, Storage.Storage storage,
        IValue<Dictionary<int, string>> scheduledNotificationsValue)
    {
        (_center, _config, _parallelProcessor, _platformTimer) = (center, config, parallelProcessor, platformTimer);
        _scheduledNotifications = storage.Read(scheduledNotificationsValue, []);
        _save = () => storage.Write(scheduledNotificationsValue, _scheduledNotifications);
        center.RegisterChannel(config.androidChannelId, config.channelName, config.channelName);
    }

    private bool isCanceling => _cancelAllProcess is { state: not ProcessState.Finished };

    /// <summary>A player who refused simply sees none of them.</summary>
    public bool IsPermissionGranted() => true;

    public IAsyncOperation AskForPermission() => Operations.Of(() =>
    {
        if (_center.sdkLevel >= _config.minPermissionSdkLevel && !_center.HasPermission(Permission))
            _center.RequestPermission(Permission);
    });

    public void Schedule(Notification notification)
    {
        if (isCanceling)
            throw new Exception("Cannot schedule notifications while CancelAll is in progress");
        var analytics = Serialization.ToJson(notification.analyticsContext, false, true);
        var id = TakeFreeId();
        _center.Send(
            new PlatformNotification(
                notification.title, notification.body, notification.fireLocalTime, analytics,
                _config.notificationSmallIcon, _config.notificationLargeIcon, _config.notificationRepresents),
            _config.androidChannelId, id);
        _scheduledNotifications.Add(id, analytics);
        _save();
    }

    public IAsyncOperation CancelAll()
    {
        if (isCanceling)
            throw new Exception("Cancel is already requested");
        var operation = new AsyncOperation.AsyncOperation();
        _cancelAllProcess = _parallelProcessor.StartProcess(() => operation.AssignResultOf(CancelAllProcess), operation.SetException);
        return operation;
    }

    public DeliveredAnalyticsContext[] GetDeliveredNotificationsAnalyticsContext() => _center.sdkLevel < _config.minIntentsSdkLevel ? [] :
    [
        .. from scheduled in _scheduledNotifications
           where _center.GetStatus(scheduled.Key) == NotificationStatus.Delivered
           let context = Serialization.FromJson<AnalyticsContext>(scheduled.Value)
           select new DeliveredAnalyticsContext(context.id, context.deliveryUtc, clicked: scheduled.Value == _center.lastIntentData),
    ];

    public void Deinitialize() => _cancelAllProcess?.Interrupt();

    private int TakeFreeId()
    {
        for (var id = _lastId; id < _config.maxNotificationsCount; id++)
        {
            if (!_scheduledNotifications.ContainsKey(id))
                return _lastId = id;
        }
        throw new Exception("Notifications max count reached") { Data = { ["MaxCount"] = _config.maxNotificationsCount } };
    }

    private IEnumerator CancelAllProcess()
    {
        _lastId = 0;
        var ids = _scheduledNotifications.Keys.ToArray();
        _center.CancelAll();
        // the lobby waits for this, and a desktop is done at once
        if (ids.Any(id => _center.GetStatus(id) == NotificationStatus.Scheduled))
            yield return _platformTimer.CreateDelay(_cancelAllDelay);
        foreach (var id in ids)
        {
            bool IsScheduled() => _center.GetStatus(id) == NotificationStatus.Scheduled;
            if (IsScheduled())
            {
                _center.Cancel(id);
                yield return _platformTimer.CreateWaitWhileWithTimeout(IsScheduled, _cancellationTimeout);
            }
            _scheduledNotifications.Remove(id);
        }
        // once, for the player waits for the disk
        if (ids.Length > 0)
            _save();
    }

    public sealed record Config(string channelName)
    {
        public string androidChannelId { get; init; } = "channelId1";
        public int maxNotificationsCount { get; init; } = 500;
        public int minIntentsSdkLevel { get; init; } = 23;
        public int minPermissionSdkLevel { get; init; } = 33;
        public string notificationSmallIcon { get; init; } = "small_icon";
        public string notificationLargeIcon { get; init; } = "large_icon";
        public int notificationRepresents { get; init; } = 1;
    }
}
