namespace Common.Scenarios.SingleActionExecutor;

public class VoidAction(Action action) : IAction
{
    private readonly Action _action = action;

    public Action action => _action;
}
