/*
 * Holds the condition that decides whether a bind's action runs.
 */
namespace Common.Scenarios.SingleActionExecutor;

public abstract class BaseActionBind
{
    public IResettableCondition resettableCondition = null!;
}
