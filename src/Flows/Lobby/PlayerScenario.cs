using System.Collections;
using Client.Core;
using Client.LobbyTopPanelsVisualization.ContextsStack;
using Client.PlatformOrvex;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Matchmaking;
using Client.Scenarios.Pvp;
using Client.Scenarios.TopPanels;
using Client.Scenarios.TopPanels.LobbyMain.Slots;
using Client.Servers.PvpClubMatchesServer;
using Client.Ui.LoadingMenu;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.LobbyScenario;

/// <summary>The root of a session. It ends only with the run, whose root stops all its processes.</summary>
public sealed class PlayerScenario(ScenariosContext scenariosContext, Presentation presentation,
    MatchesConnectorHandler matchesConnectorHandler, Servers.PlayerAuthorization.ICheatsController playerAuthorizationCheatsController,
    StartShowAsyncOperationResult<LoadingMenu> loading)
{
    private static readonly TimeSpan _fullBarTime = TimeSpan.FromSeconds(.15);

    private readonly ContextsStack _topPanelsContextsStack = new();
    private readonly LobbyTopMenuSlotAnchors _lobbyTopMenuSlotAnchors = new();
    private readonly ToolTipsManager _toolTipsManager = new();
    private readonly FlyingEffectsSequence _flyingEffectsSequence = new();
    private bool _activitiesStarted;

    public LobbyMainFlowScenariosContext lobby => field ??= new()
    {
        scenariosContext = scenariosContext,
        matchesConnectorHandler = matchesConnectorHandler,
        mainFlowMenuManager = presentation.mainFlowMenuManager,
        coreMenuManager = CreateMenuManager("Core"),
        coreMainScreenMenuManager = CreateMenuManager("CoreMainScreen"),
        coreOverlayMenuManager = CreateMenuManager("CoreOverlay"),
        cutSceneMenuManager = CreateMenuManager("CutScene"),
        tutorialOverlayMenuManager = CreateMenuManager("TutorialOverlay"),
        adMenuManager = CreateMenuManager("TutorialOverlay"),
        topPanelsContextStackController = _topPanelsContextsStack,
        lobbyTopMenuSlotAnchors = _lobbyTopMenuSlotAnchors,
        toolTipsManager = _toolTipsManager,
        FlyingEffectsSequenceAddable = _flyingEffectsSequence,
    };

    private GlobalContext globalContext => scenariosContext.globalContext;
    private StashMenuPoxy<LoadingMenu> loadingMenuStash => new(presentation.mainFlowMenuManager, loading.handleStashMenuHandler);

    public IEnumerator Process()
    {
        globalContext.musicController.Push(new MusicContext(scenariosContext.coreConfiguration.soundsConfig.lobbyMusicName, 1));
        DeterminismTest.PrepareFirstShot(scenariosContext.coreConfiguration);
        yield return SendUnconsumedAdRewardTokens();
        var hub = new LobbyScenario(lobby);
        if (scenariosContext.player.matchmakingModel.needFinished)
            yield return UnfinishedPool8MatchProcess(hub);
        else if (PreviousSessionEventMatchScenario.FindUnfinished(scenariosContext) is { } matchEvent)
        {
            yield return StartActivities();
            yield return new PreviousSessionEventMatchScenario(lobby, matchEvent, loadingMenuStash).Process();
        }
        if (scenariosContext.tutorialsDataModel.IsFirstStageOnboardingTutorialAvailable())
            yield return new Onboarding.FirstStageOnboardingScenario(lobby).Process(StartActivities(), loadingMenuStash);
        yield return StartActivities();
        presentation.mainFlowMenuManager.StartHideCurrentMenu(loading.hideMenuHandler);
        yield return hub.Process();
    }

    private IEnumerator UnfinishedPool8MatchProcess(LobbyScenario hub)
    {
        var result = new ScenarioResult<PreviousSessionMatchScenario.BaseResult>();
        yield return StartActivities();
        yield return new PreviousSessionMatchScenario(lobby, loadingMenuStash).Process(result);
        if (result.GetValue() is PreviousSessionMatchScenario.SuccessResult played)
            hub.AddFlyingEffects(played.flyingEffectsToShow);
    }

    /// <summary>Ads that were watched as an earlier run ended. What the server hasn't taken is kept for the next login.</summary>
    private IEnumerator SendUnconsumedAdRewardTokens()
    {
        var storage = globalContext.adMerraService.rewardsStorage;
        string[] tokens = [.. storage.rewardTokens.Keys];
        if (tokens.Length == 0)
            yield break;
        var sending = scenariosContext.player.adCurrencyController.AddRewardTokens(storage.rewardTokens);
        yield return sending.WaitFinishedProcess();
        if (!sending.isFailed)
            storage.Remove(tokens);
    }

    /// <summary>What runs beside the lobby. Whoever needs it first starts it.</summary>
    private IEnumerator StartActivities()
    {
        if (_activitiesStarted)
            yield break;
        _activitiesStarted = true;
        var slots = new TopPanelSlots(scenariosContext);
        Start("TopPanel", new LobbyTopPanelsScenario(CreateMenuManager("TopPanel"), _topPanelsContextsStack, slots).Process(_lobbyTopMenuSlotAnchors));
        if (scenariosContext.player.cheatsModel.areAllowed)
            Start("Cheats", new CheatsOverlayScenario(lobby, CreateMenuManager("Cheats"), playerAuthorizationCheatsController).Process());
        Start("ToolTips", new ToolTipManagementScenario(CreateMenuManager("ToolTips"), _toolTipsManager).Process());
        Start("FlyingEffects", new FlyingEffectsScenario(CreateMenuManager("ToolTips"), _flyingEffectsSequence).Process());
        Start("GameplayNotifications", new GameplayNotificationsScenario(lobby, CreateMenuManager("GameplayNotificatons")).Process());
        Start("ConnectionsMonitor", new ConnectionsMonitoringFlow(CreateMenuManager("ConnectionMonitoring"), globalContext).Process());
        Start("ServerDelayedStopMonitor", new ServerDelayedStopMonitoringFlow(scenariosContext, CreateMenuManager("ServerDelayedStopMonitoring")).Process());
        yield return loading.menu.SetLoadingProgress(1);
        yield return globalContext.platformTimer.CreateDelay(_fullBarTime);
    }

    private void Start(string name, IEnumerator activity)
        => globalContext.processViewerDataProvider.AddProcessHandler(globalContext.parallelProcessor.StartProcess(() => activity), name);

    private MenuManager CreateMenuManager(string group)
        => new(globalContext.parallelProcessor, presentation.menusPool, presentation.menuGroupSystem.groups[group]);
}
