/*
 * Tests how lost focus, a pause reported by the engine and a covering sheet merge into one pause,
 * and how timers treat it. The test class is the ICover that PauseLifecycle follows, and
 * SetCovered raises its event. Each pause adds "paused" to _events, and its end adds the length in
 * seconds.
 */
using Orvex;
using QuarnMobile.Platform.Client;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.PlatformOrvex.Client;

namespace Services.Tests.PlatformOrvex;

public sealed class PauseTests : ICover
{
    private readonly Engine _engine = new();
    private readonly IPausableApplication _application;
    private readonly IPausableTimer _timer;
    private readonly List<string> _events = [];

    public PauseTests()
    {
        var root = new SceneObject("Root");
        (_application, _timer) = PausablesFactory.Create(new Timer(_engine.frame), root);
        root.GetComponent<PauseLifecycle>()!.Follow(this);
        _application.onPaused.Subscribe(() => _events.Add("paused"));
        _application.onUnpaused.Subscribe(duration => _events.Add($"{duration.TotalSeconds} s"));
    }

    public event Action<bool>? onChanged;

    public bool isCovering { get; private set; }

    [Fact]
    public void LostFocusAndAReportedPauseAreOnePause()
    {
        _engine.SetFocused(false);
        _engine.SetPaused(true);
        _engine.Step(3);
        _engine.SetFocused(true);
        _engine.Step(1);
        // The pause ended when focus came back after 3 seconds; this late report neither lengthens
        // it nor starts another.
        _engine.SetPaused(false);

        Assert.Equal(["paused", "3 s"], _events);
    }

    [Fact]
    public void RegainedFocusDoesNotEndThePauseOfASheet()
    {
        SetCovered(true);
        _engine.SetFocused(false);
        _engine.Step(3);
        _engine.SetFocused(true);
        _engine.Step(2);
        // The sheet outlasts the lost focus, so the pause is 3 + 2 = 5 seconds long.
        SetCovered(false);

        Assert.Equal(["paused", "5 s"], _events);
    }

    [Fact]
    public void ANonPausedWaitStandsStillDuringAPause()
    {
        // The condition stays true, so nothing but the timeout can end the wait. Unpaused time is
        // 4 + 5 = 9 seconds at the second check and 10 at the last; the 60 paused seconds do not
        // count.
        var wait = _timer.CreateWaitWhileWithNonPausedTimeout(() => true, TimeSpan.FromSeconds(10));
        _engine.Step(4);
        _engine.SetFocused(false);
        _engine.Step(60);
        Assert.True(wait.MoveNext());

        _engine.SetFocused(true);
        _engine.Step(5);
        Assert.True(wait.MoveNext());

        _engine.Step(1);
        Assert.False(wait.MoveNext());
        Assert.True(wait.timeout);
        Assert.Equal(60, _timer.sessionPauseDuration.TotalSeconds);
    }

    [Fact]
    public void ASubscribersExceptionReachesTheLog()
    {
        var lines = new List<LogLine>();
        _engine.log.onLine += lines.Add;
        _application.onPaused.Subscribe(() => throw new InvalidOperationException());

        // The exception does not come out of this call; it arrives as one log line.
        _engine.SetFocused(false);

        Assert.Equal(LogKind.Exception, Assert.Single(lines).kind);
    }

    /// <summary>
    /// The assignment is the event's argument, so a handler that reads isCovering already sees the
    /// new value. Without a subscriber, ?. skips the assignment too.
    /// </summary>
    private void SetCovered(bool isCovered) => onChanged?.Invoke(isCovering = isCovered);
}
