using System.Collections;
using Art.Theme;
using Client.Ui.Base;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The day's assistant, the daily missions and those of the season, in one row that scrolls.</summary>
public sealed class MissionsTabWidget : KelvoBehavior
{
    private ScrollView _scrollRect;
    private SeasonAssistantWidget _seasonAssistantWidget;
    private MissionsPoolWidget _dailyPoolWidget;
    private MissionsPoolWidget _seasonPoolWidget;

    public SeasonAssistantWidget seasonAssistantWidget => _seasonAssistantWidget;
    public ScrollView scrollRect => _scrollRect;

    /// <summary>The daily ones first. Every fill makes new ones.</summary>
    public IEnumerable<MissionCardWidgetProxy> cards => _dailyPoolWidget.cards.Concat(_seasonPoolWidget.cards);

    public void Fill(Context context)
    {
        var (daily, season) = (context.dailyPoolView, context.seasonsPoolView);
        _seasonAssistantWidget.sceneObject.SetActive(context.seasonAssistantView != null);
        if (context.seasonAssistantView != null)
            _seasonAssistantWidget.Fill(context.seasonAssistantView);
        _dailyPoolWidget.Fill(_scrollRect, daily.missionViews, daily.missionDummyViews, daily.timeProvider);
        _dailyPoolWidget.titleText.Format(daily.missionsCount, daily.maxMissionsCount);
        _seasonPoolWidget.Fill(_scrollRect, season.missionViews, season.missionDummyViews, season.timeProvider);
        _seasonPoolWidget.titleText.Format(season.missionViews.Length);
        SetSwapStateActive(false);
    }

    public void ScrollToStart() => (_scrollRect.velocity, _scrollRect.horizontalNormalizedPosition) = (default, 0);

    public void SetSwapStateActive(bool value)
    {
        _seasonAssistantWidget.GetOrAdd<CanvasGroup>().alpha = value ? MissionCardWidget.DimmedAlpha : 1;
        foreach (var card in cards)
            card.SetSwapStateActive(value);
    }

    public IEnumerator SwapMission(string oldMissionKey, MissionView newMissionView) =>
        (cards.FirstOrDefault(card => card.view?.missionKey == oldMissionKey) ?? throw new SwappedMissionKeyNotFoundException(oldMissionKey, newMissionView.missionKey))
            .SwapMission(newMissionView);

    protected override Node Build() => Scroll(RectAxis.Horizontal,
        Row(New(out _seasonAssistantWidget),
                New(static () => new MissionsPoolWidget("MissionsDailyTitle", "MissionsDailyNext"), out _dailyPoolWidget),
                New(static () => new MissionsPoolWidget("MissionsSeasonTitle", "MissionsSeasonNext"), out _seasonPoolWidget))
            .Padding(Space.Margin, 0).Spacing(Space.Margin).Align(Anchor.BottomLeft), out _scrollRect);

    public sealed record Context(DailyMissionPoolView dailyPoolView, SeasonMissionPoolView seasonsPoolView, SeasonAssistantView? seasonAssistantView);
}

/// <summary>Cards in columns of three.</summary>
public sealed class MissionsPoolWidget(string titleKey, string timeKey) : KelvoBehavior
{
    public const float GridHeight = Rows * MissionCardWidget.Height + (Rows - 1) * Space.Row;
    private const int Rows = 3;
    private const float TitleHeight = 72;

    private TextLocalization _titleText;
    private SceneObject _timeGo;
    private TimerWidget _timer;
    private ContentRoot _contentRoot;
    private WidgetPool<MissionCardWidget> _pool;
    private ScrollContentActivator? _activator;

    public TextLocalization titleText => _titleText;
    public IReadOnlyList<MissionCardWidgetProxy> cards { get; private set; } = [];

    /// <param name="timeProvider">Until more come; none if none will.</param>
    public void Fill(ScrollView scrollRect, MissionView[] missions, MissionDummyView[] dummies, IDynamicDataProvider<TimeSpan>? timeProvider)
    {
        _timeGo.SetActive(timeProvider != null);
        if (timeProvider != null)
            _timer.Launch(timeProvider);
        cards = [.. missions.Select(view => new MissionCardWidgetProxy(_pool, view, null)), .. dummies.Select(view => new MissionCardWidgetProxy(_pool, null, view))];
        _activator?.Dispose();
        _activator = new(scrollRect, _contentRoot, null, scrollRect.content!, cards);
    }

