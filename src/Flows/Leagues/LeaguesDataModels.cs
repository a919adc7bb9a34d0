/*
 * Gives the league flows one view of two ladders, so that the board, the prize list and the place
 * check need not know which they serve. Both classes hold no league data of their own and read the
 * player's models anew on each access. The regular one passes calls straight through, while the
 * onboarding one filters the end event and reports an analytics step before the results are
 * applied. A flow subscribes to onFinishRequest, reads the boards and standing, and writes back
 * the place that was seen.
 */
using Client.Player.NewestLeagues;
using Client.ViewModels.Leagues;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.Leagues;

/// <summary>What the league's screens need of a ladder, whichever module keeps it.</summary>
public interface ILeaguesDataModel
{
    /// <summary>The board that is shown is no longer the player's.</summary>
    event Action? onFinishRequest;

    bool isActive { get; }
    IStanding standing { get; }
    IBoards boards { get; }
    LeaguesViewModel viewModel { get; }

    /// <summary>The player has seen this place.</summary>
    void SetCurrentPlaceNumber(long placeNumber);

    IAsyncOperation<IAppliedGood[]> ApplyResults();
}

public sealed class RegularLeaguesDataModel(LobbyMainFlowScenariosContext lobby) : ILeaguesDataModel
{
    public event Action? onFinishRequest
    {
        // The handler goes directly to the player's event, so here any state change counts as the
        // end.
        add => lobby.player.newestLeaguesEvents.onLeagueStateChanged += value;
        remove => lobby.player.newestLeaguesEvents.onLeagueStateChanged -= value;
    }

    public bool isActive => lobby.player.newestLeaguesModel.isActive;
    public IStanding standing => lobby.player.newestLeaguesModel;
    public IBoards boards => lobby.player.newestLeaguesLeaderboard;
    public LeaguesViewModel viewModel => lobby.scenariosContext.newestLeaguesViewModel;

    public void SetCurrentPlaceNumber(long placeNumber) => lobby.player.newestLeaguesController.SetCurrentPlaceNumber(placeNumber);

    public IAsyncOperation<IAppliedGood[]> ApplyResults() => lobby.player.newestLeaguesController.ApplyResults();
}

public sealed class OnboardingLeaguesDataProvider(LobbyMainFlowScenariosContext lobby) : ILeaguesDataModel
{
    /// <summary>
    /// Kept apart from the player's event so that changes can be filtered before subscribers hear
    /// of them.
    /// </summary>
    private Action? _onFinishRequest;

    public event Action? onFinishRequest
    {
        add
        {
            _onFinishRequest += value;
            lobby.player.firstLeagueTutorialEvents.onLeagueStateChanged += OnLeagueStateChanged;
        }
        // Undoes one add; leaving it out would keep this object attached to the player's events.
        remove
        {
            _onFinishRequest -= value;
            lobby.player.firstLeagueTutorialEvents.onLeagueStateChanged -= OnLeagueStateChanged;
        }
    }

    /// <summary>
    /// Checks of this property therefore never stop an onboarding flow; its end shows through the
    /// event or a request's outcome.
    /// </summary>
    public bool isActive => true;
    public IStanding standing => lobby.player.firstLeagueTutorialModel;
    public IBoards boards => lobby.player.firstLeagueTutorialController;
    public LeaguesViewModel viewModel => lobby.scenariosContext.firstLeagueViewModel;

    public void SetCurrentPlaceNumber(long placeNumber) => lobby.player.firstLeagueTutorialController.SetCurrentPlaceNumber(placeNumber);

    public IAsyncOperation<IAppliedGood[]> ApplyResults()
    {
        // The step is chosen from the model as it stands before the results are requested.
        lobby.analyticsSendersContainer.firstLeagueAnalyticsSender.SendStepEvent(
            lobby.player.firstLeagueTutorialModel.isLeagueCompletedByScore ? MetaTutorials.FirstLeague.ForcePushRewardStep : MetaTutorials.FirstLeague.RegularRewardStep);
        return lobby.player.firstLeagueTutorialController.ApplyResults();
    }

    private void OnLeagueStateChanged()
    {
        // Changes while the league still runs are swallowed, so the board stays open through them.
        if (!lobby.player.firstLeagueTutorialModel.isRunning)
            _onFinishRequest?.Invoke();
    }
}
