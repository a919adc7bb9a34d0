using Orvex;
using QuarnMobile.Events;
using QuarnMobile.Platform;
using QuarnMobile.Platform.Client;

namespace QuarnMobile.PlatformOrvex.Client;

public static class PausablesFactory
{
    /// <param name="go">Gets the <see cref="PauseLifecycle"/>.</param>
    public static (IPausableApplication application, IPausableTimer timer) Create(ITimer timer, SceneObject go)
    {
        var pause = new Pause(timer);
        go.AddComponent<PauseLifecycle>().Init(pause);
        return (pause, pause);
    }
}

/// <summary>The game is paused while the player is away from it, or while a sheet of the platform covers it.</summary>
public sealed class PauseLifecycle : KelvoBehavior
{
    private Pause _pause = null!;
    private ICover? _cover;
    private bool _isAway;

    public void Follow(ICover cover)
    {
        _cover = cover;
        cover.onChanged += OnCoverChanged;
        HandlePause(_isAway);
    }

    internal void Init(Pause pause) => _pause = pause;

    protected override void OnApplicationFocus(bool focused) => HandlePause(!focused);

    protected override void OnApplicationPause(bool paused) => HandlePause(paused);

    // not only when destroyed: a stopped game is switched off first, and must hear no more
    protected override void OnDisabled() => _cover?.onChanged -= OnCoverChanged;

    private void OnCoverChanged(bool isCovering) => HandlePause(_isAway);

    private void HandlePause(bool isAway)
    {
        _isAway = isAway;
        if (_pause.paused == (_isAway || _cover is { isCovering: true }))
            return;
        if (_pause.paused)
            _pause.SetUnpaused();
        else
            _pause.SetPaused();
    }
}

internal sealed class Pause(ITimer timer) : IPausableApplication, IPausableTimer
{
    private readonly RethrowingEvent<Action> _onPaused = new();
    private readonly RethrowingEvent<Action<TimeSpan>> _onUnpaused = new();
    private TimeSpan _pauseStartedTimestamp;

    public IEventWithException<Action> onPaused => _onPaused;
    public IEventWithException<Action<TimeSpan>> onUnpaused => _onUnpaused;
    public bool paused { get; private set; }
    public TimeSpan sessionPauseDuration { get; private set; }

    // frames run during a desktop's pause, so the one in progress is left out too
    private TimeSpan nonPausedTime => (paused ? _pauseStartedTimestamp : timer.timestamp) - sessionPauseDuration;

    public IWaitWhileWithTimeout CreateWaitWhileWithNonPausedTimeout(Func<bool> condition, TimeSpan timeout) =>
        new WaitWhileWithTimeout(() => nonPausedTime, condition, timeout);

    public void SetPaused()
    {
        (paused, _pauseStartedTimestamp) = (true, timer.timestamp);
        _onPaused.Fire(action => action());
    }

    public void SetUnpaused()
    {
        var pauseDuration = timer.timestamp - _pauseStartedTimestamp;
        paused = false;
        sessionPauseDuration += pauseDuration;
        _onUnpaused.Fire(action => action(pauseDuration));
    }
}
