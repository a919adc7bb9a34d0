using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.Views.Seasons;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>The season's rewards and its missions behind two tabs.</summary>
[Original("Prefabs/Menus/SeasonMenu")]
public sealed class SeasonMenu : BaseSeasonMenu, IMenu<SeasonMenu.Context>
{
    /// <summary>Below the lobby's top panel, in a window of the usual shape.</summary>
    private const float ContentHeight = 944;

    private TopPanelWidget _topPanelWidget;
    private SeasonRewardsTabWidget _rewardsTabWidget;
    private MissionsTabWidget _missionsTabWidget;
    private UiInputClickRegistrator _skipAnimationRegistrator;

    public SeasonRewardsTabWidget rewardsTabWidget => _rewardsTabWidget;
    public MissionsTabWidget missionsTabWidget => _missionsTabWidget;
    public NavigationWidget navigationWidget => _topPanelWidget.navigationWidget;
    public MissionsProgressWidget missionsProgressWidget => _topPanelWidget.missionsProgressWidget;
    public SeasonNextStageProgressWidget stageProgressWidget => _topPanelWidget.seasonNextStageProgressWidget;
    public IClickRegistrator skipAnimationRegistrator => _skipAnimationRegistrator;

    public void Prepare(Context context)
    {
        Decorate(context.heading.look);
        _topPanelWidget.Fill(context.heading);
        _skipAnimationRegistrator.sceneObject.SetActive(false);
        Refresh(context);
        if (context.isFirstShow)
            _rewardsTabWidget.SetScrollToEnd();
        else
            _rewardsTabWidget.SetScrollToPoints(context.seasonRewardsTabContext.tokens);
    }

    public void Refresh(Context context)
    {
        var isLine = context.sectionMode == SectionMode.RewardsLine;
        navigationWidget.SetSelectedSection(context.sectionMode);
        _rewardsTabWidget.sceneObject.SetActive(isLine);
        stageProgressWidget.sceneObject.SetActive(isLine);
        _missionsTabWidget.sceneObject.SetActive(!isLine);
        missionsProgressWidget.sceneObject.SetActive(!isLine);
        if (isLine)
            RefreshRewardsLineWidget(context.seasonRewardsTabContext, context.seasonNextStageProgressContext);
        else
            RefreshMissionsTabWidget(context.missionsProgressWidgetContext, context.missionsTabWidgetContext);
    }

    public void RefreshRewardsLineWidget(SeasonRewardsTabWidget.Context tab, SeasonNextStageProgressWidget.Context progress)
    {
        _rewardsTabWidget.Fill(tab);
        stageProgressWidget.Fill(progress);
    }

    public void RefreshMissionsTabWidget(MissionsProgressWidget.Context progress, MissionsTabWidget.Context tab)
    {
        _missionsTabWidget.Fill(tab);
        missionsProgressWidget.Fill(progress);
    }

    public void SetSwapStateActive(bool value)
    {
        _missionsTabWidget.SetSwapStateActive(value);
        missionsProgressWidget.SetSwapStateActive(value);
    }

    /// <summary>Until it is disposed, nothing in the menu can be used: a click skips the show.</summary>
    public Pace StartShow(ICancellationToken backToken) => Pace.Start(_skipAnimationRegistrator, backToken);

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(SeasonExamples.menu);
    }

    protected override Node Build() => SeasonScreen(
        Box(Box(
                New(out _rewardsTabWidget).Fill(left: Space.Margin),
                New(out _missionsTabWidget).Fill(0, TopPanelWidget.Height + Space.Cards, 0, Space.Margin).Active(false))
            .Anchor(0, .5f, 1, .5f).Height(ContentHeight)).Fill(0, TopPanelHeight),
        Box(New(out _topPanelWidget).Anchor(0, 1, 1, 1).Pivot(.5f, 1)).Fill(Space.Margin, TopPanelHeight, Space.Margin),
        Box().Fill().Name("Skip").With<TouchArea>().Active(false).As(out _skipAnimationRegistrator));

    /// <param name="isFirstShow">The line then opens at its end.</param>
    public sealed record Context(
        SectionMode sectionMode, SeasonHeading heading, bool isFirstShow,
        SeasonRewardsTabWidget.Context seasonRewardsTabContext, SeasonNextStageProgressWidget.Context seasonNextStageProgressContext,
        MissionsTabWidget.Context missionsTabWidgetContext, MissionsProgressWidget.Context missionsProgressWidgetContext);
}
