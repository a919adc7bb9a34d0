/*
 * Joins several conditions into one that fires when any member does. Reset goes to every member,
 * but Tick reaches only those that implement ITicking.
 */
namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>Met whenever one of its conditions is.</summary>
public sealed class ConditionsAggregator : ICondition, ITicking
{
    private readonly ICondition[] _conditions;

    public event Action? onConditionMet;

    public ConditionsAggregator(IReadOnlyCollection<ICondition> conditions)
    {
        // Copied, so later changes to the caller's collection don't affect Reset or Tick.
        _conditions = [.. conditions];
        foreach (var condition in conditions)
            condition.onConditionMet += () => onConditionMet?.Invoke();
    }

    public void Reset()
    {
        foreach (var condition in _conditions)
            condition.Reset();
    }

    public void Tick()
    {
        foreach (var condition in _conditions)
            (condition as ITicking)?.Tick();
    }
}
