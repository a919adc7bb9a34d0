/*
 * Checks the order in which a frame calls its behaviors, and what happens on destroying, failing,
 * closing and quitting. Probe, the behavior at the end, writes its object's name and each step
 * into a list, and the helper of the same name makes an object that carries one. Creating and
 * enabling are reported at once, while starting, updating and late updating wait for Step. Expect
 * compares the whole list and empties it, so the next check sees what came since. Procedures are
 * followed through the same list.
 */
using System.Collections;

namespace Orvex;

public class FrameOrderTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void StepsRunInOrderAndStartedOnlyOnce()
    {
        var parent = Probe("a", null);
        var child = Probe("b", parent);
        _engine.Step();
        Expect("a created", "a enabled", "b created", "b enabled", "a started", "b started",
            "a update", "b update", "a late", "b late");

        parent.SetActive(false);
        parent.SetActive(true);
        // Switching takes effect at once, parent before child, and does not bring a second start.
        Expect("a disabled", "b disabled", "a enabled", "b enabled");

        parent.Destroy();
        // Destroy waits for the next step. There the child goes before its parent.
        Assert.Empty(_calls);
        _engine.Step();
        Assert.Equal(["b disabled", "b destroyed", "a disabled", "a destroyed"], _calls[^4..]);
        Assert.True(child.isDestroyed);
        _calls.Clear();
        _engine.Step();
        Assert.Empty(_calls);
    }

    [Fact]
    public void AnObjectMadeInAFrameIsStartedBeforeItIsDrawnButUpdatedInTheNext()
    {
        Probe("a", null).GetComponent<Probe>()!.updated = () => Probe("b", null);
        _engine.Step();
        // The first three entries are a's creation, enabling and start. After them b is started
        // and gets its late update in the same frame, but no update.
        Assert.Equal(["a update", "b created", "b enabled", "b started", "a late", "b late"], _calls[3..]);
    }

    [Fact]
    public void AnExceptionIsLoggedAndTheFrameGoesOn()
    {
        var lines = new List<LogLine>();
        _engine.log.onLine += lines.Add;
        Probe("a", null).GetComponent<Probe>()!.updated = () => throw new InvalidOperationException("broken");
        Probe("b", null);
        _engine.Step();
        // b was made after a, so its update shows that the loop went on past the exception.
        Assert.Contains("b update", _calls);
        Assert.Equal(LogKind.Exception, Assert.Single(lines).kind);
    }

    [Fact]
    public void WhatWouldAskBeforeTheWindowClosesAndFailsIsLoggedAndKeepsNobodyIn()
    {
        var lines = new List<LogLine>();
        _engine.log.onLine += lines.Add;
        var guard = new SceneObject("guard").AddComponent<CloseGuard>();
        // True means that the guard wants to ask first, so Close does not quit. A guard that
        // throws has no say.
        guard.ask = () => true;
        _engine.Close();
        Assert.False(_engine.isQuitting);

        guard.ask = () => throw new InvalidOperationException("broken");
        _engine.Close();
        Assert.True(_engine.isQuitting);
        Assert.Equal(LogKind.Exception, Assert.Single(lines).kind);
    }

    [Fact]
    public void QuittingTellsEveryoneOnceAtTheEndOfTheFrame()
    {
        Probe("a", null).GetComponent<Probe>()!.updated = () => _engine.Quit(3);
        _engine.Step();
        Assert.Equal(["a late", "a quit"], _calls[^2..]);
        // The second call comes after quitting has been announced, so neither the exit code nor
        // the list changes.
        _engine.Quit(5);
        _engine.Step();
        Assert.Equal(3, _engine.exitCode);
        Assert.Single(_calls, "a quit");
    }

    [Fact]
    public void AProcedureWaitsAndStopsWithItsObject()
    {
        var owner = Probe("a", null);
        _calls.Clear();
        var procedure = owner.GetComponent<Probe>()!.StartProcedure(Routine());
        // A procedure runs up to its first wait inside StartProcedure, here through into the
        // nested routine.
        Expect("begin", "nested");
        _engine.Step(.1f);
        // Drops the probe's own frame calls; "after a frame" stays because of the space in the
        // prefix.
        _calls.RemoveAll(call => call.StartsWith("a "));
        Expect("after a frame");
        // The wait for .5 seconds begins in the step before, so .3 is too short and .3 + .3 is
        // enough.
        _engine.Step(.3f);
        Assert.DoesNotContain("after seconds", _calls);
        _engine.Step(.3f);
        Assert.Contains("after seconds", _calls);
        owner.SetActive(false);
        // The routine is waiting for something that will not come, so stopping it is the one way
        // to its finally block.
        Assert.False(procedure.isRunning);
        Assert.Contains("released", _calls);
    }

    [Fact]
    public void AFailingCleanUpIsLoggedAndTheTeardownGoesOn()
    {
        var lines = new List<LogLine>();
        _engine.log.onLine += lines.Add;
        var owner = Probe("a", null);
        owner.GetComponent<Probe>()!.StartProcedure(FailingToCleanUp());
        owner.GetComponent<Probe>()!.StartProcedure(Routine());

        owner.Destroy();
        _engine.Step();
        Assert.Contains("clean-up", Assert.Single(lines).text);
        Assert.Contains("released", _calls);

        static IEnumerator FailingToCleanUp()
        {
            try
            {
                // Has no end of its own, so the finally block runs when the procedure is disposed
                // of.
                while (true)
                    yield return null;
            }
            finally
            {
                Assert.Fail("clean-up");
            }
        }
    }

    private IEnumerator Routine()
    {
        try
        {
            _calls.Add("begin");
            yield return Nested();
            _calls.Add("after a frame");
            yield return new WaitSeconds(.5f);
            _calls.Add("after seconds");
            yield return new WaitUntil(() => false);
        }
        finally
        {
            _calls.Add("released");
        }
    }

    private IEnumerator Nested()
    {
        _calls.Add("nested");
        yield return null;
    }

    private SceneObject Probe(string name, SceneObject? parent)
    {
        var made = new SceneObject(name, parent);
        // Set before the component is added, because a Probe takes the list over while it is
        // constructed. The full name is needed since this method hides the type's.
        Orvex.Probe.calls = _calls;
        made.AddComponent<Probe>();
        return made;
    }

    private void Expect(params string[] calls)
    {
        Assert.Equal(calls, _calls);
        _calls.Clear();
    }
}

internal sealed class Probe : KelvoBehavior
{
    /// <summary>
    /// One value per thread, so tests that run side by side on other threads do not write into each
    /// other's lists.
    /// </summary>
    [ThreadStatic]
    public static List<string>? calls;

    private readonly List<string> _calls = calls!;

    public Action? updated { get; set; }

    protected override void OnCreated() => _calls.Add(name + " created");
    protected override void OnEnabled() => _calls.Add(name + " enabled");
    protected override void OnStarted() => _calls.Add(name + " started");
    protected override void OnLateUpdate() => _calls.Add(name + " late");
    protected override void OnDisabled() => _calls.Add(name + " disabled");
    protected override void OnDestroyed() => _calls.Add(name + " destroyed");

    protected override void OnApplicationQuit() => _calls.Add(name + " quit");

    protected override void OnUpdate()
    {
        _calls.Add(name + " update");
        // Runs after the update is recorded, so an action that throws still leaves its entry.
        updated?.Invoke();
    }
}
