/*
 * Combines the match's own switch with an optional outside lock into one answer, enableHandlers.
 * Either source can turn the handlers off, but both must agree to turn them on. Changes to either
 * are passed on through onHandlersEnableStateChanged, which carries no value, so listeners read
 * the model again.
 */
namespace Common.Core.Components.InputLocker;

public interface IModel
{
    bool enableHandlers { get; }
    bool inputLocked { get; }
}

public interface IController
{
    void EnableHandlers(bool newEnableHandlers);
}

public interface IEvents
{
    event Action? onHandlersEnableStateChanged;
}

/// <summary>Switches the local player's gestures on and off, for the match and for whoever holds a lock.</summary>
public sealed class Component : IModel, IController, IEvents
{
    private readonly LocksContainer? _localPlayerInputLock;
    private bool _enableHandlers;

    public event Action? onHandlersEnableStateChanged;

    public Component(bool enableHandlers, LocksContainer? localPlayerInputLock)
    {
        _enableHandlers = enableHandlers;
        _localPlayerInputLock = localPlayerInputLock;
        if (localPlayerInputLock != null)
            localPlayerInputLock.OnLockedChanged += OnLockedChanged;
    }

    public bool enableHandlers => _enableHandlers && !inputLocked;
    /// <summary>
    /// Without a lock container, input counts as unlocked.
    /// </summary>
    public bool inputLocked => _localPlayerInputLock?.locked ?? false;

    public void EnableHandlers(bool newEnableHandlers)
    {
        if (_enableHandlers == newEnableHandlers)
            return;
        _enableHandlers = newEnableHandlers;
        // Raised even under a lock, when enableHandlers stays false before and after.
        onHandlersEnableStateChanged?.Invoke();
    }

    private void OnLockedChanged(bool locked)
    {
        // With the switch off, a lock can't alter enableHandlers, so there is nothing to report.
        if (_enableHandlers)
            onHandlersEnableStateChanged?.Invoke();
    }
}
