namespace Orvex;

/// <summary>Lends objects and keeps those given back for the next time.</summary>
public sealed class ObjectPool<T>(
    Func<T> create,
    Action<T>? onGet = null,
    Action<T>? onRelease = null,
    Action<T>? onDestroy = null,
    int maxFree = int.MaxValue) where T : class
{
    private readonly Stack<T> _free = new();
    private readonly HashSet<T> _freeSet = new(ReferenceEqualityComparer.Instance);

    public T Get()
    {
        if (_free.TryPop(out var item))
            _freeSet.Remove(item);
        else
            item = create();
        onGet?.Invoke(item);
        return item;
    }

    public void Release(T item)
    {
        if (_freeSet.Contains(item))
            throw new InvalidOperationException("The object has already been given back to its pool");
        onRelease?.Invoke(item);
        if (_free.Count >= maxFree)
        {
            onDestroy?.Invoke(item);
            return;
        }
        _free.Push(item);
        _freeSet.Add(item);
    }

    /// <summary>Destroys what is free; what is lent out may still come back.</summary>
    public void Clear()
    {
        foreach (var item in _free)
            onDestroy?.Invoke(item);
        _free.Clear();
        _freeSet.Clear();
    }
}
