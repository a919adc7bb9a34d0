/*
 * Shows a pool tip and holds back the collect button until ten seconds have passed. Build lays out
 * the widgets, Play fills in the tip and notes the start time, and OnUpdate moves the countdown
 * until it swaps the waiting part for the button and calls onWatched. Play writes to widgets that
 * Build assigns, so the sheet must be built first. Both buttons end in Leave, which hands onClosed
 * to Close.
 */
using Art.Theme;
using Common.Localization;
using Common.Ui.Widgets;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>A pool tip to look at while a countdown runs.</summary>
[Original("Sheets/AdSheet")]
public sealed class AdSheet : Sheet, IExample
{
    /// <summary>As long as one must watch for the reward.</summary>
    private const int Seconds = 10;

    private Image _picture = null!;
    private Text _title = null!;
    private Text _tip = null!;
    private Text _countdown = null!;
    private ProgressBar _bar = null!;
    private SceneObject _waiting = null!;
    private SceneObject _collect = null!;
    private TimeSpan _start;
    private Action? _onWatched;
    private Action? _onClosed;

    public void Play(PoolTip tip, Action? onWatched = null, Action? onClosed = null)
    {
        _picture.sprite = tip.diagram.ToSprite();
        (_title.text, _tip.text) = (Texts.Get(tip.key + "Title"), Texts.Get(tip.key + "Text"));
        (_start, _onWatched, _onClosed) = (frame.realTime, onWatched, onClosed);
    }

    public void ShowExample() => Play(PoolTip.all[0]);

    protected override Node Build() => Frame(1780, Row(
        Box().Size(1216, 684).As(out _picture),
        Column(
                Text("HouseAdCaption", Small),
                Text("", Title).Style(Wrapped).As(out _title),
                Text("", Message).As(out _tip),
                Spacer(),
                Column(Timer(out _countdown, RowNumber).Align(Anchor.Left), ProgressBar(Palette.honey, 24, out _bar), Text("HouseAdStay", Body))
                    .Spacing(Space.Snug).Stretch().As(out _waiting),
                BigButton(Receive, "HouseAdCollect").Style(OnClick(Leave)).Active(false).As(out _collect))
            .Padding(Space.Margin, Space.Padding, Space.Cards, Space.Cards).Spacing(Space.Row).Align(Anchor.TopLeft).Stretch().Width(0).Flex(),
        CloseButton(Leave)).Padding(Space.Row).Stretch());

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The visible button doubles as the sign that the time is up. Without this check onWatched
        // would be called again on each update.
        if (_collect.activeSelf)
            return;
        // After 3.2 seconds the bar is set to 0.32 and the countdown shows 7, as the remaining 6.8
        // is rounded up. It therefore doesn't show 0 before the time is over.
        var watched = (float)(frame.realTime - _start).TotalSeconds;
        _bar.Set(watched / Seconds);
        _countdown.text = Texts.Get("HouseAdCountdown", (int)float.Ceiling(Seconds - watched));
        if (watched < Seconds)
            return;
        // The button appears before the callback runs, so even a callback that throws isn't called
        // a second time.
        _waiting.SetActive(false);
        _collect.SetActive(true);
        _onWatched?.Invoke();
    }

    /// <summary>
    /// Leaving before the time is up skips onWatched, but onClosed is still passed on.
    /// </summary>
    private void Leave() => Close(_onClosed);
}
