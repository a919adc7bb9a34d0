/*
 * Run starts MainFlow on the parallel processor and registers its handle with the process viewer
 * and the analytics. MainFlow asks for the notifications permission, runs the login scenario and,
 * on success, stays in Session until the player's scenario ends. During the session WatchFrames
 * records when the latest frame ran, and OnApplicationUnpaused uses that time to choose between a
 * restart and resuming the connection. The login can ask for a restart as well, which MainFlow
 * requests after it has unregistered itself.
 */
using System.Collections;
using Client.PlatformOrvex;
using Client.Scenarios;
using Client.Scenarios.LobbyScenario;
using Client.Scenarios.PlayerInitialization;
using Client.Ui.LoadingMenu;
using Common.Scenarios.Result;
using Common.ScenesLoader;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Notifications;
using QuarnMobile.Processes;
using QuarnMobile.Ui.MenuSystem;

namespace Client;

/// <summary>The main flow of one run: the login, then the session.</summary>
public sealed class RootScenarioRunner(
    GlobalContext globalContext,
    Basics basics,
    Presentation presentation,
    Texts texts,
    OutsideServices outside,
    GameServers servers,
    StartShowAsyncOperationResult<LoadingMenu> loading)
{
    private static readonly TimeSpan _sessionFlushMaxInterval = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Filled by Run, which must come first: MainFlow reads it at its end to unregister the
    /// process.
    /// </summary>
    private IProcessHandler _rootScenarioProcessHandler = null!;
    private TimeSpan _lastFrameTimestamp;

    public GlobalContext globalContext { get; } = globalContext;

    /// <summary>None until the player has logged in.</summary>
    public ScenariosContext? scenariosContext { get; private set; }

    public LobbyMainFlowScenariosContext? lobby { get; private set; }

    public void Run()
    {
        _rootScenarioProcessHandler = globalContext.parallelProcessor.StartProcess(MainFlow);
        globalContext.processViewerDataProvider.AddProcessHandler(_rootScenarioProcessHandler, "MainFlow");
        outside.analytics.scenariosStackProviderController.SetProcessHandler(_rootScenarioProcessHandler);
    }

    private IEnumerator MainFlow()
    {
        // The check is requested before the player is asked for permission and is not awaited
        // here; its result goes to the login scenario, which takes it from there.
        var internetCheck = servers.internetConnectionChecker.Check();
        yield return loading.menu.SetLoadingProgress(.4f);
        yield return AskForNotificationsPermission();

        var login = new ScenarioResult<Scenario.IResult>();
        var loginContext = new LoginContext(
            globalContext, presentation.mainFlowMenuManager, texts.model, presentation.configuration,
            presentation.coreConfiguration.soundsConfig, new InitializationAnalyticsSender(globalContext, basics.profiler));
        yield return new Scenario(loginContext, servers, basics.profiler, loading.menu).Process(login, internetCheck);
        globalContext.analyticsSender.SetFlushMaxInterval(_sessionFlushMaxInterval);

        // Two results are accepted. Success leads into the session, NeedRestart passes straight to
        // the restart below, and another type throws with its name in the exception's data, so a
        // new result type must be handled here.
        var result = login.GetValue();
        if (result is Scenario.SuccessResult success)
            yield return Session(success);
        else if (result is not Scenario.NeedRestart)
            throw new Exception("Unexpected player initialization scenario result type") { Data = { ["Type"] = result.GetType().Name } };

        globalContext.processViewerDataProvider.RemoveProcessHandler(_rootScenarioProcessHandler);
        if (result is Scenario.NeedRestart)
            globalContext.platformRestart.Request();
    }

    /// <summary>
    /// A failure is sent to the analytics and otherwise ignored, so the login follows whether or
    /// not the question could be asked.
    /// </summary>
    private IEnumerator AskForNotificationsPermission()
    {
        var asking = outside.notifications.scheduler.AskForPermission();
        yield return asking.WaitFinishedProcess();
        if (asking.exception is { } exception)
            globalContext.analyticsSender.SendEvent(new AskForNotificationsPermissionFailedEvent(globalContext.clientBaseParameters) { message = exception.Message });
    }

    private IEnumerator Session(Scenario.SuccessResult login)
    {
        scenariosContext = new ScenariosContext(
            globalContext, login.player, presentation.configuration, new ScenesLoader(globalContext.parallelProcessor),
            presentation.coreConfiguration, texts.model, texts.timePostfixes, outside.notifications.scheduler, outside.notifications.notificationFactory);
        // Notifications left over from before are cancelled, and the wait ensures that this is
        // finished before the session begins. In another state there is no wait at all.
        if (outside.notifications.scheduler is { state: IScheduler.State.Scheduled } scheduler)
            yield return scheduler.CancelAll().WaitFinishedProcess();
        // Started before the subscription, since a _lastFrameTimestamp still at zero would make
        // the standstill as long as the timer's whole reading.
        globalContext.parallelProcessor.StartProcess(WatchFrames);
        globalContext.pausableApplication.onUnpaused.Subscribe(OnApplicationUnpaused);
        outside.notificationsMonitor.Init();
        var session = new PlayerScenario(scenariosContext, presentation, servers.matchesConnectorHandler, login.currentPlayerAuthorization, loading);
        // Published before Process starts, so that the lobby can be reached while the session is
        // running.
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
        var networkDisconnectTimeout = basics.config.network.disconnectTimeout;
        // Both times must reach the timeout. With a timeout of 10 s, a pause of 60 s in which no
        // frame ran gives a standstill of about 60 s and a restart. The same pause with frames
        // still running gives a standstill near zero, so the monitor is merely unpaused. Exactly
        // 10 s for both counts as too long.
        if (pauseDuration >= networkDisconnectTimeout && standstill >= networkDisconnectTimeout)
            globalContext.platformRestart.Request();
        else
            globalContext.connectionsMonitorManager.Unpause();
    }
}
