/*
 * Checks what Simulate reports after a shot: counters in stats, and events and paths if
 * SetResultsMask asked for them beforehand. Shoot sends ball 0 along the row into the others, and
 * each test then reads the result. xUnit creates the class anew for each test, so neither masks
 * nor event ids carry over.
 */
using Quelnum;

namespace Billiard.Physics.Results;

public sealed class SimulationResultTests
{
    private readonly BilliardPhysics _physics = TestTable.Create((0, 0), (0.2f, 0), (0.4f, 0.01f));

    [Fact]
    public void RecordsOnlyWhatTheMaskAsksFor()
    {
        Shoot();
        var result = _physics.Simulate(100);
        Assert.Equal(100, result.stats.steps);
        Assert.True(result.stats.collisions > 0 && result.stats.activeBalls > 0);
        // Without the mask these lists are null rather than empty, so readers must check before
        // they loop.
        Assert.Null(result.ballCollisionEvents);
        Assert.Null(result.ballPaths);
    }

    [Fact]
    public void EventIdsGoOnAndTimesStartAnew()
    {
        _physics.SetResultsMask(ResultsMask.Events);
        Shoot();
        var first = GetTimes(_physics.Simulate(int.MaxValue));
        Shoot();
        var second = GetTimes(_physics.Simulate(int.MaxValue));

        Assert.NotEmpty(first);
        Assert.NotEmpty(second);
        // One counter numbers ball, cushion and pocket events alike and runs on across Simulate
        // calls, so both shots together give 0, 1, 2 and so on without gaps.
        Assert.Equal(Enumerable.Range(0, first.Length + second.Length).Select(id => (long)id), first.Concat(second).Select(e => e.id).Order());
        Assert.True(second.Min(e => e.time) < first.Max(e => e.time));

        static (long id, float time)[] GetTimes(SimulationResult result) =>
        [
            .. result.ballCollisionEvents!.Select(e => (e.globalId, (float)e.time)),
            .. result.wallCollisionEvents!.Select(e => (e.globalId, (float)e.time)),
            .. result.pocketEvents!.Select(e => (e.globalId, (float)e.time)),
        ];
    }

    [Fact]
    public void PathsHoldAKnotASubStep()
    {
        _physics.SetResultsMask(ResultsMask.BallPath);
        // With all balls at rest a path holds its starting knot alone.
        Assert.All(_physics.Simulate(10).ballPaths!, path => Assert.Single(path.knots));

        Shoot();
        var result = _physics.Simulate(20);
        Assert.Equal([0, 1, 2], result.ballPaths!.Select(path => path.ballId));
        // The extra knot is the state before the first sub-step, which is why knot 0 still shows
        // ball 0 at the origin.
        Assert.All(result.ballPaths!, path => Assert.Equal(result.stats.subSteps + 1, path.knots.Count));
        Assert.Equal(default, result.ballPaths![0].knots[0].ballInfo.position);
        Assert.True(result.ballPaths[0].knots[^1].ballInfo.position.x > quelnum.Zero);
    }

    private void Shoot() => _physics.Hit(0, (quelnum)3f, TestTable.Vector(1, 0), default);
}
