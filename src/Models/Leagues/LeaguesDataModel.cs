using System.Collections;
using Client.Player.NewestLeagues;
using Common.DataTypes;
using Common.GameplayProtocols.Player.NewestLeagues;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace Client.DataModels.Leagues;

public sealed class LeaguesDataModel(IModel leaguesModel)
{
    private ActiveStateInfo.BaseState? activeState => leaguesModel.IsInTypedState<ActiveStateInfo>() ? leaguesModel.GetTypedState<ActiveStateInfo>().state : null;

    /// <summary>Where a result that waits will take the player.</summary>
    public PromotionState CalculatePromotionState() => activeState switch
    {
        ActiveStateInfo.WaitApplyForcePromoteResultState or ActiveStateInfo.WaitApplyResultState { isUpgrade: true } => PromotionState.Up,
        ActiveStateInfo.WaitApplyResultState { isDowngrade: true } => PromotionState.Down,
        _ => PromotionState.None
    };
}

/// <summary>Finds out whether the player has climbed the board since last seeing it.</summary>
public sealed class LeaguesPlacesCacheController(IStanding standing, IBoards boards, IProcessor parallelProcessor, string absenceMessage = "Player not found")
{
    private const int PodiumPlaces = Ui.Leagues.LeagueTopMembersWidget.TopPlayersCount;

    /// <summary>With the board and the new place.</summary>
    public event Action<CurrentLeagueData, long>? onPlayerPlaceNumberUp;

    public IAsyncOperation StartCheckCurrentPlaceNumber() => parallelProcessor.StartAsyncOperation(CheckProcess);

    private IEnumerator CheckProcess()
    {
        var request = boards.GetLeaderboardData();
        yield return request.WaitFinishedProcess();
        if (request.IsLeagueOver())
            yield break;
        yield return request.AwaitWithExceptionRethrow();

        // a new state has made the place be forgotten
        if (standing.previousPlaceNumber is not { } previous)
            yield break;
        var (board, place) = (request.result, request.result.GetPlayerCurrentPlaceNumber(absenceMessage));

        // in the top league a row can fly neither from below the list nor onto the podium
        var canFly = !standing.IsCurrentLeagueTop() || previous <= board.leaderBoard.membersData.Length && place > PodiumPlaces;
        if (place < previous && canFly)
            onPlayerPlaceNumberUp?.Invoke(board, place);
    }
}

public static class CurrentLeagueDataExtensions
{
    /// <summary>-1 for a player below the board.</summary>
    public static int FindPlayerIndex(this CurrentLeagueData data) => Array.FindIndex(data.leaderBoard.membersData, member => member.playerId == data.currentPlayerId);

    public static long GetPlayerCurrentPlaceNumber(this CurrentLeagueData data, string absenceMessage = "Player not found") =>
        data.notOnBoardPlayerData?.placeNumber ?? (data.FindPlayerIndex() is >= 0 and var index ? index + 1 : throw new Exception(absenceMessage));

    public static bool IsLeagueOver(this IAsyncOperation request) => request is { isFailed: true, exception: EventIsNotActiveProtocolException };
}
