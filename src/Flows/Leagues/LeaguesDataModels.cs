using System.Collections;
using Client.DataModels.Leagues;
using Client.Player;
using Client.Player.NewestLeagues;
using Client.ViewModels.Leagues;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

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
    private Action? _onFinishRequest;

    public event Action? onFinishRequest
    {
        add
        {
            _onFinishRequest += value;
            lobby.player.firstLeagueTutorialEvents.onLeagueStateChanged += OnLeagueStateChanged;
        }
        remove
        {
            _onFinishRequest -= value;
            lobby.player.firstLeagueTutorialEvents.onLeagueStateChanged -= OnLeagueStateChanged;
        }
    }

    public bool isActive => true;
    public IStanding standing => lobby.player.firstLeagueTutorialModel;
    public IBoards boards => lobby.player.firstLeagueTutorialController;
    public LeaguesViewModel viewModel => lobby.scenariosContext.firstLeagueViewModel;

    public void SetCurrentPlaceNumber(long placeNumber) => lobby.player.firstLeagueTutorialController.SetCurrentPlaceNumber(placeNumber);

    public IAsyncOperation<IAppliedGood[]> ApplyResults()
    {
        lobby.analyticsSendersContainer.firstLeagueAnalyticsSender.SendStepEvent(
            lobby.player.firstLeagueTutorialModel.isLeagueCompletedByScore ? MetaTutorials.FirstLeague.ForcePushRewardStep : MetaTutorials.FirstLeague.RegularRewardStep);
        return lobby.player.firstLeagueTutorialController.ApplyResults();
    }

    private void OnLeagueStateChanged()
    {
        if (!lobby.player.firstLeagueTutorialModel.isRunning)
            _onFinishRequest?.Invoke();
    }
}

/// <summary>The player's place is noted before a club match, and compared after a win.</summary>
public static class LeaguePlaces
{
    public static void RefreshLeaguePlace(this IPlayer player)
    {
        if (player.newestLeaguesModel is { isActive: true, previousPlaceNumber: null })
            player.newestLeaguesLeaderboard.RequestCurrentPlaceNumber();
    }

    /// <summary>A climb leaves an action for the lobby.</summary>
    public static IEnumerator CheckLeaguePlaceProcess(this LobbyMainFlowScenariosContext lobby) => lobby.player.firstLeagueTutorialModel.isRegularState
        ? new OnboardingLeaguesDataProvider(lobby).CheckPlaceProcess(lobby.scenariosContext.firstLeaguePlacesCacheController)
        : new RegularLeaguesDataModel(lobby).CheckPlaceProcess(lobby.scenariosContext.leaguesPlacesCacheController);

    public static IEnumerator CheckPlaceProcess(this ILeaguesDataModel league, LeaguesPlacesCacheController places)
    {
        if (!league.isActive)
            yield break;
        var request = league.boards.GetCurrentPlaceNumber();
        yield return request.WaitFinishedProcess();
        if (request.IsLeagueOver())
            yield break;
        yield return request.AwaitWithExceptionRethrow();
        if (league.standing.previousPlaceNumber is not { } previous)
            league.SetCurrentPlaceNumber(request.result);
        else if (request.result < previous)
            yield return places.StartCheckCurrentPlaceNumber().AwaitWithExceptionRethrow();
    }
}
