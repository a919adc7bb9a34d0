using System.Collections;
using Client.PlatformOrvex;
using Client.Scenarios;
using Client.Scenarios.LobbyScenario;
using Client.Scenarios.PlayerInitialization;
using Client.Services.ClientLoadingProfiler;
using Client.Ui.LoadingMenu;
using Common.Scenarios.Result;
using Common.ScenesLoader;
using QuarnMobile.Processes;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;

namespace Client;

/// <summary>The main flow of one run: the login, then the session.</summary>
public sealed class RootScenarioRunner(
    GlobalContext globalContext,
    GameServers servers,
    Presentation presentation,
    StartShowAsyncOperationResult<LoadingMenu> loading)
{
    private static readonly TimeSpan _sessionFlushMaxInterval = TimeSpan.FromSeconds(1);

    private IProcessHandler _rootScenarioProcessHandler = null!;
    private TimeSpan _lastFrameTimestamp;

    public required QuarnMobile.Localization.IModel localizationModel { private get; init; }
    public required ITimePostfixes localizationTimePostfixes { private get; init; }
    public required TimeSpan networkDisconnectTimeout { private get; init; }
    public required Services.Analytics.ScenariosStackProvider.IController scenariosStackProvider { private get; init; }
    public required ClientLoadingProfiler clientLoadingProfiler { private get; init; }

    public GlobalContext globalContext { get; } = globalContext;

    /// <summary>None until the player has logged in.</summary>
    public ScenariosContext? scenariosContext { get; private set; }

    public LobbyMainFlowScenariosContext? lobby { get; private set; }

    public void Run()
    {
        _rootScenarioProcessHandler = globalContext.parallelProcessor.StartProcess(MainFlow);
        globalContext.processViewerDataProvider.AddProcessHandler(_rootScenarioProcessHandler, "MainFlow");
        scenariosStackProvider.SetProcessHandler(_rootScenarioProcessHandler);
    }

    private IEnumerator MainFlow()
    {
        var internetCheck = servers.internetConnectionChecker.Check();
        yield return loading.menu.SetLoadingProgress(.4f);

        var login = new ScenarioResult<Scenario.IResult>();
        var loginContext = new LoginContext(
            globalContext, presentation.mainFlowMenuManager, localizationModel, presentation.configuration,
            presentation.coreConfiguration.soundsConfig, new InitializationAnalyticsSender(globalContext, clientLoadingProfiler));
        yield return new Scenario(loginContext, servers, loading.menu).Process(login, internetCheck);
        globalContext.analyticsSender.SetFlushMaxInterval(_sessionFlushMaxInterval);

        var result = login.GetValue();
        if (result is Scenario.SuccessResult success)
            yield return Session(success);
        else if (result is not Scenario.NeedRestart)
            throw new Exception("Unexpected player initialization scenario result type") { Data = { ["Type"] = result.GetType().Name } };

        globalContext.processViewerDataProvider.RemoveProcessHandler(_rootScenarioProcessHandler);
        if (result is Scenario.NeedRestart)
            globalContext.platformRestart.Request();
    }

    private IEnumerator Session(Scenario.SuccessResult login)
    {
        scenariosContext = new ScenariosContext(
            globalContext, login.player, presentation.configuration, new ScenesLoader(globalContext.parallelProcessor),
            presentation.coreConfiguration, localizationModel, localizationTimePostfixes);
        globalContext.parallelProcessor.StartProcess(WatchFrames);
        globalContext.pausableApplication.onUnpaused.Subscribe(OnApplicationUnpaused);
        var session = new PlayerScenario(scenariosContext, presentation, loading);
        lobby = session.lobby;
        yield return session.Process();
        scenariosContext = null;
    }

    private IEnumerator WatchFrames()
    {
        while (true)
        {
            _lastFrameTimestamp = globalContext.platformTimer.timestamp;
            yield return null;
        }
    }

    private void OnApplicationUnpaused(TimeSpan pauseDuration)
    {
        // a desktop's game runs on without the player, and keeps its connection
        var standstill = globalContext.platformTimer.timestamp - _lastFrameTimestamp;
        if (pauseDuration >= networkDisconnectTimeout && standstill >= networkDisconnectTimeout)
            globalContext.platformRestart.Request();
        else
            globalContext.connectionsMonitorManager.Unpause();
    }
}
