/*
 * Wraps a delegate so that it can be passed as an IAction.
 */
namespace Common.Scenarios.SingleActionExecutor;

public class VoidAction(Action action) : IAction
{
    public Action action { get; } = action;
}
