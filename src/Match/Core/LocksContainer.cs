/*
 * Keeps a list of handed-out locks and counts as locked while the list isn't empty. AddLock and
 * Unlock both end in Announce, which raises the event only when the overall state flips.
 */
using System.Diagnostics.CodeAnalysis;

namespace Common.Core;

public interface ILockHandler;

public interface ILockController
{
    ILockHandler AddLock();
    void Unlock(ILockHandler lockHandler);
}

/// <summary>Locked as long as anyone holds a lock.</summary>
public sealed class LocksContainer : ILockController
{
    private readonly List<ILockHandler> _locks = [];
    private bool _lastLocked;

    [SuppressMessage("Style", "IDE1006")]
    public event Action<bool>? OnLockedChanged;

    public bool locked => _locks.Count > 0;

    public ILockHandler AddLock()
    {
        var handler = new LockHandler();
        _locks.Add(handler);
        Announce();
        return handler;
    }

    public void Unlock(ILockHandler lockHandler)
    {
        // A handler that isn't in the list, such as one unlocked twice, changes nothing.
        _locks.Remove(lockHandler);
        Announce();
    }

    private void Announce()
    {
        // Two AddLock calls and one Unlock announce true once; false follows only with the last
        // Unlock.
        if (locked == _lastLocked)
            return;
        OnLockedChanged?.Invoke(locked);
        _lastLocked = locked;
    }

    private sealed class LockHandler : ILockHandler;
}
