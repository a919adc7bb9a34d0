/*
 * Start puts StartProcess on the processor driver, and Tick updates that driver, so loading moves
 * on only while Tick is being called. StartProcess fills the nullable stage fields one after
 * another and finally hands over to RootScenarioRunner, which carries the game from there. Tick
 * and Stop reach the stages through null-conditional calls and so cope with a run that is half
 * built. Static containers filled on the way are emptied in Stop, since static state outlives the
 * run.
 */
using System.Collections;
using Client.Services.ClientLoadingProfiler;
using Client.StaticContainers;
using Client.Ui.LoadingMenu;
using Common.ApplicationHandler.StaticContainer;
using Common.Localization;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Http.Client;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;
using QuarnMobile.Platform;
using QuarnMobile.PlatformOrvex.Client;
using QuarnMobile.PlatformOrvex.Lifecycle;
using QuarnMobile.Processes;
using QuarnMobile.ProcessViewer.DataProvider;

namespace Client.PlatformOrvex;

/// <summary>
/// One run of the game. It builds all services in stages behind the loading screen, drives them every frame, and takes down
/// as many as exist when it is stopped, which can be from anywhere inside a frame.
/// </summary>
public sealed partial class Root(SceneObject rootGo, BaseLifecycle.Context context, Platform platform, PlatformLayers layers) : IRoot
{
    private readonly ProcessorDriver _processorDriver = new();
    private readonly DataProvider _processViewerDataProvider = new();
    /// <summary>
    /// Set while the start is under way and cleared as its last step. Stop destroys it only in
    /// between, or after a start that ended early.
    /// </summary>
    private SerialProcessor? _startProcessor;
    private Basics? _basics;
    private Presentation? _presentation;
    private Transport? _transport;
    private OutsideServices? _outside;
    private GameServers? _servers;

    /// <summary>None until all services stand.</summary>
    public RootScenarioRunner? scenarioRunner { get; private set; }

    public void Start(ISessionContext sessionContext)
    {
        _startProcessor = new SerialProcessor(_processorDriver, null);
        // An exception that escapes StartProcess, including one from the search for a server, ends
        // up in this callback and turns into a request to quit.
        _startProcessor.StartProcess(StartProcess, exception => context.platformQuit.Request("Root start failed", exception));
    }

    /// <summary>
    /// The transport is updated before the processes, so they find its news in the same frame, and
    /// the sound follows what they have changed. After Stop the transport and presentation are null
    /// and are skipped for the rest of the frame.
    /// </summary>
    public void Tick()
    {
        _transport?.Update();
        _processorDriver.Update();
        _presentation?.soundManager.Update();
    }

    public void BeforeRestart()
    {
        // The flag is set ahead of the event, so that its handlers already see the application as
        // restarting.
        ApplicationStaticContainer.SetApplicationRestarting();
        Fire(_basics?.beforeRestartEvent);
    }

    public void BeforeQuit()
    {
        ApplicationStaticContainer.SetApplicationQuiting();
        Fire(_basics?.beforeQuitEvent);
    }

    public void Stop()
    {
        // The start goes first, or it could go on building services while the others are being
        // taken down. After it the stages end roughly against their order of creation, servers
        // before the outside services and the transport they were given.
        _startProcessor?.Destroy();
        FreezeScenes();
        _servers?.Deinitialize();
        _outside?.Deinitialize();
        _transport?.Deinitialize();
        _processViewerDataProvider.Deinitialize();
        _basics?.parallelProcessor.Destroy();

        // last, for a flow that is cut short still tidies up its menus and sounds
        _presentation?.Dispose();
        LocalizationContainer.Pop();
        ApplicationHandlerContainer.Pop();
        StaticContainer.model = null;
        (_transport, _presentation) = (null, null);
    }

    private IEnumerator StartProcess()
    {
        // BeforeRestart and BeforeQuit mark static state that a new run in the same application
        // would inherit, so it is reset before anything else.
        ApplicationStaticContainer.Reset();
        ApplicationHandlerContainer.Put(context.platformTimer);
        StaticContainer.model = _processViewerDataProvider;
        // Each stage goes into a field and a local: the field lets Stop find it from this moment
        // on, the local is known to be non-null here.
        var basics = _basics = new Basics(rootGo, context, platform, _processorDriver);
        if (layers.cover is { } cover)
            rootGo.GetComponent<PauseLifecycle>()!.Follow(cover);
        var presentation = _presentation = new Presentation(rootGo, basics.parallelProcessor, basics.preferences);
        // The loading menu's prefab is loaded alone, so that it can be on screen before the much
        // larger load of the whole menu folder below.
        presentation.menuPrefabsRepository.LoadPrefab("Prefabs/Menus/LoadingMenu");
        yield return null;

        var texts = new Texts(basics);
        LocalizationContainer.Put(texts.model, texts.timePostfixes);
        var loading = presentation.mainFlowMenuManager.StartShowMenu<LoadingMenu>();
        yield return loading.WaitFinishedProcess();

        basics.profiler.SetBlock(ClientLoadingProfilerBlocks.LoadAllMenuPrefabs);
        presentation.menuPrefabsRepository.LoadAllPrefabs("Prefabs/Menus");
        basics.profiler.SetUntrackedBlock();
        yield return loading.result.menu.SetLoadingProgress(.2f);

        // as late as this, for the local server starts beside the game
        var finding = platform.findServer();
        // The task is polled once a frame, which keeps the loading screen alive. GetResult is
        // reached after completion, so it does not block, and it rethrows if the search failed.
        while (!finding.IsCompleted)
            yield return null;
        if (finding.GetAwaiter().GetResult() is not { } server)
        {
            context.platformQuit.Request("No server has started");
            yield break;
        }
        // The address has to be in the config before the transport, the legal pages and the global
        // context are made, as they read from it.
        basics.config.Locate(server);
        platform.configure?.Invoke(basics.config);
        texts.Locate(basics.config);

        var transport = _transport = new Transport(basics, platform.packetLayer);
        yield return loading.result.menu.SetLoadingProgress(.3f);

        var httpClient = new HttpClient(new HttpClientDriver(basics.parallelProcessor, layers.web));
        _outside = new OutsideServices(basics, layers, httpClient, texts, new(presentation.configuration.notificationsConfig));
        var globalContext = CreateGlobalContext(basics, presentation, texts, transport, httpClient, _outside);
        _servers = new GameServers(globalContext, basics.config, _outside);
        basics.engine.device.staysAwake = true;
        // Assigned before Run, so the property is already filled when the main flow takes its
        // first step.
        scenarioRunner = new RootScenarioRunner(globalContext, basics, presentation, texts, _outside, _servers, loading.result);
        scenarioRunner.Run();
        _startProcessor = null;
    }

    /// <summary>The frame goes on after a stop, and no menu or table may run in it without the services.</summary>
    private void FreezeScenes()
    {
        // The roots are copied to an array first, because SetActive runs code that could change
        // the scenes while they are being walked. The persistent scene is left active.
        var scenes = rootGo.engine.scenes;
        foreach (var root in scenes.loaded.Where(scene => scene != scenes.persistent).SelectMany(scene => scene.roots).ToArray())
            root.SetActive(false);
    }

    /// <summary>
    /// A failing handler is reported and goes no further, so the restart or quit carries on. In the
    /// catch _basics is non-null, for without it the event is null too and nothing is fired.
    /// </summary>
    private void Fire(Event? before)
    {
        try
        {
            before?.Fire();
        }
        catch (Exception exception)
        {
            _basics!.exceptionsHandler.HandleException(exception);
        }
    }
}
