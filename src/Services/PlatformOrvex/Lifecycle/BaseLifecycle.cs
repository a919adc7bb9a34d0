using Orvex;
using QuarnMobile.Exceptions;
using QuarnMobile.Platform;
using QuarnMobile.Platform.Restart;
using QuarnMobile.PlatformOrvex.LogErrors;

namespace QuarnMobile.PlatformOrvex.Lifecycle;

using Quit = Quit.Quit;
using Restart = Restart.Restart;

/// <summary>One run of the game, from a start to the next quit or restart.</summary>
public interface IRoot
{
    void Start(ISessionContext sessionContext);

    /// <summary>May come in the middle of <see cref="Start"/> or <see cref="Tick"/>, or before either.</summary>
    void Stop();

    void Tick();
    void BeforeRestart();
    void BeforeQuit();
}

public interface ISessionContext
{
    int sessionNumberSinceStartup { get; }
}

/// <summary>Where the engine enters the game. A restart loads this component's scene anew, and with it a new root.</summary>
public abstract class BaseLifecycle : KelvoBehavior
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    private static int _sessionNumberSinceStartup;

    private readonly Quit _quit = new();
    private readonly Restart _restart = new();
    private LogErrorsCatcher _logErrorsCatcher = null!;
    private IRoot _root = null!;
    private bool _isStopped;

    protected abstract IRoot CreateRoot(Context context);

    protected override void OnCreated()
    {
        _logErrorsCatcher = new LogErrorsCatcher(engine, _quit.controller, _quit.model);
        _root = CreateRoot(new Context(_quit.controller, _restart, _logErrorsCatcher, new FpsLimiter(frame), new Timer(frame)));
        _restart.events.onRequested += OnRestartRequested;
        _quit.events.onRequested += OnQuitRequested;
    }

    protected override void OnStarted() => Drive(static root => root.Start(new SessionContext(++_sessionNumberSinceStartup)));

    protected override void OnUpdate() => Drive(static root => root.Tick());

    protected override void OnApplicationQuit() => _quit.controller.Request();

    protected override void OnDestroyed() => _logErrorsCatcher.Dispose();

    private void OnQuitRequested() => Stop(root =>
    {
        var request = _quit.model.request!;
        if (request.exceptionInfo != null)
            LogError(request.exceptionInfo);
        root.BeforeQuit();
        root.Stop();
        engine.Quit(request.exitCode);
    });

    private void OnRestartRequested() => Stop(root =>
    {
        root.BeforeRestart();
        root.Stop();
        engine.scenes.Load(sceneObject.scene!.name);
    });

    private void Drive(Action<IRoot> step)
    {
        if (!_isStopped)
            QuitOnException(step);
    }

    private void Stop(Action<IRoot> steps)
    {
        _quit.events.onRequested -= OnQuitRequested;
        _restart.events.onRequested -= OnRestartRequested;
        _isStopped = true;
        QuitOnException(steps);
    }

    private void QuitOnException(Action<IRoot> call)
    {
        try
        {
            call(_root);
        }
        catch (Exception exception)
        {
            LogError(new ExceptionInfo(exception, ExceptionInfo.ReportStackTraceLength));
            engine.Quit(Quit.FailureExitCode);
        }
    }

    private void LogError(ExceptionInfo exceptionInfo) => engine.log.Error(OrvexLogDriver.FormatExceptionInfo(exceptionInfo, engine.device));

    public sealed record Context(
        Platform.Quit.IController platformQuit,
        IRestart platformRestart,
        ILogErrorsCatcher logErrorsCatcher,
        IFpsLimiter fpsLimiter,
        ITimer platformTimer);

    private sealed record SessionContext(int sessionNumberSinceStartup) : ISessionContext;
}
