using Common.Core.Pve.Api;

namespace Common.Core.Pve.Rules;

/// <param name="ballTargetKey">None where every ball counts.</param>
/// <param name="currentCount">May exceed the target.</param>
public sealed record Goal(string? ballTargetKey, int targetCount, int currentCount = 0)
{
    public int remainCount => Math.Max(0, targetCount - currentCount);

    public bool IsGoalReached() => currentCount >= targetCount;

    public bool Counts(string targetKey) => ballTargetKey == null || ballTargetKey == targetKey;
}

public sealed class MatchGoals(IEnumerable<MatchContext.BaseGoal> goals)
{
    private Goal[] _goals = [.. goals.Select(goal => new Goal((goal as MatchContext.PotXTypedBallsGoal)?.ballTargetKey, goal.targetCount))];

    public event Action? onGoalsForcedSet;

    public IReadOnlyList<Goal> goals => _goals;

    /// <summary>The end of the match isn't announced before the player has seen them.</summary>
    public bool hasUnwatchedGoalChanges { get; private set; }

    public bool IsAllGoalsReached() => Array.TrueForAll(_goals, goal => goal.IsGoalReached());

    public string[] GetReachedPotBallTargetKeys() => GetTargetKeys(isReached: true);

    public string[] GetUnReachedPotBallTargetKeys() => GetTargetKeys(isReached: false);

    /// <summary>A ball of this kind has left the table.</summary>
    public void CountBall(string targetKey) => Change(targetKey, goal => goal with { currentCount = goal.currentCount + 1 });

    /// <summary>A ball of this kind has come onto the table, and has to be potted too.</summary>
    public void AddBallToGoal(string targetKey) => Change(targetKey, goal => goal with { targetCount = goal.targetCount + 1 });

    public void ForcedSetGoals(IEnumerable<Goal> goals)
    {
        _goals = [.. goals];
        hasUnwatchedGoalChanges = true;
        onGoalsForcedSet?.Invoke();
    }

    public void SetGoalsChangesWatched() => hasUnwatchedGoalChanges = false;

    private string[] GetTargetKeys(bool isReached)
        => [.. _goals.Where(goal => goal.IsGoalReached() == isReached).Select(goal => goal.ballTargetKey).OfType<string>()];

    private void Change(string targetKey, Func<Goal, Goal> change)
    {
        _goals = [.. _goals.Select(goal => goal.Counts(targetKey) ? change(goal) : goal)];
        hasUnwatchedGoalChanges = true;
    }
}
