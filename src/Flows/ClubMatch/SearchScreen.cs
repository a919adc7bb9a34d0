using System.Collections;
using Client.Scenarios.ClubMatch.MatchScenario;
using Client.Scenarios.Leagues;
using Client.Ui.SearchOpponent;
using Client.Ui.Views.Equipment;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.ClubMatch;

/// <summary>The steps of which a search for a club opponent is made. The menu outlasts the search: whoever plays the match hides it.</summary>
public sealed class SearchScreen(LobbyMainFlowScenariosContext lobby, int clubIndex)
{
    private const float MusicVolume = .5f;

    private readonly CancellationToken _startAnimationToken = new();
    private StartShowAsyncOperationResult<SearchOpponentMenu> _shown = null!;
    private IAsyncOperation _startAnimation = null!;
    private ISound _searchingSound = null!;

    public SearchOpponentMenu menu => _shown.menu;
    public bool isStartAnimationFinished => _startAnimation.isFinished;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private GlobalContext globalContext => lobby.globalContext;

    public IEnumerator Process(bool isFirstMatch, bool searchCancellationEnabled, IEnumerator search)
    {
        var player = lobby.player;
        globalContext.musicController.PushVolume(MusicVolume);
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
        yield return showing.WaitFinishedProcess();
        _shown = showing.result;
        _searchingSound = globalContext.soundManager.PlaySound(scenarios.coreConfiguration.soundsConfig.searchOpponentSoundName, 0).SetLooped(true);
        _startAnimation = menu.searchAnimationWidget.PlayStartAnimation(_startAnimationToken);
        yield return search;
        _searchingSound.Stop();
        globalContext.musicController.PopVolume();
    }

    /// <summary>A bot must not be found too soon.</summary>
    public TimeSpan DrawSearchEndTime() => globalContext.platformTimer.timestamp + TimeSpan.FromSeconds(scenarios.searchOpponentViewModel.GetSearchSeconds());

    public bool IsBefore(TimeSpan time) => globalContext.platformTimer.timestamp < time;

    public IEnumerator CancelProcess()
    {
        _startAnimationToken.CancelRequest();
        return _startAnimation.WaitFinishedProcess();
    }

    /// <summary>Has the server take the entry and seat a bot, and shows who that is.</summary>
    public IEnumerator StartBotMatchProcess(Action<MatchParams> onStarted)
    {
        var starting = lobby.player.clubMatchController.StartMatch(clubIndex);
        yield return starting.AwaitWithExceptionRethrow();
        var matchParams = new MatchParams(starting.result, clubIndex);
        yield return FinishSearchProcess(matchParams.opponentParticipantClubMatchPlayer);
        onStarted(matchParams);
    }

    public IEnumerator FinishSearchProcess(Opponent opponent)
    {
        lobby.player.RefreshLeaguePlace();
        yield return _startAnimation.WaitFinishedProcess();
        scenarios.FillSearchCard(menu.opponentParticipantCardWidget, opponent, lobby.player.clubMatchModel.clubMatchConfigs[clubIndex].softCurrencyPrice.amount);
        yield return menu.searchAnimationWidget.PlayFinishAnimation(_searchingSound).WaitFinishedProcess();
        yield return globalContext.platformTimer.CreateDelay(TimeSpan.FromSeconds(scenarios.searchOpponentViewModel.delayAfterSearch));
    }

    public IStashMenuPoxy CreateStash() => new StashMenuPoxy<SearchOpponentMenu>(lobby.mainFlowMenuManager, _shown.handleStashMenuHandler);

    public void StartHide() => lobby.mainFlowMenuManager.StartHideCurrentMenu(_shown.hideMenuHandler);

    public void HideImmediately() => lobby.mainFlowMenuManager.HideCurrentMenuImmediately(_shown.hideMenuHandler);
}
