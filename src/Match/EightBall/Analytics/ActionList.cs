namespace Client.Core.Analytics;

public sealed class ActionList : IActionList
{
    private readonly List<BaseMatchAction> _actions = [];

    public void Add(BaseMatchAction action) => _actions.Add(action);

    public BaseMatchAction[] Consume()
    {
        var actions = _actions.ToArray();
        _actions.Clear();
        return actions;
    }
}
