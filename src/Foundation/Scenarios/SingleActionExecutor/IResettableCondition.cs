/*
 * Executor resets all conditions at construction and after each action.
 */
namespace Common.Scenarios.SingleActionExecutor;

public interface IResettableCondition
{
    bool isMatched { get; }

    void Reset();
}
