/*
 * Hosts three reward sections, of which one at a time is visible, and the tabs that choose between
 * them. Prepare sets up the tabs, shows the section named in the view and fills that one alone;
 * the others are left for their flows to fill through the public widget properties. ActivateMode
 * is the part of this that switches visibility, and can be called by itself when the section
 * changes. The lobby button with its badge is a separate widget.
 */
using Client.Ui.DailyCheckIn;
using Client.Ui.GeneralProgressRodMap;
using Client.Ui.RewardsScreen.CuesCollectionProgression;
using Client.Ui.ToolTips;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Rewards;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.RewardsScreen;

/// <summary>The check-in, the trophy road and the cue collection behind one row of tabs. Each section's flow fills its own widget.</summary>
[Original("Prefabs/Menus/RewardsScreenMenu")]
public sealed class RewardsScreenMenu : BaseMenu, IMenu<RewardsScreenMenu.Context>
{
    private DailyCheckInWidget _dailyCheckInWidget;
    private GeneralProgressRoadMapWidget _generalProgressRoadMapWidget;
    private MainWidget _cuesCollectionProgressionWidget;
    private NavigationWidget _navigationWidget;

    public DailyCheckInWidget dailyCheckInWidget => _dailyCheckInWidget;
    public GeneralProgressRoadMapWidget generalProgressRoadMapWidget => _generalProgressRoadMapWidget;
    public MainWidget cuesCollectionProgressionWidget => _cuesCollectionProgressionWidget;
    public NavigationWidget navigationWidget => _navigationWidget;

    public void Prepare(Context context)
    {
        var view = context.rewardsScreenView;
        // A missing check-in view means that the check-in is locked, so null is allowed here as
        // long as another section is selected.
        _navigationWidget.SetDailyCheckInActive(view.dailyCheckInView != null);
        _navigationWidget.SetSelectedSection(view.sectionMode);
        _navigationWidget.SetBadges(view.badgesCounterView);
        ActivateMode(view.sectionMode);
        switch (view.sectionMode)
        {
            case SectionMode.DailyCheckIn:
                // The selected mode promises that the view is there; a null would go straight into
                // Refresh.
                _dailyCheckInWidget.Refresh(view.dailyCheckInView!);
                break;
            case SectionMode.GeneralProgress:
                _generalProgressRoadMapWidget.Prepare(view.generalProgressRoadMapView);
                break;
            case SectionMode.CuesCollection:
                _cuesCollectionProgressionWidget.Prepare(view.cuesCollectionProgressionView);
                break;
            default:
                // Reached for a mode without a section, after ActivateMode has already hidden all
                // three.
                throw new ArgumentOutOfRangeException(nameof(context));
        }
    }

    /// <summary>
    /// Neither fills the section nor moves the selected tab; whoever changes the mode has to see to
    /// both.
    /// </summary>
    public void ActivateMode(SectionMode sectionMode)
    {
        _dailyCheckInWidget.sceneObject.SetActive(sectionMode == SectionMode.DailyCheckIn);
        _generalProgressRoadMapWidget.sceneObject.SetActive(sectionMode == SectionMode.GeneralProgress);
        _cuesCollectionProgressionWidget.sceneObject.SetActive(sectionMode == SectionMode.CuesCollection);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(RewardsExamples.screen));
    }

    /// <summary>
    /// The sections start inactive, so nothing unfilled is seen before Prepare picks one.
    /// </summary>
    protected override Node Build() => LobbyScreen(
        New(out _dailyCheckInWidget).Fill().Active(false),
        New(out _generalProgressRoadMapWidget).Fill().Active(false),
        New(out _cuesCollectionProgressionWidget).Fill().Active(false),
        New(out _navigationWidget).At(Anchor.TopLeft));

    public sealed record Context(RewardsScreenView rewardsScreenView);
}

/// <summary>
/// The tabs of the rewards screen, one for each section, with badges and a lock on the check-in.
/// </summary>
public sealed class NavigationWidget : BaseNavigationWidget<SectionMode>
{
    private SceneObject _lockedPanel;
    private UntitledToolTipSetup _unavailableToolTipSetup;

    /// <summary>Its text takes the number of the club that opens the check-in.</summary>
    public UntitledToolTipSetup unavailableToolTipSetup => _unavailableToolTipSetup;

    /// <summary>
    /// Changes the look alone, with a lock and an alpha of .6; the tab's toggle is not switched off
    /// here. It relies on a CanvasGroup being on the tab.
    /// </summary>
    public void SetDailyCheckInActive(bool isActive)
    {
        _lockedPanel.SetActive(!isActive);
        GetToggleController(SectionMode.DailyCheckIn).GetComponent<CanvasGroup>()!.alpha = isActive ? 1 : .6f;
    }

    public void SetBadges(BadgesCounterView view)
    {
        SetBadge(SectionMode.DailyCheckIn, view.dailyCheckInBadgesCount);
        SetBadge(SectionMode.GeneralProgress, view.generalProgressBadgesCount);
        SetBadge(SectionMode.CuesCollection, view.cuesCollectionProgressionBadgesCount);
    }

    /// <summary>
    /// The check-in tab gets an explicit alpha of 1, unlike the other two, because
    /// SetDailyCheckInActive later changes it. The lock is a child of this tab, so it dims along
    /// with it.
    /// </summary>
    protected override Node Build() => TabBar(
        SectionTab(SectionMode.DailyCheckIn, "calendar", "DailyCheckInMenuName").Alpha(1)
            .Add(Icon("lock", 32).At(Anchor.BottomLeft, 42, 0).As(out _lockedPanel))
            .WithToolTip(Direction.Down, "DailyCheckInUnavailable", out _unavailableToolTipSetup),
        SectionTab(SectionMode.GeneralProgress, "trophy", "TrophyRoad"),
        SectionTab(SectionMode.CuesCollection, "cue", "CuesCollectionProgressionHeader"));
}

/// <summary>
/// The lobby's way to the rewards: the dock button itself takes the clicks, and the badge built
/// into it is set from outside through SetBadge.
/// </summary>
public sealed class RewardsLobbyButtonWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private CounterBadgeWidget _counterBadge;

    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public CounterBadgeWidget counterBadgeWidget => _counterBadge;

    public void SetBadge(BadgesCount count) => _counterBadge.SetBadge(count);

    protected override Node Build() => MainMenu.LobbyParts.DockButton("calendar", "LobbyRewards", New(out _counterBadge)).As(out _clickRegistrator);
}
