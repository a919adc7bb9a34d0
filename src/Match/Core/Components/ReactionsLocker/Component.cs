/*
 * Stores the reactions lock and reports it on each set, even when the value hasn't changed.
 */
namespace Common.Core.Components.ReactionsLocker;

public sealed class Component : IModel, IController, IEvents
{
    public event Action<bool>? onReactionsLockedChanged;

    public bool reactionsLocked { get; private set; }

    public void SetReactionsLocked(bool locked)
    {
        reactionsLocked = locked;
        onReactionsLockedChanged?.Invoke(locked);
    }
}
