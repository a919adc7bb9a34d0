/*
 * Stores whether reactions are locked, false at first, and passes each value set to the listeners.
 */
namespace Common.Core.Components.ReactionsLocker;

public interface IModel
{
    /// <summary>The local player doesn't want to see the opponent's reactions.</summary>
    bool reactionsLocked { get; }
}

public interface IController
{
    void SetReactionsLocked(bool locked);
}

public interface IEvents
{
    event Action<bool>? onReactionsLockedChanged;
}

public sealed class Component : IModel, IController, IEvents
{
    public event Action<bool>? onReactionsLockedChanged;

    public bool reactionsLocked { get; private set; }

    public void SetReactionsLocked(bool locked)
    {
        // Stored before the event, so a handler that reads the property sees the new value. An
        // unchanged value raises the event too.
        reactionsLocked = locked;
        onReactionsLockedChanged?.Invoke(locked);
    }
}
