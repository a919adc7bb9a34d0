/*
 * Asks the delegate on every read, so Reset has nothing to clear.
 */
namespace Common.Scenarios.SingleActionExecutor.Conditions;

public class PredicateCondition(Func<bool> predicate) : IResettableCondition
{
    public bool isMatched => predicate();

    public void Reset()
    {
    }
}
