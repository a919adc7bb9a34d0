/*
 * Pairs a condition with a coroutine factory, called anew each run.
 */
using System.Collections;

namespace Common.Scenarios.SingleActionExecutor;

public class AsyncActionBind : BaseActionBind
{
    public Func<IEnumerator> action = null!;
}
