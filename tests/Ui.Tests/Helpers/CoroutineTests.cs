/*
 * Checks that waiting for several coroutines lasts as long as the slowest, and that timed waits
 * use real time and can be cancelled. A bare behaviour hosts the coroutines, which move on as the
 * engine is stepped.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Helpers;
using Orvex;

namespace Ui.Tests.Helpers;

public class CoroutineTests
{
    private readonly Engine _engine = new();
    private readonly Runner _runner = new SceneObject("runner").AddComponent<Runner>();

    [Fact]
    public void WaitsForTheSlowestOfSeveral()
    {
        var ended = new List<int>();
        var all = _runner.StartProcedure(_runner.StartCoroutinesAndWaitForAll(Frames(1), Frames(5)));
        // Four steps are enough for the coroutine of one frame but not for that of five, so the
        // joint wait must still be running.
        Step(4);
        Assert.Equal([1], ended);
        Assert.True(all.isRunning);
        Step(2);
        Assert.Equal([1, 5], ended);
        Assert.False(all.isRunning);

        IEnumerator Frames(int count)
        {
            for (var i = 0; i < count; i++)
                yield return null;
            ended.Add(count);
        }
    }

    [Fact]
    public void WaitsByTheWallClockUnlessCancelled()
    {
        // Game time stands still, so the one-second wait can only end after .9 + .2 seconds if it
        // ignores the time scale.
        _engine.frame.timeScale = 0;
        var token = new CancellationToken();
        var one = _runner.StartProcedure(CoroutineHelper.WaitForSeconds(1, token));
        var ten = _runner.StartProcedure(CoroutineHelper.WaitForSeconds(10, token));
        _engine.Step(0.9f);
        Assert.True(one.isRunning);
        _engine.Step(0.2f);
        Assert.Equal((false, true), (one.isRunning, ten.isRunning));
        token.CancelRequest();
        _engine.Step();
        Assert.False(ten.isRunning);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            _engine.Step();
    }

    private sealed class Runner : KelvoBehavior;
}
