/*
 * Pairs a condition with an action that finishes within its call.
 */
namespace Common.Scenarios.SingleActionExecutor;

public class SyncActionBind : BaseActionBind
{
    public Action action = null!;
}
