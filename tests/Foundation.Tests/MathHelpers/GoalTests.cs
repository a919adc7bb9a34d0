/*
 * Tests goals that move between a start and a target value, and the typed deltas that move them.
 * AddProgress clamps and reports what was really applied, whereas ApplyDelta and RevertDelta
 * demand an exact fit. Raw goals and deltas are turned into typed ones by the retrievers, and
 * operations return a new goal instead of changing the old one.
 */
using QuarnMobile.MathHelpers;

namespace Foundation.Tests.MathHelpers;

public class GoalTests
{
    /// <summary>
    /// The target is 10 in each row. In the third, 2 + 1 is still below the start of 5, so the
    /// value is lifted to 5 and the applied delta is 3, more than was asked.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 15, 10, 10)]
    [InlineData(0, 0, -3, 0, 0)]
    [InlineData(2, 5, 1, 5, 3)]
    [InlineData(4, 0, 3, 7, 3)]
    public void ProgressStopsAtBothEnds(int current, int start, int progress, int expected, int applied)
    {
        var goal = new IntGoal(current, 10, start).AddProgress(progress, out var delta);
        Assert.Equal((expected, applied), (goal.currentValue, delta.value));
    }

    [Fact]
    public void ADeltaIsAppliedWholeOrNotAtAll()
    {
        var goal = new IntGoal(8, 10);
        Assert.True(goal.ApplyDelta(new Delta<int>(2)).achieved);
        Assert.Equal(0, goal.RevertDelta(new Delta<int>(8)).currentValue);
        // From 8, taking back 9 would pass the start of 0, just as adding 3 would pass the target
        // of 10.
        Assert.Throws<InvalidDeltaAppliedException<int>>(() => goal.RevertDelta(new Delta<int>(9)));
        var error = Assert.Throws<InvalidDeltaAppliedException<int>>(() => goal.ApplyDelta(new Delta<int>(3)));
        Assert.Equal([8, 10, 0], new[] { "Current", "Target", "Default" }.Select(key => (int)error.Data[key]!));
        // Through the untyped interface a delta's number type must equal the goal's; long is not
        // converted to int.
        Assert.Throws<InvalidCastException>(() => ((IGoal)goal).ApplyDelta(new Delta<long>(1)));
    }

    [Fact]
    public void ReceivedProgressReachesTheStoredGoal()
    {
        IRawGoal stored = new RawRawGoal<long> { currentValue = 4, targetValue = 10, defaultValue = 4 };
        var goal = GoalsRetriever.Retrieve(stored);
        // A goal counts as started once it leaves its default value, but normalized progress is
        // measured from zero: 4 of 10 gives 0.4 before any progress.
        Assert.Equal((false, 0.4f), (goal.started, goal.normalizedProgress));
        goal = goal.ApplyDelta(DeltasRetriever.Retrieve(new RawDelta<long> { value = 1 }));
        Assert.Equal((true, 0.5f, "10"), (goal.started, goal.normalizedProgress, goal.TargetValueToString()));
        Assert.Equal(5, GoalsRetriever.Retrieve<long>(goal.GetRaw()).currentValue);
        Assert.Throws<InvalidCastException>(() => GoalsRetriever.Retrieve<int>(stored));
        Assert.Throws<ArgumentOutOfRangeException>(() => GoalsRetriever.Retrieve(new RawRawGoal<float>()));
    }

    [Fact]
    public void OnlyDeltasOfOneKindMerge()
    {
        Assert.False(DeltasMerger.Merge(new Delta<int>(3), new Delta<int>(-3)).isSignificant);
        Assert.Throws<Exception>(() => DeltasMerger.Merge(new Delta<int>(3), new Delta<long>(3)));
        // Matching types are not enough: float deltas can be created but not merged.
        Assert.Throws<ArgumentOutOfRangeException>(() => DeltasMerger.Merge(new Delta<float>(3), new Delta<float>(3)));
    }
}
