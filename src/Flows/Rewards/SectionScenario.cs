/*
 * Carries one section of the rewards screen from the opened menu to the moment the player goes
 * back or picks another tab. Process puts up the top panel and runs MenuProcess under it, which
 * waits for the menu, subscribes, opens the section and enters the click loop. Subclasses fill in
 * the hooks and call SetDirty when their data changes; the loop then refreshes and rebuilds the
 * clicks. The tab selected in the navigation widget is the shared state that ends the loop, so
 * shows that must not be interrupted keep setting it back.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Shop;
using Client.Ui.RewardsScreen;
using Client.Ui.Roads;
using Client.Ui.Views.Rewards;
using Common.CancellationToken;
using Common.Helpers;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.RewardsScreenScenario;

/// <summary>One visit to a section of the rewards screen, until the player leaves or chooses another tab.</summary>
internal abstract class SectionScenario(LobbyMainFlowScenariosContext lobby, SectionMode section, string titleKey) : ICancellationToken
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);
    private bool _isDirty;

    /// <summary>
    /// True only after the back button; a change of tab ends the visit with this still false, and
    /// the caller tells the two apart by it.
    /// </summary>
    public bool isLeft => _back.isClicked;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    /// <summary>
    /// Null until the menu has finished showing. DeclareTopPanel runs before that and must not
    /// touch it.
    /// </summary>
    protected RewardsScreenMenu menu { get; private set; } = null!;

    public IEnumerator Process(IAsyncOperation<StartShowAsyncOperationResult<RewardsScreenMenu>> showing)
    {
        yield return lobby.topPanelsContextStackController.Run(
            DeclareTopPanel(new ContextBuilder().WithBackButton(_back).WithCurrentMenuName(titleKey).WithShopCounters(_counters)),
            MenuProcess(showing));
        yield return CloseProcess();
    }

    /// <summary>Leaving cuts every show short.</summary>
    bool ICancellationToken.IsCancellationRequested() => isLeft;

    protected virtual ContextBuilder DeclareTopPanel(ContextBuilder panel) => panel;

    protected abstract void Subscribe();

    protected abstract void Unsubscribe();

    /// <summary>Fills the section's widget, and shows what has happened since the last visit.</summary>
    protected virtual IEnumerator OpenProcess()
    {
        Refresh();
        yield break;
    }

    protected virtual IEnumerator CloseProcess()
    {
        yield break;
    }

    protected abstract void Refresh();

    /// <summary>Asked anew after each refresh.</summary>
    protected abstract Builder DeclareClicks();

    protected void SetDirty() => _isDirty = true;

    /// <summary>Clicks on the tabs count for nothing meanwhile.</summary>
    protected IEnumerator Await(IAsyncOperation operation)
    {
        // Checks once a frame and puts the selection back after each wait, so a tab clicked during
        // the show is forgotten. An operation that is already finished costs no frame.
        while (!operation.isFinished)
        {
            yield return null;
            StayInSection();
        }
    }

    protected IEnumerator Await(IEnumerator show) => Await(menu.StartOperation(show));

    /// <summary>Runs a flow whose menus cover this one, until it can be seen again.</summary>
    protected IEnumerator Cover(IEnumerator flow)
    {
        yield return flow;
        yield return menu.WaitUntilUncovered();
    }

    protected IEnumerator WithoutWayBack(IEnumerator show) => _back.IgnoreDuring(show);

    protected IEnumerator ScrollToStop(ProgressRoad road, int index)
    {
        using var pace = road.StartShow(this);
        yield return Await(road.ScrollTo(index, pace));
    }

    private IEnumerator MenuProcess(IAsyncOperation<StartShowAsyncOperationResult<RewardsScreenMenu>> showing)
    {
        yield return showing.WaitFinishedProcess();
        menu = showing.result.menu;
        var badges = scenarios.rewardsBadgesCounterViewModel.rewardsBadgesCounter;
        badges.onCountChanged += RefreshTabs;
        RefreshTabs();
        // Subscribed before OpenProcess, so a change during the opening show sets the dirty flag
        // and the first pass of the loop picks it up.
        Subscribe();
        menu.ActivateMode(section);
        yield return OpenProcess();
        // Drops a tab choice made while opening; otherwise the loop below would end before its
        // first pass.
        StayInSection();
        yield return LifeCycleProcess();
        Unsubscribe();
        badges.onCountChanged -= RefreshTabs;
    }

    private IEnumerator LifeCycleProcess()
    {
        var clicks = DeclareClicks().AddShopCounters(_counters).Build();
        var frameSkipper = new RememberedFrameSkipper();
        while (!isLeft && !IsRedirected())
        {
            frameSkipper.RememberFrame();
            if (_isDirty)
            {
                // Cleared before Refresh, so a SetDirty call made during the refresh leads to
                // another one on the next pass.
                _isDirty = false;
                Refresh();
                // Handlers hold the data they were declared with, so they are rebuilt along with
                // the view. The shop counters must be added again too, as the builder is new.
                clicks = DeclareClicks().AddShopCounters(_counters).Build();
            }
            yield return clicks.ExecuteProcess();
            yield return frameSkipper.Process();
        }
    }

    /// <summary>A locked check-in says what opens it, and its tab isn't chosen.</summary>
    private bool IsRedirected()
    {
        var navigation = menu.navigationWidget;
        // This check acts as well as answers: it shows the tooltip and restores the selection, so
        // the comparison below finds the current section and the visit goes on. The club index is
        // shown one higher, so index 2 reads as 3.
        if (navigation.selectedSectionMode == SectionMode.DailyCheckIn && player.dailyCheckInModel.unavailableState is { } locked)
        {
            lobby.toolTipsManager.ShowText(navigation.unavailableToolTipSetup, locked.requiredClubIndex + 1);
            StayInSection();
        }
        return navigation.selectedSectionMode != section;
    }

    private void StayInSection() => menu.navigationWidget.SetSelectedSection(section);

    private void RefreshTabs()
    {
        menu.navigationWidget.SetBadges(scenarios.rewardsBadgesCounterViewModel.GetBadgesCounterView());
        menu.navigationWidget.SetDailyCheckInActive(player.dailyCheckInModel.isActive);
    }
}
