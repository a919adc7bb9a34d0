/*
 * Gathers conditions with their actions and turns them into an Executor. Every overload ends in
 * Add, which wraps nothing itself but keeps the order of the calls, and that order is the
 * priority.
 */
using System.Collections;

namespace Common.Scenarios.SingleActionExecutor;

/// <summary>Collects pairs of condition and action; the first pair whose condition holds wins.</summary>
public class Builder
{
    /// <summary>
    /// Keeps insertion order, which the first-match rule needs.
    /// </summary>
    private readonly OrderedDictionary<IResettableCondition, IAction> _actions = [];

    public Builder AddAction(IResettableCondition condition, Action action) => Add(condition, new VoidAction(action));

    public Builder AddAction(IResettableCondition condition, Func<IEnumerator> action) => Add(condition, new EnumeratorAction(action));

    /// <summary>
    /// The concrete bind type selects the overload; null or another subclass throws.
    /// </summary>
    public Builder AddAction(BaseActionBind actionBind) => actionBind switch
    {
        SyncActionBind bind => AddAction(bind.resettableCondition, bind.action),
        AsyncActionBind bind => AddAction(bind.resettableCondition, bind.action),
        _ => throw new ArgumentOutOfRangeException(nameof(actionBind)),
    };

    public Builder AddActions(params BaseActionBind[] actionBinds)
    {
        foreach (var actionBind in actionBinds)
            AddAction(actionBind);
        return this;
    }

    /// <summary>
    /// Priority follows the enumeration order of the dictionary passed in.
    /// </summary>
    public Builder AddActions(IReadOnlyDictionary<IResettableCondition, Func<IEnumerator>> actions)
    {
        foreach (var (condition, action) in actions)
            AddAction(condition, action);
        return this;
    }

    public Builder AddActions(IReadOnlyDictionary<IResettableCondition, Action> actions)
    {
        foreach (var (condition, action) in actions)
            AddAction(condition, action);
        return this;
    }

    /// <summary>
    /// Copies the pairs, so later additions don't reach this Executor, whose constructor resets the
    /// conditions.
    /// </summary>
    public Executor Build() => new([.. _actions]);

    private Builder Add(IResettableCondition condition, IAction action)
    {
        // Throws if the same condition was added before.
        _actions.Add(condition, action);
        return this;
    }
}