    protected override Node Build()
    {
        var root = Stack(
            Grid(MissionCardWidget.Width, MissionCardWidget.Height).With<GridLayout>(grid => (grid.rows, grid.fillsColumnsFirst) = (Rows, true))
                .Padding(0, TitleHeight, 0, 0).Spacing(Space.Row).Align(Anchor.TopLeft).As(out _contentRoot),
            Box().Fill().As(out RectTransform poolRoot),
            Row(Pattern(titleKey, Heading, out _titleText), Spacer(), Row(Text(timeKey, Small), New(out _timer)).Spacing(Space.Small).As(out _timeGo))
                .Padding(Space.Small, 0).At(Anchor.TopLeft).Size(MissionCardWidget.Width, TitleHeight - Space.Small).As(out MissionsPoolTitleWidget title))
            .Stretch().Height(TitleHeight + GridHeight).With<LayoutElement>(element => element.minWidth = MissionCardWidget.Width);
        title.StickInside(root.rect);
        Original(out MissionCardWidget card);
        _pool = new(poolRoot, card, new ActivationWidgetPoolFactory());
        return root;
    }
}

/// <summary>Stays in view for as long as its cards do, and fades with the last of them.</summary>
public sealed class MissionsPoolTitleWidget : KelvoBehavior
{
    private static readonly Curve _alphaCurve = new((0, 0), (.5f, 0), (1, 1));

    private ScrollThenFixContent _scrollThenFixContent;

    /// <summary>For templates.</summary>
    public void StickInside(RectTransform pool)
    {
        var fixer = _scrollThenFixContent = GetOrAdd<ScrollThenFixContent>();
        (fixer.axis, fixer.content, fixer.contentArea, fixer.stickPadding) = (RectAxis.Horizontal, rect, pool, new(Space.Margin, 0, 0, 0));
    }

    protected override void OnLateUpdate() => GetOrAdd<CanvasGroup>().alpha =
        Math.Clamp(_alphaCurve.Evaluate(Math.Min(_scrollThenFixContent.visibleAreaSize / _scrollThenFixContent.contentSize, 1)), 0, 1);
}

/// <summary>The assistant with whom today's wins count more.</summary>
public sealed class SeasonAssistantWidget : KelvoBehavior
{
    private const float Width = 320;

    private Image _assistantIcon;
    private MatchTokensMultiplierWidget _matchTokensMultiplierWidget;
    private TimerWidget _timerWidget;
    private UiInputClickRegistrator _clickRegistrator;
    private ToolTipSetup<SeasonAssistantToolTipContent> _toolTip;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public ToolTipSetup<SeasonAssistantToolTipContent> toolTip => _toolTip;

    public void Fill(SeasonAssistantView view)
    {
        _assistantIcon.sprite = view.icon;
        _matchTokensMultiplierWidget.Fill(view.matchTokensMultiplier);
        _timerWidget.Launch(view.timeLeftProvider);
    }

    protected override Node Build() => Clickable(Column(
            PictureField(Rarity.Epic, Box().Size(Width - Space.Margin, Width - Space.Margin).As(out _assistantIcon)).Align(Anchor.Bottom).Height(340).Flex(),
            Stack(Icon("star", 96), New(out _matchTokensMultiplierWidget).At(Anchor.Right, 52, 0)),
            Text("MissionsAssistantTitle", PosterHeading).Style(Centered),
            Text("MissionsAssistantText", Body).Style(Centered),
            Spacer(),
            New(static () => new TimerWidget(RowNumber), out _timerWidget)))
        .On(new Glass(Corner.Card, .1f)).Padding(Space.Row, Space.Row, Space.Row, Space.Cards).Spacing(Space.Row).Size(Width, MissionsPoolWidget.GridHeight)
        .As(out _clickRegistrator).WithToolTip(Direction.Right, out _toolTip);
}

public sealed class SwappedMissionKeyNotFoundException : Exception
{
    public SwappedMissionKeyNotFoundException(string oldMissionKey, string newMissionKey) : base("Swapped old mission key not found on MissionsCardsWidgets") =>
        (Data["OldMissionKey"], Data["NewMissionKey"]) = (oldMissionKey, newMissionKey);
}
