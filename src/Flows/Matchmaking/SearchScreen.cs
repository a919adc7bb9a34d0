using System.Collections;
using Client.Scenarios.ClubMatch;
using Client.Ui.SearchOpponent;
using Common.CancellationToken;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Matchmaking;

/// <summary>The steps of which every search for an opponent is made. The menu outlasts the search: whoever plays the match hides it.</summary>
public abstract class SearchScreen<TMenu>(LobbyMainFlowScenariosContext lobby) where TMenu : BaseSearchMenu
{
    private const float MusicVolume = .5f;

    private readonly CancellationToken _startAnimationToken = new();
    private StartShowAsyncOperationResult<TMenu> _shown = null!;
    private IAsyncOperation _startAnimation = null!;
    private ISound _searchingSound = null!;

    public TMenu menu => _shown.menu;
    public bool isStartAnimationFinished => _startAnimation.isFinished;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected GlobalContext globalContext => lobby.globalContext;

    public IEnumerator CancelProcess()
    {
        _startAnimationToken.CancelRequest();
        return _startAnimation.WaitFinishedProcess();
    }

    public IEnumerator FinishSearchProcess(Opponent opponent)
    {
        yield return _startAnimation.WaitFinishedProcess();
        Show(opponent);
        yield return menu.searchAnimationWidget.PlayFinishAnimation(_searchingSound).WaitFinishedProcess();
        yield return globalContext.platformTimer.CreateDelay(TimeSpan.FromSeconds(scenarios.searchOpponentViewModel.delayAfterSearch));
    }

    public IStashMenuPoxy CreateStash() => new StashMenuPoxy<TMenu>(lobby.mainFlowMenuManager, _shown.handleStashMenuHandler);

    public void StartHide() => lobby.mainFlowMenuManager.StartHideCurrentMenu(_shown.hideMenuHandler);

    /// <summary>After the match.</summary>
    public void Leave(bool isResultShown)
    {
        // behind the result that is leaving it must not be seen again
        if (isResultShown)
            lobby.mainFlowMenuManager.HideCurrentMenuImmediately(_shown.hideMenuHandler);
        else
            StartHide();
    }

    protected abstract void Show(Opponent opponent);

    protected IEnumerator Process(IAsyncOperation<StartShowAsyncOperationResult<TMenu>> showing, IEnumerator search)
    {
        globalContext.musicController.PushVolume(MusicVolume);
        yield return showing.WaitFinishedProcess();
        _shown = showing.result;
        _searchingSound = globalContext.soundManager.PlaySound(scenarios.coreConfiguration.soundsConfig.searchOpponentSoundName, 0).SetLooped(true);
        _startAnimation = menu.searchAnimationWidget.PlayStartAnimation(_startAnimationToken);
        yield return search;
        _searchingSound.Stop();
        globalContext.musicController.PopVolume();
    }
}
