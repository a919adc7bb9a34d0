/*
 * Shows the episodes as a section of cards, each with its reward and unlock conditions, and a
 * gallery screen for an episode whose reward has been collected. Clicks are declared per card and
 * run until the section is over. Collecting a reward does not touch the card directly: the model
 * raises onRewardCollected, and RefreshCard rebuilds that one card, as it also does when an
 * episode is activated. The gallery is a separate screen that the back button closes.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Pve.Episodes;
using Client.Ui.Views.Pve;
using Client.Ui.Views.Pve.Episodes;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Pve;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Pve;

internal sealed class EpisodesSectionScenario(LobbyMainFlowScenariosContext lobby) : SectionScenario(lobby, SectionMode.Episodes, "PveEpisodesSectionTopPanelName")
{
    public override EpisodesSectionWidget.Context CreateContext() => new([.. player.pveEpisodesModel.episodesOrder.Select(CreateCard)]);

    protected override IEnumerator LifeCycleProcess()
    {
        var clicks = DeclareClicks();
        // Follow resolves the widget of a card that may be replaced while the section is open, and
        // the lambdas likewise read card.widget at the time of the click.
        foreach (var (key, card) in menu.episodesSectionWidget.cards)
            clicks.AddAction(card.Follow(widget => widget.clickRegistrator), () => EpisodeCardClickProcess(key, card.widget!))
                .AddAction(
                    card.Follow(widget => widget.episodeRewardWidget.progressClickRegistrator),
                    () => ShowToolTip(card.widget!.episodeRewardWidget.progressToolTipSetup))
                .AddAction(card.Follow(widget => widget.episodeRewardWidget.collectClickRegistrator), () => EpisodeRewardCollectClickProcess(key));
        // Attached for the length of the loop and detached after it, so that no card is redrawn
        // once the section is over.
        player.pveEpisodesEvents.onEpisodeActivated += RefreshCard;
        player.pveEpisodeRewardEvents.onRewardCollected += RefreshCard;
        yield return clicks.Build().LoopProcess(() => isOver);
        player.pveEpisodesEvents.onEpisodeActivated -= RefreshCard;
        player.pveEpisodeRewardEvents.onRewardCollected -= RefreshCard;
    }

    private EpisodeCardWidget.Context CreateCard(string episodeKey) => new(
        scenarios.pveViewModel.CreateEpisodeView(episodeKey), scenarios.pveEpisodeRewardViewModel.CreateReward(episodeKey),
        scenarios.pveViewModel.CreateEpisodeUnlockView(episodeKey));

    private void RefreshCard(string episodeKey) => menu.episodesSectionWidget.RefreshEpisode(CreateCard(episodeKey));

    private IEnumerator EpisodeRewardCollectClickProcess(string episodeKey) =>
        new AwaitAndApplyGoodScenario(lobby).Process(player.pveEpisodeRewardController.CollectReward(episodeKey));

    /// <summary>
    /// The first matching case wins. An unlocked episode with a collected reward opens the gallery.
    /// If the rating is too low and a club is named, the club tooltip is shown, even when episode
    /// progress is missing too. With progress alone missing, the tooltip gives the episode's order.
    /// An unlocked episode whose conditions are met but whose reward is not collected yet does
    /// nothing here.
    /// </summary>
    private IEnumerator EpisodeCardClickProcess(string episodeKey, EpisodeCardWidget card)
    {
        var (episode, conditions) = (scenarios.pveViewModel.CreateEpisodeView(episodeKey), scenarios.pveViewModel.CreateEpisodeUnlockView(episodeKey));
        // The reward state is looked up just for unlocked episodes, as && stops at the first false
        // operand.
        if (episode.unlocked && player.pveEpisodeRewardModel.rewards[episodeKey].state == EpisodeRewardState.Collected)
            yield return new EpisodeGalleryScenario(lobby, episodeKey).Process();
        else if (!conditions.unlockedByRating && episode.unlockClub is { } club)
            ShowToolTip(card.lockedBaseToolTipSetup, club);
        else if (!conditions.unlockedByEpisodesProgress)
            ShowToolTip(card.lockedByEpisodeToolTipSetup, episode.order);
    }
}

internal sealed class EpisodeGalleryScenario(LobbyMainFlowScenariosContext lobby, string episodeKey)
{
    private readonly BackButtonHandler _back = new();
    /// <summary>
    /// Nothing resets this token, so each opening of the gallery needs a new instance.
    /// </summary>
    private readonly CancellationToken _closed = new();

    public IEnumerator Process() => lobby.RunScreen<PveEpisodeGalleryMenu, EpisodeView>(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("PveEpisodesSectionTopPanelName"),
        lobby.scenariosContext.pveViewModel.CreateEpisodeView(episodeKey),
        _ => new Builder().AddAction(_back, _closed.CancelRequest).Build().LoopProcess(_closed));
}
