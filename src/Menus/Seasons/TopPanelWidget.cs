using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The row above both tabs of the season's menu.</summary>
public sealed class TopPanelWidget : KelvoBehavior
{
    public const float Height = 76;

    private HeaderWidget _headerWidget;
    private NavigationWidget _navigationWidget;
    private MissionsProgressWidget _missionsProgressWidget;
    private SeasonNextStageProgressWidget _seasonNextStageProgressWidget;

    public NavigationWidget navigationWidget => _navigationWidget;
    public MissionsProgressWidget missionsProgressWidget => _missionsProgressWidget;
    public SeasonNextStageProgressWidget seasonNextStageProgressWidget => _seasonNextStageProgressWidget;

    public void Fill(SeasonHeading heading) => _headerWidget.Fill(heading);

    protected override Node Build() =>
        Row(New(out _navigationWidget), New(static () => new(isNarrow: false), out _headerWidget), Spacer(), New(out _seasonNextStageProgressWidget), New(out _missionsProgressWidget))
            .Spacing(Space.Padding).Height(Height);
}

public sealed class NavigationWidget : BaseNavigationWidget<SectionMode>
{
    protected override Node Build() => TabBar(
        SectionTab(SectionMode.RewardsLine, "gift", "SeasonRewardsTab"),
        SectionTab(SectionMode.Missions, "map", "SeasonMissionsTab"));
}

/// <summary>The way to the next stage, and the time that is left for it.</summary>
public sealed class SeasonNextStageProgressWidget : KelvoBehavior
{
    private ProgressBarWidget _progressBarWidget;
    private Text _stageNumberText;
    private Text _stageProgressText;
    private TimerWidget _finishTimer;
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private UntitledToolTipSetup _toolTipSetup;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public UntitledToolTipSetup toolTipSetup => _toolTipSetup;

    public void Fill(Context context)
    {
        var progress = context.nextStageProgress;
        _progressBarWidget.SetProgress(progress.currentTokens, progress.maxTokens, _stageProgressText);
        _stageNumberText.text = $"{progress.stageIndex}";
        _finishTimer.Launch(context.timeLeftProvider);
    }

    protected override Node Build() => Row(
        Clickable(Row(
                Icon("star", 52),
                ProgressBar(Palette.honey, 20, out _progressBarWidget).Width(150),
                Text("", SmallNumber).Width(96).As(out _stageProgressText),
                Ball(StageNumberWidget.color, 52, out _stageNumberText)))
            .On(new Hollow(Corner.Row)).Padding(Space.Row, 0).Spacing(Space.Snug).Height(TopPanelWidget.Height)
            .As(out _toolTipClickRegistrator).WithToolTip(Direction.Down, "SeasonProgressToolTip", out _toolTipSetup),
        New(static () => new TimerWidget(RowNumber), out _finishTimer)).Spacing(Space.Padding);

    public sealed record Context(SeasonStageProgress nextStageProgress, IDynamicDataProvider<TimeSpan> timeLeftProvider);
}
