using System.Collections;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Leagues;
using Client.Scenarios.Seasons;
using Client.Ui.Leagues;
using Client.Ui.Seasons;
using Common.CancellationToken;
using Common.DataTypes;
using Common.GameplayProtocols.Player.NewestLeagues;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using static Client.UI.LockedByTotalClubPoints.LockedByTotalClubPointsMenu;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;

namespace Client.Scenarios.LobbyScenario;

// the buttons of the season and of the league
partial class LobbyScenario
{
    private IAsyncOperation? _seasonActivation;
    private CancellationToken _seasonActivationCancellationToken = new();
    private bool _seasonButtonDirty = true;

    /// <summary>A season whose start hasn't been seen is not on the button yet: the lobby turns it over.</summary>
    private SeasonLobbyButtonWidget.IContext CreateSeasonButtonContext() => player.seasonCoreModel switch
    {
        { activeSeason: { isFirstActivationWatched: true } season } => DescribeActiveSeason(season),
        { unavailableSeason: not null } => new SeasonLobbyButtonWidget.LockedByTotalClubPointsContext(),
        _ => new SeasonLobbyButtonWidget.ComingSoonContext()
    };

    private SeasonLobbyButtonWidget.ActiveContext DescribeActiveSeason(ActiveSeason season) => new(
        scenarios.seasonsViewModel.GetHeading(season), scenarios.seasonsViewModel.GetUncollectedRewardsBadgesCount(),
        scenarios.seasonsDataModel.GetNextSeasonStageProgress());

    private LeaguesLobbyButtonWidget.IContext CreateLeaguesButtonContext() => player.newestLeaguesModel.isLeagueAvailable
        ? new LeaguesLobbyButtonWidget.ActiveContext(scenarios.leaguesDataModel.CalculatePromotionState())
        : player.firstLeagueTutorialModel.isRunning ? new LeaguesLobbyButtonWidget.ActiveContext(PromotionState.None) : new LeaguesLobbyButtonWidget.InactiveContext();

    private void WatchSeasons()
    {
        var events = player.seasonCoreEvents;
        events.onSeasonChanged += SetDirty;
        events.onActivatePass += SetDirty;
        events.onTokensChanged += SetDirty;
        events.onBonusRewardsRefreshed += SetDirty;
        events.onBasicRewardCollected += SetDirty;
        events.onPassRewardCollected += SetDirty;
        events.onBonusRewardsCollected += SetDirty;
        var refreshLeaguesButton = Refreshes(menu => menu.leaguesLobbyButtonWidget.Prepare(CreateLeaguesButtonContext()));
        player.newestLeaguesEvents.onLeagueStateChanged += refreshLeaguesButton;
        player.firstLeagueTutorialEvents.onLeagueStateChanged += refreshLeaguesButton;

        void SetDirty()
        {
            _seasonButtonDirty = true;
            _seasonActivationCancellationToken.CancelRequest();
        }
    }

    /// <summary>The lobby goes on while the button turns, once it is quiet; news for the button cuts that short.</summary>
    private void CheckSeasonActivation(SeasonLobbyButtonWidget button, bool isQuiet)
    {
        if (!_seasonButtonDirty || _seasonActivation is { isFinished: false })
            return;
        if (player.seasonCoreModel.activeSeason is not { isFirstActivationWatched: false } season)
            button.SetImmediately(CreateSeasonButtonContext());
        else if (!isQuiet)
            return;
        else
        {
            _flyingEffectsToShow.Clear();
            _seasonActivationCancellationToken = new();
            _seasonActivation = lobby.globalContext.parallelProcessor.StartAsyncOperation(() => lobby.RunWithoutNotifications(FirstSeasonActivationProcess(button, season)));
        }
        _seasonButtonDirty = false;
    }

    private IEnumerator FirstSeasonActivationProcess(SeasonLobbyButtonWidget button, ActiveSeason season)
    {
        yield return button.ChangeContext(DescribeActiveSeason(season), _seasonActivationCancellationToken);
        yield return player.seasonCoreController.SetFirstActivationWatched(season.key).WaitFinishedProcess();
    }

    private IEnumerator OnSeasonClicked(SeasonLobbyButtonWidget button)
    {
        if (player.seasonCoreModel.activeSeason != null)
            yield return new SeasonsMenuScenario(lobby).Process();
        else if (player.seasonCoreModel.unavailableSeason is { } locked)
            yield return new LockedByTotalClubPointsScenario(lobby).Process(LockedMode.Seasons, locked.requiredTotalClubPoints);
        else
            lobby.toolTipsManager.ShowText(button.comingSoonToolTipSetup);
    }

    private IEnumerator OnLeaguesClicked(LeaguesLobbyButtonWidget button)
    {
        var model = player.newestLeaguesModel;
        if (player.firstLeagueTutorialModel.isRunning)
            yield return new LeagueScenario(lobby, new OnboardingLeaguesDataProvider(lobby)).Process();
        else if (model.isActive)
            yield return new LeagueScenario(lobby, new RegularLeaguesDataModel(lobby)).Process();
        else if (model.IsInActiveTypedState<ActiveStateInfo.EntranceLockedState>())
            yield return new LeagueLateJoinScenario(lobby).Process();
        else if (model.IsInActiveTypedState<ActiveStateInfo.WaitApplyForcePromoteResultState>())
            yield return new LeagueForcePromotionScenario(lobby).Process();
        else if (model.IsInInactiveTypedState<InactiveStateInfo.UnavailableState>())
            lobby.toolTipsManager.ShowText(button.unavailableToolTipSetup, model.GetInactiveTypedState<InactiveStateInfo.UnavailableState>().clubPointsToUnlock);
        else if (model.IsInInactiveTypedState<InactiveStateInfo.AwaitingEventStartState>())
            lobby.toolTipsManager.ShowText(button.creationNotCompletedToolTipSetup);
    }
}
