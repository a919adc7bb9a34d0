/*
 * Shows the ball collections of the episodes as a section of cards, and one collection close up on
 * its own screen. The section gathers the keys of changed collections in _dirtyCollectionKeys, and
 * its click loop redraws those cards through CheckDirtyFlags. A click on an active collection runs
 * the details scenario, which marks the new balls as watched; the resulting onRemoved events lead
 * back to the section and update the counter on the card. The details screen redraws itself
 * directly from the view model's change event.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Pve.EpisodeBallsCollections;
using Client.Ui.Views.Pve;
using Client.ViewModels.Pve;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using Menu = Client.Ui.Pve.EpisodeBallsCollections.PveEpisodeBallsCollectionDetailsMenu;

namespace Client.Scenarios.Pve;

internal sealed class EpisodeBallsCollectionsScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.EpisodeBallsCollections, "PveEpisodeBallsCollectionsSectionTopPanelName")
{
    /// <summary>
    /// A set, so several changes to one collection before the next check cost a single redraw of
    /// its card.
    /// </summary>
    private readonly HashSet<string> _dirtyCollectionKeys = [];

    private PveEpisodeBallsCollectionsViewModel viewModel => scenarios.pveEpisodeBallsCollectionsViewModel;
    private EpisodeBallsCollectionsSectionWidget section => menu.episodeBallsCollectionsSectionWidget;

    public override EpisodeBallsCollectionsSectionWidget.Context CreateContext() =>
        new([.. player.pveEpisodesModel.episodesOrder.Select(CreateCard)], viewModel.InitialScrollEpisodeKey());

    protected override IEnumerator LifeCycleProcess()
    {
        var clicks = DeclareClicks();
        // The lambdas read card.widget when the click comes, not here, because Follow tracks a
        // widget that can change while the section is open.
        foreach (var (key, card) in section.cards)
            clicks.AddAction(card.Follow(widget => widget.clickRegistrator), () => CollectionCardClickProcess(key, card.widget!));
        // Two sources are needed: the view model reports changes of a collection, the watcher
        // events report balls that stopped being new. Both end in SetDirty and are detached once
        // the loop is over.
        viewModel.onChanged += SetDirty;
        player.pveEpisodeBallsWatcherEvents.onRemoved += OnBallWatched;
        yield return clicks.Build().LoopProcess(() => isOver, CheckDirtyFlags);
        viewModel.onChanged -= SetDirty;
        player.pveEpisodeBallsWatcherEvents.onRemoved -= OnBallWatched;
    }

    private EpisodeBallsCollectionCardWidget.Context CreateCard(string episodeKey) =>
        new(viewModel.CreateCollection(episodeKey), viewModel.CreateReward(episodeKey),
            scenarios.pveBadgesCounterViewModel.unwatchedEpisodeBallsCounters[episodeKey].GetCount());

    /// <summary>
    /// An active collection opens its details; a locked one gets a tooltip with its order plus one,
    /// so order 2 is shown as 3.
    /// </summary>
    private IEnumerator CollectionCardClickProcess(string episodeKey, EpisodeBallsCollectionCardWidget card)
    {
        if (player.pveEpisodeBallsCollectionsModel.IsCollectionActive(episodeKey))
            yield return new EpisodeBallsCollectionDetailsScenario(lobby, episodeKey).Process();
        else
            ShowToolTip(card.lockedToolTipSetup, scenarios.pveEpisodesDataModel.GetOrder(episodeKey) + 1);
    }

    private void CheckDirtyFlags()
    {
        // With nothing changed, this return saves rebuilding all collections for the statistic.
        if (_dirtyCollectionKeys.Count == 0)
            return;
        // CreateCard must not cause a SetDirty for a new key here, since adding to a HashSet while
        // it is enumerated makes the loop throw.
        foreach (var episodeKey in _dirtyCollectionKeys)
            section.RefreshCollection(CreateCard(episodeKey));
        section.FillStatistic(viewModel.CreateAllCollections());
        _dirtyCollectionKeys.Clear();
    }

    private void SetDirty(string episodeKey) => _dirtyCollectionKeys.Add(episodeKey);

    private void OnBallWatched(string episodeKey, string ballKey) => SetDirty(episodeKey);
}

/// <summary>One rack up close. Its new balls keep their mark on the screen, though they count as seen from now on.</summary>
internal sealed class EpisodeBallsCollectionDetailsScenario(LobbyMainFlowScenariosContext lobby, string episodeKey)
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);
    private readonly CancellationToken _closed = new();
    private IToolTipHandler? _tooltipHandler;

    private PveEpisodeBallsCollectionsViewModel viewModel => lobby.scenariosContext.pveEpisodeBallsCollectionsViewModel;

    public IEnumerator Process() => lobby.RunScreen<Menu, Menu.Context>(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("PveEpisodeBallsCollectionDetailsTopPanelName").WithShopCounters(_counters),
        CreateContext(), LifeCycleProcess);

    private Menu.Context CreateContext() => new(viewModel.CreateCollection(episodeKey), viewModel.CreateReward(episodeKey));

    /// <summary>
    /// The menu's context was created in Process, before the marking below, which is why new balls
    /// still show as new. The requests run one after another, and the click loop starts when the
    /// last has finished.
    /// </summary>
    private IEnumerator LifeCycleProcess(Menu menu)
    {
        var clicks = new Builder().AddAction(_back, _closed.CancelRequest).AddShopCounters(_counters)
            .AddAction(menu.rewardClickRegistrator, () => RewardClickProcess(menu)).Build();
        viewModel.onChanged += Refresh;
        foreach (var ball in viewModel.CreateCollection(episodeKey).balls.Where(ball => ball.unwatched))
            yield return lobby.player.pveEpisodeBallsWatcherController.MarkAsWatched(ball.ballKey).WaitFinishedProcess();
        yield return clicks.LoopProcess(_closed);
        viewModel.onChanged -= Refresh;
        // Still null if the reward was never clicked while not ready.
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);

        void Refresh(string changedKey)
        {
            // The event carries the key of whichever collection changed, so changes to others are
            // ignored here.
            if (changedKey == episodeKey)
                menu.Prepare(CreateContext());
        }
    }

    private IEnumerator RewardClickProcess(Menu menu)
    {
        // Built afresh on each click, so the choice between collecting and showing a tooltip
        // follows the current state and not the one at opening.
        var reward = viewModel.CreateReward(episodeKey);
        if (reward.readyToCollect)
            yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.pveEpisodeBallsCollectionRewardController.CollectReward(episodeKey));
        else
            _tooltipHandler = lobby.toolTipsManager.ShowGood(menu.rewardToolTip, reward.good);
    }
}
