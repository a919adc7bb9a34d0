using System.Collections;
using Art.Theme;
using Orvex;
using QuarnMobile.Notifications.Drivers;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>
/// Shows a due reminder as a card at the top of the window, where it is in nobody's way at the table. Once the game has quit, nothing is left to do that.
/// </summary>
internal sealed class WindowReminders : INotificationCenter
{
    private readonly Sheets _sheets;
    private readonly Dictionary<int, PlatformNotification> _scheduled = [];
    private readonly HashSet<int> _delivered = [];
    private ReminderCard? _card;
    private string? _cardIntentData;

    public WindowReminders(Sheets sheets)
    {
        _sheets = sheets;
        sheets.StartProcedure(Watch());
    }

    /// <summary>Has all that a recent phone has.</summary>
    public int sdkLevel => int.MaxValue;

    /// <summary>The click that brings the focus back reaches no button, so the card counts as clicked when the mouse is on it.</summary>
    public string? lastIntentData => _card is { isUnderMouse: true } ? _cardIntentData : null;

    // the window is the one channel, and needs nobody's leave
    public void RegisterChannel(string id, string name, string description) { }

    public bool HasPermission(string permission) => true;

    public void RequestPermission(string permission) { }

    public void Send(PlatformNotification notification, string channelId, int id) => _scheduled[id] = notification;

    public NotificationStatus GetStatus(int id) =>
        _scheduled.ContainsKey(id) ? NotificationStatus.Scheduled : _delivered.Contains(id) ? NotificationStatus.Delivered : NotificationStatus.Unknown;

    public void Cancel(int id) => _scheduled.Remove(id);

    public void CancelAll()
    {
        _scheduled.Clear();
        _delivered.Clear();
        _cardIntentData = null;
        _card?.Linger();
    }

    private IEnumerator Watch()
    {
        var second = new WaitRealSeconds(1);
        while (true)
        {
            yield return second;
            var now = _sheets.frame.clock.GetLocalNow().DateTime;
            foreach (var (id, due) in _scheduled.Where(entry => entry.Value.fireLocalTime <= now).OrderBy(entry => entry.Value.fireLocalTime))
                Deliver(id, due);
        }
    }

    private void Deliver(int id, PlatformNotification notification)
    {
        _scheduled.Remove(id);
        _delivered.Add(id);
        _card?.sceneObject.Destroy();
        (_card, _cardIntentData) = (_sheets.Add<ReminderCard>(), notification.intentData);
        _card.Say(notification.title, notification.text);
        _sheets.engine.device.AskForAttention();
    }
}

[Original("Sheets/ReminderCard")]
public sealed class ReminderCard : KelvoBehavior, IExample
{
    private static readonly WaitRealSeconds _readingTime = new(4);

    private Text _title = null!;
    private Text _body = null!;

    public bool isUnderMouse => !sceneObject.isDestroyed && engine.pointer.hovered == sceneObject;

    public void Say(string title, string body) => (_title.text, _body.text) = (title, body);

    /// <summary>Stays a little, for a player who has only just come back to see what called.</summary>
    public void Linger()
    {
        if (!sceneObject.isDestroyed)
            StartProcedure(Go());

        IEnumerator Go()
        {
            yield return _readingTime;
            sceneObject.Destroy();
        }
    }

    public void ShowExample() => Say("A new day at the club", "The tables are brushed and the lamps are on.");

    protected override Node Build() => Clickable(Row(
            Icon("lamp", 96),
            Column(Text("", PosterHeading).As(out _title), Text("", Body).As(out _body)).Spacing(Space.Tiny).Align(Anchor.Left).Width(0).Flex()))
        .With<Common.Ui.Buttons.UiInputClickRegistrator>(click => click.SetOnClick(() => sceneObject.Destroy()))
        .Style(Paper).Padding(Space.Cards).Spacing(Space.Cards).Width(600).At(Anchor.Top, 0, -Space.Tiny);
}
