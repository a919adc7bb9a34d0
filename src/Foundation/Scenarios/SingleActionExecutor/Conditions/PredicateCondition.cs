namespace Common.Scenarios.SingleActionExecutor.Conditions;

public class PredicateCondition(Func<bool> predicate) : IResettableCondition
{
    private readonly Func<bool> _predicate = predicate;

    public bool isMatched => _predicate();

    public void Reset()
    {
    }
}
