/*
 * Builds the foundation services of a run in one constructor and exposes them as read-only
 * properties. Configuration and the engine come first, then timers, log and storage, and then the
 * failure handling that rests on them. Exceptions caught by parallelProcessor and messages from
 * the log catcher end in the same exceptionsHandler, which is given the repository for the last
 * exception and the restart and quit controllers. The order of the assignments is the order of
 * dependencies, so moving one up can hand a null to a later service.
 */
using Client.ExceptionsHandling;
using Client.Services.ClientLoadingProfiler;
using Client.Services.LastExceptionRepository;
using Client.Services.PatternsMatcher;
using Orvex;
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

/// <summary>What every other service of a run stands on: configuration, time, log, storage, processes, and where failures go.</summary>
public sealed class Basics
{
    public Basics(SceneObject rootGo, BaseLifecycle.Context context, Platform platform, IProcessorDriver processorDriver)
    {
        config = ConfigLoader.Load();
        context.fpsLimiter.Limit(config.maxFps);

        (engine, preferences, this.processorDriver) = (rootGo.engine, platform.preferences, processorDriver);
        (platformTimer, platformQuit, platformRestart) = (context.platformTimer, context.platformQuit, context.platformRestart.controller);
        (pausableApplication, pausableTimer) = PausablesFactory.Create(platformTimer, rootGo);
        profiler = new ClientLoadingProfiler(platformTimer);
        logger = new Logger(new OrvexLogDriver(engine), config.buildNumber);
        // Given the engine's log directly instead of logger, so storage errors don't pass through
        // the Logger wrapper.
        storageDriver = new StashkeepStorageDriver(preferences, engine.log.Error);
        storage = new Storage(storageDriver);
        localAccount = new LocalAccount.LocalAccount(storage);

        // Needs storage, and is itself needed by the exception handler below.
        lastExceptionRepository = new LastExceptionRepository(storage, config.buildNumber, new ExceptionsFilter());
        var ignored = new PatternsMatcher(config.exceptionMessagesFilter.ignorePatterns);
        exceptionsHandler = new ExceptionHandler(lastExceptionRepository, logger, platformRestart, platformQuit, ignored, engine.frame.clock);
        // Logged errors reach the handler from here on, so it has to be complete before it is set.
        context.logErrorsCatcher.SetLogMessagesHandler(exceptionsHandler);
        // Comes last because it takes the finished exceptionsHandler for processes that fail.
        parallelProcessor = new ParallelProcessor(processorDriver, exceptionsHandler);
    }

    public Config config { get; }
    public Engine engine { get; }
    public BundleInfoProvider bundleInfoProvider { get; } = new();
    public QuarnMobile.Platform.Quit.IController platformQuit { get; }
    public QuarnMobile.Platform.Restart.IController platformRestart { get; }
    public Event beforeRestartEvent { get; } = new();
    public Event beforeQuitEvent { get; } = new();
    public ITimer platformTimer { get; }
    public IPausableApplication pausableApplication { get; }
    public IPausableTimer pausableTimer { get; }
    public ClientLoadingProfiler profiler { get; }
    public Logger logger { get; }
    public Preferences preferences { get; }
    public StashkeepStorageDriver storageDriver { get; }
    public Storage storage { get; }
    public LocalAccount.LocalAccount localAccount { get; }
    public LastExceptionRepository lastExceptionRepository { get; }
    public ExceptionHandler exceptionsHandler { get; }
    /// <summary>
    /// The driver under parallelProcessor, exposed so that other processors can be built on it, as
    /// GameServers does.
    /// </summary>
    public IProcessorDriver processorDriver { get; }
    public ParallelProcessor parallelProcessor { get; }
}
