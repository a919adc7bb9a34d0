using System.Collections;
using Client.Scenarios.ClubMatch.MatchScenario;
using Client.Ui.SearchOpponent;
using Client.Ui.Views.Equipment;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.ClubMatch;

/// <summary>The search in a club, which may end with a bot.</summary>
public sealed class SearchScreen(LobbyMainFlowScenariosContext context, int clubIndex) : Matchmaking.SearchScreen<SearchOpponentMenu>(context)
{
    public IEnumerator Process(bool isFirstMatch, bool searchCancellationEnabled, IEnumerator search)
    {
        var player = lobby.player;
        var showing = lobby.mainFlowMenuManager.StartShowMenu<SearchOpponentMenu, SearchOpponentMenu.Context>(new()
        {
            nickname = new(player.nicknameModel.nickname, player.premiumNicknameModel.isActive),
            playerAvatar = scenarios.playerAvatar.CreateCurrentProfileAvatar(),
            playerRating = player.clubsModel.GetTotalPoints(),
            club = scenarios.clubsViewModel.GetClub(clubIndex),
            needBackButton = searchCancellationEnabled,
            playerAccountProgressLevelIndex = player.accountProgressModel.levelIndex,
            levelBackground = scenarios.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(),
            assistantView = (scenarios.deckViewModel.GetAssistant() as DeckView.SelectedDeckAssistant)?.assistantView,
            boosterView = scenarios.deckViewModel.GetCoreParametersBooster(),
            isFirstMatch = isFirstMatch,
        });
        return Process(showing, search);
    }

    /// <summary>A bot must not be found too soon.</summary>
    public TimeSpan DrawSearchEndTime() => globalContext.platformTimer.timestamp + TimeSpan.FromSeconds(scenarios.searchOpponentViewModel.GetSearchSeconds());

    public bool IsBefore(TimeSpan time) => globalContext.platformTimer.timestamp < time;

    /// <summary>Has the server take the entry and seat a bot, and shows who that is.</summary>
    public IEnumerator StartBotMatchProcess(Action<MatchParams> onStarted)
    {
        var starting = lobby.player.clubMatchController.StartMatch(clubIndex);
        yield return starting.AwaitWithExceptionRethrow();
        var matchParams = new MatchParams(starting.result, clubIndex);
        yield return FinishSearchProcess(matchParams.opponentParticipantClubMatchPlayer);
        onStarted(matchParams);
    }

    protected override void Show(Opponent opponent)
        => scenarios.FillSearchCard(menu.opponentParticipantCardWidget, opponent, lobby.player.clubMatchModel.clubMatchConfigs[clubIndex].softCurrencyPrice.amount);
}
