namespace Client.Misc.Locks;

public interface ILock;

/// <summary>Locked for as long as anybody holds a handle.</summary>
public sealed class Locker
{
    private readonly List<ILock> _locks = [];

    public bool isLocked => _locks.Count > 0;

    public ILock Lock()
    {
        var handle = new InternalLock();
        _locks.Add(handle);
        return handle;
    }

    public void Unlock(ILock handle) => _locks.Remove(handle);

    private sealed class InternalLock : ILock;
}
