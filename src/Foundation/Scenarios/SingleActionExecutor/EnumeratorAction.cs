using System.Collections;

namespace Common.Scenarios.SingleActionExecutor;

public class EnumeratorAction(Func<IEnumerator> action) : IAction
{
    private readonly Func<IEnumerator> _action = action;

    public Func<IEnumerator> action => _action;
}
