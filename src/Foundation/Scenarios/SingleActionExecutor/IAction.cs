/*
 * Executor casts whatever isn't an EnumeratorAction to VoidAction.
 */
namespace Common.Scenarios.SingleActionExecutor;

public interface IAction;
