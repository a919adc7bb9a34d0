using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions;

/// <summary>For an observer that has at most one action waiting. The slot is empty again once the lobby has consumed it.</summary>
public sealed class ActionSlot
{
    private readonly IInternalController _queue;
    private IAction? _addedAction;

    public ActionSlot(IInternalController queue)
    {
        _queue = queue;
        queue.onActionConsumed += action =>
        {
            if (ReferenceEquals(action, _addedAction))
                _addedAction = null;
        };
    }

    /// <summary>An action waits for as long as its cause lasts, and keeps its place in the queue.</summary>
    public void Follow(bool isDue, IAction action)
    {
        if (isDue)
            Add(action);
        else
            TakeBack();
    }

    /// <summary>Unless one is waiting.</summary>
    public void Add(IAction action)
    {
        if (_addedAction == null)
            Replace(action);
    }

    /// <summary>The new one goes to the end of the queue.</summary>
    public void Replace(IAction action)
    {
        TakeBack();
        _queue.AddAction(_addedAction = action);
    }

    public void TakeBack()
    {
        if (_addedAction != null)
            _queue.RemoveAction(_addedAction);
        _addedAction = null;
    }
}

/// <summary>For an observer with an action for each offer or club.</summary>
public sealed class KeyedActions<TKey>
{
    private readonly IInternalController _queue;
    private readonly Func<TKey, IAction?> _create;
    private readonly List<(TKey key, IAction action)> _addedActions = [];

    /// <param name="initialKeys">What is due at login.</param>
    /// <param name="create">Gives none for a key that needs no action.</param>
    public KeyedActions(IInternalController queue, IEnumerable<TKey> initialKeys, Func<TKey, IAction?> create)
    {
        (_queue, _create) = (queue, create);
        queue.onActionConsumed += action => _addedActions.RemoveAll(added => ReferenceEquals(added.action, action));
        foreach (var key in initialKeys)
            Add(key);
    }

    public void Add(TKey key)
    {
        if (_create(key) is not { } action)
            return;
        _addedActions.Add((key, action));
        _queue.AddAction(action);
    }

    /// <summary>The oldest with this key, if there is one.</summary>
    public void TakeBack(TKey key)
    {
        var index = _addedActions.FindIndex(added => EqualityComparer<TKey>.Default.Equals(added.key, key));
        if (index < 0)
            return;
        _queue.RemoveAction(_addedActions[index].action);
        _addedActions.RemoveAt(index);
    }
}
