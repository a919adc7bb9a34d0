/*
 * Tests the night limiter, the overlap resolver and the Android notification driver. For the
 * driver the test class is itself the notification center: Send fills _sent, the test edits
 * statuses there, and the driver reads them back through GetStatus. Each Open builds a new driver
 * over the same disk and the same _sent, which is how a later run of the game is played.
 */
using Client.Services.LocalStorage;
using QuarnMobile.Notifications;
using QuarnMobile.Notifications.Drivers;
using QuarnMobile.Notifications.FireNotificationTimeLimiter;
using QuarnMobile.Notifications.TimeOverlapResolver;
using static QuarnMobile.Notifications.FireNotificationTimeLimiter.ILimiter;

namespace Services.Tests.Notifications;

public sealed class RemindersTests : ServiceTest, INotificationCenter
{
    private static readonly DateTime _midnight = new(2027, 1, 6, 0, 0, 0, DateTimeKind.Utc);

    private readonly Dictionary<int, (PlatformNotification sent, NotificationStatus status)> _sent = [];

    /// <summary>
    /// Android 13, the first level on which an app must ask at run time before it may post
    /// notifications.
    /// </summary>
    public int sdkLevel => 33;
    public string? lastIntentData { get; private set; }

    /// <summary>
    /// Hours count from _midnight, so -2 is 22:00 the day before and 33 is 9:00 the day after. The
    /// night runs from 22:00, two hours before midnight, to 9:00, and both ends are still allowed:
    /// 23 moves forward to 33 or back to 22, while 9 and 22 stay.
    /// </summary>
    [Theory]
    [InlineData(3, 9, -2)]
    [InlineData(9, 9, 9)]
    [InlineData(22, 22, 22)]
    [InlineData(23, 33, 22)]
    public void TheNightIsLeftForwardOrBack(int hour, int forward, int back)
    {
        var limiter = new Limiter(TimeSpan.FromHours(9), TimeSpan.FromHours(2));

        Assert.Equal(_midnight.AddHours(forward), limiter.Shift(_midnight.AddHours(hour), ShiftMode.Forward));
        Assert.Equal(_midnight.AddHours(back), limiter.Shift(_midnight.AddHours(hour), ShiftMode.Back));
    }

    /// <summary>
    /// A lower priority number wins. In the second row 20 beats 0 and 40 beats 20, and 0 does not
    /// return although it is 40 minutes from 40. In the third row 20 loses to 0, while 30 stays
    /// because a gap of exactly 30 minutes is enough. The first row shows that the input need not
    /// be sorted.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10, 0 }, new[] { 5, 1 }, new[] { 0 })]
    [InlineData(new[] { 0, 20, 40 }, new[] { 3, 2, 1 }, new[] { 40 })]
    [InlineData(new[] { 0, 20, 30 }, new[] { 1, 2, 3 }, new[] { 0, 30 })]
    public void OfRemindersTooCloseTogetherTheMoreImportantStays(int[] minutes, int[] priorities, int[] kept)
    {
        var collected = new NotificationsRepository();
        foreach (var (minute, priority) in minutes.Zip(priorities))
            collected.Add(Remind(minute, priority));

        var resolved = new TimeOverlapResolver(collected, TimeSpan.FromMinutes(30), engine.random).Consume();

        Assert.Equal(kept, resolved.Select(reminder => reminder.fireLocalTime.Minute));
    }

    [Fact]
    public void ALaterRunKnowsWhatWasDeliveredAndClickedAndCancelsTheRest()
    {
        var first = Open();
        foreach (var minute in (int[])[1, 2, 3])
            first.Schedule(Remind(minute));
        // Ids are given from 0 in scheduling order, so ids 0 and 1 are reminders "1" and "2", and
        // id 2 stays scheduled.
        foreach (var id in (int[])[0, 1])
            _sent[id] = (_sent[id].sent, NotificationStatus.Delivered);
        lastIntentData = _sent[1].sent.intentData;

        var later = Open();
        Assert.Equal(
            [new("1", _midnight.AddMinutes(1), clicked: false), new("2", _midnight.AddMinutes(2), clicked: true)],
            later.GetDeliveredNotificationsAnalyticsContext());
        var cancel = later.CancelAll();
        // Until the cancelling has finished, a new reminder is refused with an exception.
        Assert.Throws<Exception>(() => later.Schedule(Remind(4)));
        Wait(1.5);

        Assert.True(cancel is { isFinished: true, isFailed: false });
        // The center's CancelAll does nothing, so id 2 can have gone only through a Cancel of its
        // own.
        Assert.DoesNotContain(2, _sent.Keys);
        Assert.Empty(Open().GetDeliveredNotificationsAnalyticsContext());
    }

    [Fact]
    public void WithNothingLeftToCancelNobodyWaits() => Assert.True(Open().CancelAll() is { isFinished: true, isFailed: false });

    [Fact]
    public void APlatformThatFailsToAskFailsOnlyTheQuestion() => Assert.IsType<NotSupportedException>(Open().AskForPermission().exception);

    void INotificationCenter.RegisterChannel(string id, string name, string description) { }

    bool INotificationCenter.HasPermission(string permission) => false;

    void INotificationCenter.RequestPermission(string permission) => throw new NotSupportedException();

    /// <summary>
    /// Add throws on an id that is still present, so a driver that reused one would fail the test.
    /// </summary>
    void INotificationCenter.Send(PlatformNotification notification, string channelId, int id) => _sent.Add(id, (notification, NotificationStatus.Scheduled));

    /// <summary>
    /// An unknown id yields the default tuple and with it the enum's zero value, not an exception.
    /// </summary>
    NotificationStatus INotificationCenter.GetStatus(int id) => _sent.GetValueOrDefault(id).status;

    void INotificationCenter.Cancel(int id) => _sent.Remove(id);

    // this platform forgets to, which is why each one is cancelled again
    void INotificationCenter.CancelAll() { }

    private static Notification Remind(int minute, int priority = 1) =>
        new($"{minute}", "Title", "Body", _midnight.AddMinutes(minute), default, priority, new($"{minute}", _midnight.AddMinutes(minute)));

    private AndroidDriver Open() => new(this, new("Lamplight"), processor, timer, disk.Open(), Schema.scheduledNotifications);
}
