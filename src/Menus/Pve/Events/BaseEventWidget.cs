/*
 * Gives the event screens their common frame: a header with the time left, a row with the progress
 * to the next reward, and a menu that hosts the screen. The menu's Prepare clears its root,
 * instantiates the widget prefab from the context and passes the running state to that widget. A
 * derived widget places the shared parts by calling Header and StageProgress in its Build, and
 * those calls fill the fields that Refresh writes to. Later updates go straight to the widget
 * through Refresh.
 */
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Client.Ui.Views.Pve.Events.RewardLine;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Events;

/// <summary>The way back, the name, the rules and the time left, along the top of an event's screen.</summary>
public sealed class EventHeaderWidget(string titleKey) : KelvoBehavior
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _infoClickRegistrator;
    private TimerWidget _timerWidget;
    private SceneObject _timerInactiveGo;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;

    /// <param name="timeLeft">None when the event is decided.</param>
    public void Refresh(IDynamicDataProvider<TimeSpan>? timeLeft)
    {
        // The timer and the "finished" text stand in the same frame, and a null provider is what
        // swaps one for the other.
        _timerWidget.Show(timeLeft);
        _timerInactiveGo.SetActive(timeLeft == null);
    }

    protected override Node Build() => Row(
            RoundButton(OnDark, "back").Style(LeadsBack).As(out _closeClickRegistrator),
            Text(titleKey, Title),
            RoundButton(OnDark, "info", 52).As(out _infoClickRegistrator),
            Spacer(),
            Row(New(static () => new TimerWidget(RowNumber), out _timerWidget), Text("PveEventFinished", Strong).As(out _timerInactiveGo))
                .On(new Hollow(30)).Padding(Space.Cards, 0).Height(60))
        .Spacing(Space.Cards).Padding(Space.Margin, 0).Anchor(0, 1, 1, 1).Pivot(.5f, 1).Height(132);
}

/// <summary>The screen of the likes or the treasure, in the style of one edition.</summary>
public abstract class BaseEventWidget : KelvoBehavior, IExample
{
    private EventHeaderWidget _header;
    private UiInputClickRegistrator _progressPointsToolTipClickRegistrator;
    private UntitledToolTipSetup _progressPointsToolTipSetup;
    private TextLocalization _nextRewardNumber;
    private ProgressBarWidget _nextRewardProgressBarWidget;
    private Text _nextRewardProgressValue;

    public EventHeaderWidget header => _header;
    public IClickRegistrator progressPointsToolTipClickRegistrator => _progressPointsToolTipClickRegistrator;
    public UntitledToolTipSetup progressPointsToolTipSetup => _progressPointsToolTipSetup;

    /// <summary>Shows the points that were last seen here; the opening show goes on from them.</summary>
    public abstract void Prepare(BaseRunningState view);

    public abstract void ShowExample();

    /// <summary>
    /// Relies on a Build that has called both Header and StageProgress; without either, the fields
    /// used here stay null.
    /// </summary>
    public virtual void Refresh(BaseRunningState view)
    {
        var stage = view.progressView.nextStageProgress;
        // A state of another type than ProgressState counts as decided, so its time left is
        // dropped and the header shows the finished text.
        _header.Refresh(view is ProgressState ? view.endTimeLeftProvider : null);
        // The stage index starts at 0: index 2 among 9 rewards gives the text the numbers 3 and 9.
        _nextRewardNumber.Format(stage.stageIndex + 1, view.rewardViews.Count);
        _nextRewardProgressBarWidget.SetProgress(stage.currentTokens, stage.maxTokens, _nextRewardProgressValue);
    }

    protected Node Header(string titleKey) => New(() => new EventHeaderWidget(titleKey), out _header);

    /// <summary>
    /// Besides returning the row it sets the fields for the number, the bar and the tooltip. A
    /// second call would take them over, and Refresh would no longer reach the first row.
    /// </summary>
    protected Node StageProgress(SKColor color, string icon, string stageKey, string toolTipKey, Direction toolTipDirection, Node? reward = null) => Clickable(Row(
            Icon(icon, 112),
            Column(
                Pattern(stageKey, Heading, out _nextRewardNumber),
                ProgressBar(Palette.honey, 36, out _nextRewardProgressBarWidget).Add(BarText(out _nextRewardProgressValue)))
                .Stretch().Spacing(Space.Small).Width(420),
            reward))
        .On(new Poster(color, .1f, .5f)).Padding(Space.Padding, 0).Spacing(Space.Cards).Height(148)
        .As(out _progressPointsToolTipClickRegistrator).WithToolTip(toolTipDirection, toolTipKey, out _progressPointsToolTipSetup);
}

/// <summary>
/// The prefab has to be of the widget type of the menu that receives it, or the cast in Prepare
/// throws.
/// </summary>
public sealed record EventMenuContext(BaseRunningState view, BaseEventWidget eventWidgetPrefab);

public abstract class BaseEventMenu<TWidget> : BaseMenu, IMenu<EventMenuContext> where TWidget : BaseEventWidget
{
    private RectTransform _contentRoot;

    /// <summary>
    /// Null until Prepare, and a new instance after each further one, so click handlers and
    /// tooltips have to be attached to the new widget again.
    /// </summary>
    public TWidget eventWidget { get; private set; }

    public void Prepare(EventMenuContext context)
    {
        // Removes the widget of an earlier opening, which would otherwise stay in the root beside
        // the new one.
        _contentRoot.DestroyChildren();
        eventWidget = (TWidget)context.eventWidgetPrefab.Instantiate(_contentRoot);
        eventWidget.Prepare(context.view);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        // Takes the first prefab found and throws when there is none. It leaves eventWidget unset,
        // so code that needs that property can't run on the example.
        engine.resources.Find<TWidget>().First().value.Instantiate(_contentRoot).ShowExample();
    }

    protected override Node Build() => Screen(Box().Fill().As(out _contentRoot));
}
