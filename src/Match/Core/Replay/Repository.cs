namespace Common.Core.Replay.HistoryActions.Repository;

public interface IModel
{
    bool hasAction { get; }
}

public interface IConsumeActionController
{
    /// <summary>Hands over all actions since the last call, in their order.</summary>
    IHistoryAction[] ConsumeActions();
}

public interface IHolderController
{
    void AddAction(IHistoryAction historyAction);
}

/// <summary>Where recorded inputs wait to be taken away.</summary>
public sealed class Component : IModel, IHolderController, IConsumeActionController
{
    private readonly List<IHistoryAction> _historyActions = [];

    public IModel model => this;
    public IHolderController historyActionsHolderController => this;
    public IConsumeActionController consumeActionController => this;

    public bool hasAction => _historyActions.Count > 0;

    public void AddAction(IHistoryAction historyAction) => _historyActions.Add(historyAction);

    public IHistoryAction[] ConsumeActions()
    {
        var actions = _historyActions.ToArray();
        _historyActions.Clear();
        return actions;
    }
}
