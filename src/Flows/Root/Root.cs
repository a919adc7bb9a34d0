using System.Collections;
using Client.ExceptionsHandling;
using Client.Services.ClientLoadingProfiler;
using Client.Services.Language;
using Client.Services.LastExceptionRepository;
using Client.Services.PatternsMatcher;
using Client.StaticContainers;
using Client.Ui.LoadingMenu;
using Common.Localization;
using Orvex;
using Quarn;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.Platform.Client;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.PlatformOrvex.Client;
using QuarnMobile.PlatformOrvex.Lifecycle;
using QuarnMobile.PlatformOrvex.LogErrors;
using QuarnMobile.Processes;
using QuarnMobile.Storage;

namespace Client.PlatformOrvex;

/// <summary>
/// One run of the game. It builds all services in stages, behind the loading screen, drives them every frame, and takes down
/// as many as exist when it is stopped, which can be from anywhere inside a frame.
/// </summary>
public sealed partial class Root(SceneObject rootGo, BaseLifecycle.Context context, Platform platform) : IRoot
{
    private const int DragBaseDensity = 200;

    private readonly Engine _engine = rootGo.engine;
    private readonly ITimer _platformTimer = context.platformTimer;
    private readonly ProcessorDriver _processorDriver = new();
    private readonly ClientLoadingProfiler _clientLoadingProfiler = new(context.platformTimer);
    private readonly Event _beforeRestartEvent = new();
    private readonly Event _beforeQuitEvent = new();

    // made by the first stage, which runs inside Start
    private Config _config = null!;
    private IPausableApplication _pausableApplication = null!;
    private IPausableTimer _pausableTimer = null!;
    private Logger _logger = null!;
    private Storage _storage = null!;
    private LastExceptionRepository _lastExceptionRepository = null!;
    private ExceptionHandler _exceptionsHandler = null!;
    private ParallelProcessor _parallelProcessor = null!;

    private SerialProcessor? _startProcessor;
    private Presentation? _presentation;
    private Transport? _transport;

    /// <summary>None until all services stand.</summary>
    public RootScenarioRunner? scenarioRunner { get; private set; }

    public void Start(ISessionContext sessionContext)
    {
        _startProcessor = new SerialProcessor(_processorDriver, null);
        _startProcessor.StartProcess(StartProcess, exception => context.platformQuit.Request("Root start failed", exception));
    }

    public void Tick()
    {
        _transport?.Update();
        _processorDriver.Update();
        _presentation?.soundManager.Update();
    }

    public void BeforeRestart()
    {
        ApplicationStaticContainer.SetApplicationRestarting();
        Fire(_beforeRestartEvent);
    }

    public void BeforeQuit()
    {
        ApplicationStaticContainer.SetApplicationQuiting();
        Fire(_beforeQuitEvent);
    }

    public void Stop()
    {
        _startProcessor?.Destroy();
        FreezeScenes();
        StopServices();
        _transport?.Deinitialize();
        _parallelProcessor?.Destroy();
        _presentation?.Dispose();
        LocalizationContainer.Pop();
        (_transport, _presentation) = (null, null);
    }

    private IEnumerator StartProcess()
    {
        StartPlatform();
        var presentation = _presentation = new Presentation(rootGo, _parallelProcessor, platform.preferences);
        presentation.menuPrefabsRepository.LoadPrefab("Prefabs/Menus/LoadingMenu");
        yield return null;

        var language = new Language(_storage, context.platformRestart.controller, _engine.device.systemLanguage);
        var localizationModel = LoadTexts(language);
        var timePostfixes = new TimePostfixes(localizationModel);
        LocalizationContainer.Put(localizationModel, timePostfixes);
        var loading = presentation.mainFlowMenuManager.StartShowMenu<LoadingMenu>();
        yield return loading.WaitFinishedProcess();

        _clientLoadingProfiler.SetBlock(ClientLoadingProfilerBlocks.LoadAllMenuPrefabs);
        presentation.menuPrefabsRepository.LoadAllPrefabs("Prefabs/Menus");
        _clientLoadingProfiler.SetUntrackedBlock();
        yield return loading.result.menu.SetLoadingProgress(.2f);

        _transport = new Transport(
            _config.network, _platformTimer, _parallelProcessor, _exceptionsHandler, _engine.log, platform.packetLayer, _clientLoadingProfiler);
        yield return loading.result.menu.SetLoadingProgress(.3f);

        var (globalContext, servers) = StartServices(presentation, _transport, language);
        ScrollRectUtilities.AdjustDragThreshold(DragBaseDensity);
        _engine.device.staysAwake = true;
        scenarioRunner = new RootScenarioRunner(globalContext, servers, presentation, loading.result)
        {
            localizationModel = localizationModel,
            localizationTimePostfixes = timePostfixes,
            networkDisconnectTimeout = _config.network.disconnectTimeout,
            scenariosStackProvider = _analytics!.scenariosStackProviderController,
            clientLoadingProfiler = _clientLoadingProfiler
        };
        scenarioRunner.Run();
        _startProcessor = null;
    }

    private void StartPlatform()
    {
        _config = ConfigLoader.Load();
        _config.Locate(platform.findServer());
        platform.configure?.Invoke(_config);
        context.fpsLimiter.Limit(_config.maxFps);
        (_pausableApplication, _pausableTimer) = PausablesFactory.Create(_platformTimer, rootGo);
        ApplicationStaticContainer.Reset();

        _logger = new Logger(new OrvexLogDriver(_engine), _config.buildNumber);
        _storage = new Storage(new StashkeepStorageDriver(platform.preferences, _engine.log.Error));
        _lastExceptionRepository = new LastExceptionRepository(_storage, _config.buildNumber, new ExceptionsFilter());
        var ignored = new PatternsMatcher(_config.exceptionMessagesFilter.ignorePatterns);
        _exceptionsHandler = new ExceptionHandler(
            _lastExceptionRepository, _logger, context.platformRestart.controller, context.platformQuit, ignored, _engine.frame.clock);
        context.logErrorsCatcher.SetLogMessagesHandler(_exceptionsHandler);
        _parallelProcessor = new ParallelProcessor(_processorDriver, _exceptionsHandler);
    }

    private QuarnMobile.Localization.IModel LoadTexts(Language language)
    {
        var resources = new FileSystemDriver();
        var config = new LocalizationConfigLoader(resources).Load();
        foreach (var pages in config.languageDescs.Values)
            (pages.eulaAgreementUrl, pages.privacyPolicyUrl) = (_config.GetWebAddress(pages.eulaAgreementUrl), _config.GetWebAddress(pages.privacyPolicyUrl));
        var languageKey = ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(language.currentLanguage);
        return new Localization(new ConfigModel(config, languageKey), resources).model;
    }

    /// <summary>The frame goes on after a stop, and no menu or table may run in it without the services.</summary>
    private void FreezeScenes()
    {
        foreach (var scene in _engine.scenes.loaded.Where(scene => scene != _engine.scenes.persistent).ToArray())
        {
            foreach (var root in scene.roots.ToArray())
                root.SetActive(false);
        }
    }

    private void Fire(Event before)
    {
        try
        {
            before.Fire();
        }
        catch (Exception exception)
        {
            _exceptionsHandler.HandleException(exception);
        }
    }
}
