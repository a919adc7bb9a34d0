/*
 * Runs BaseLifecycle in a real engine with the test class as its root. Entry hands the test to the
 * lifecycle through CreateRoot and stores the session's context; from then on the root's callbacks
 * are noted in _calls and error lines in _errors. The constructor brings the game to its first
 * tick and clears _calls, so a test sees just what it caused. Setting _failingCall makes the
 * callback of that name throw.
 */
using Orvex;
using QuarnMobile.PlatformOrvex.Lifecycle;

namespace Services.Tests.PlatformOrvex;

public sealed class LifecycleTests : IRoot
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];
    private readonly List<string> _errors = [];
    private readonly List<int> _sessionNumbers = [];
    private BaseLifecycle.Context _context = null!;
    private string? _failingCall;

    public LifecycleTests()
    {
        // Lines of other kinds are dropped, so an exception shows up here only if something also
        // logs it as an error.
        _engine.log.onLine += line => _errors.AddRange(line.kind == LogKind.Error ? [line.text] : []);
        _engine.scenes.Define("First", () =>
        {
            var entry = SceneObject.Dormant("Entry");
            // CreateRoot reads test, so it has to be set before the engine steps and the lifecycle
            // starts.
            entry.AddComponent<Entry>().test = this;
            return [entry];
        });
        _engine.scenes.Load("First");
        _engine.Step();
        _engine.Step();
        Assert.Equal(["Start", "Tick"], _calls);
        _calls.Clear();
    }

    [Fact]
    public void RestartStopsTheRootAtOnceAndBeginsANewSession()
    {
        _engine.Step(10);
        _calls.Clear();
        // A new session overwrites _context, so the first one is kept for the requests.
        var old = _context;

        old.platformRestart.controller.Request();
        // The second restart request and the quit request come after the first request has taken
        // effect: neither adds a callback, and the engine goes on running.
        old.platformRestart.controller.Request();
        old.platformQuit.Request();
        _engine.Step();
        _engine.Step(2);

        Assert.Equal(["BeforeRestart", "Stop", "Start", "Tick"], _calls);
        Assert.False(_engine.isQuitting);
        Assert.Equal(_sessionNumbers[0] + 1, _sessionNumbers[1]);
        // Session time starts again from zero and counts just the 2-second step, while the
        // timestamp runs on across the restart: 10 + 2 seconds plus the plain steps.
        Assert.Equal(2, _context.platformTimer.sessionTime.TotalSeconds);
        Assert.True(_context.platformTimer.timestamp.TotalSeconds > 12);
    }

    [Fact]
    public void ClosingTheWindowStopsTheRoot()
    {
        _engine.Quit();
        _engine.Step();

        // The frame in which the engine quits still ticks the root before telling it to stop.
        Assert.Equal(["Tick", "BeforeQuit", "Stop"], _calls);
        Assert.Equal(0, _engine.exitCode);
    }

    [Fact]
    public void TheFirstQuitRequestCounts()
    {
        _context.platformQuit.Request("No table");
        // This request has no reason and would by itself not be an error, but it changes neither
        // the exit code of -1 nor the single error line, and BeforeQuit is not repeated.
        _context.platformQuit.Request();
        _engine.Step();

        Assert.Equal(["BeforeQuit", "Stop"], _calls);
        Assert.Equal(-1, _engine.exitCode);
        Assert.Contains("No table", Assert.Single(_errors));
    }

    [Theory]
    [InlineData("Tick")]
    [InlineData("BeforeRestart")]
    [InlineData("Stop")]
    public void AnExceptionOutOfTheRootEndsTheGame(string call)
    {
        _failingCall = call;
        _engine.Step();
        // Tick fails in the step above, the other two inside this request, so no further step is
        // needed. After a failed Tick the request must not add a second error.
        _context.platformRestart.controller.Request();

        Assert.Equal((true, -1), (_engine.isQuitting, _engine.exitCode));
        Assert.Contains($"{call} failed", Assert.Single(_errors));
    }

    [Fact]
    public void ALoggedExceptionThatNobodyTakesEndsTheGame()
    {
        _engine.log.Error("Only a line");
        Assert.False(_engine.isQuitting);

        _engine.log.Exception(new InvalidOperationException("Broken cue"));
        Assert.Equal(-1, _engine.exitCode);
        // The plain error line is in the list as well, so the last entry is the one to check.
        Assert.Contains("Broken cue", _errors[^1]);
    }

    void IRoot.Start(ISessionContext sessionContext)
    {
        _sessionNumbers.Add(sessionContext.sessionNumberSinceStartup);
        Note("Start");
    }

    void IRoot.Stop() => Note("Stop");

    void IRoot.Tick() => Note("Tick");

    void IRoot.BeforeRestart() => Note("BeforeRestart");

    void IRoot.BeforeQuit() => Note("BeforeQuit");

    private void Note(string call)
    {
        // The call is noted before it may throw, so a failing callback still leaves its trace.
        _calls.Add(call);
        if (call == _failingCall)
            throw new InvalidOperationException($"{call} failed");
    }

    private sealed class Entry : BaseLifecycle
    {
        public LifecycleTests test { get; set; } = null!;

        protected override IRoot CreateRoot(Context context)
        {
            test._context = context;
            return test;
        }
    }
}
