using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Events;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Events;

/// <summary>The list of events. A card leads into its event, or says why it can't.</summary>
public sealed class EventsScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly BackButtonHandler _backButtonHandler = new();
    private readonly PointsSlots _points = new(lobby);
    private readonly ShopCounters _counters = new(lobby);

    // from left to right
    private readonly EventCard[] _cards =
    [
        new SpinWheelCard(lobby),
        new BullsEyeCard(lobby),
        new WinStreakCard(lobby),
        new VipBrawlCard(lobby),
        new TournamentCard(),
    ];

    private IToolTipHandler? _toolTip;
    private int _shownRevision = lobby.player.revision;

    public IEnumerator Process() => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_backButtonHandler).WithCurrentMenuName("SelectEventMenuName")
            .WithRating(_points.rating).WithShopCounters(_counters),
        MenuProcess());

    private IEnumerator MenuProcess()
    {
        var menus = lobby.mainFlowMenuManager;
        var showing = menus.StartShowMenu<EventsMenu, EventsMenu.Context>(new(new() { eventViews = [.. _cards.Select(card => card.TakeView())] }));
        yield return showing.WaitFinishedProcess();
        yield return LifeCycleProcess(showing.result.menu, new StashMenuPoxy<EventsMenu>(menus, showing.result.handleStashMenuHandler));
        lobby.toolTipsManager.HideIfShown(_toolTip);
        yield return menus.StartHideCurrentMenu(showing.result.hideMenuHandler).WaitFinishedProcess();
    }

    private IEnumerator LifeCycleProcess(EventsMenu menu, IStashMenuPoxy stash)
    {
        var closed = new CancellationToken();
        var clicks = _points.AddTo(new Builder().AddShopCounters(_counters)).AddAction(_backButtonHandler, closed.CancelRequest);
        foreach (var (card, widget) in _cards.Zip(menu.cards))
            clicks.AddAction(widget.clickRegistrator, () => OnCardClicked(card, widget, stash));
        return clicks.Build().LoopProcess(closed, () =>
        {
            if (!lobby.player.HasChangedSince(ref _shownRevision))
                return;
            foreach (var (card, widget) in _cards.Zip(menu.cards))
                card.Refresh(widget);
        });
    }

    private IEnumerator OnCardClicked(EventCard card, EventCardWidgetProxy widget, IStashMenuPoxy stash)
    {
        // the event may have closed since its card was filled
        card.Refresh(widget);
        if (widget.closedToolTipSetup is { } setup)
        {
            _toolTip = lobby.toolTipsManager.ShowText(setup, widget.pointsToUnlock);
            yield break;
        }
        yield return card.Open(stash);
        card.Refresh(widget);
    }
}
