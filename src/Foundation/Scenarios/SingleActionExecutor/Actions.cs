/*
 * Wraps plain delegates and coroutine factories as actions, and pairs them with conditions in bind
 * objects. Builder unpacks a bind when it is added, so its fields must be filled before.
 */
using System.Collections;

namespace Common.Scenarios.SingleActionExecutor;

public interface IAction;

public class VoidAction(Action action) : IAction
{
    public Action action { get; } = action;
}

public class EnumeratorAction(Func<IEnumerator> action) : IAction
{
    public Func<IEnumerator> action { get; } = action;
}

public abstract class BaseActionBind
{
    public IResettableCondition resettableCondition = null!;
}

public class SyncActionBind : BaseActionBind
{
    public Action action = null!;
}

public class AsyncActionBind : BaseActionBind
{
    public Func<IEnumerator> action = null!;
}
