namespace Orvex;

/// <summary>
/// Behaviours that take part in one step of the frame. Those switched off drop out on the next run;
/// those added during a run wait for the next one.
/// </summary>
internal sealed class BehaviorList
{
    private readonly List<KelvoBehavior> _items = [];
    private readonly HashSet<KelvoBehavior> _listed = [];
    private bool _isRunning;

    public void Add(KelvoBehavior behavior)
    {
        if (_listed.Add(behavior))
            _items.Add(behavior);
    }

    /// <summary>Only needed for lists that run so seldom that they would keep dead objects in memory.</summary>
    public void Remove(KelvoBehavior behavior)
    {
        if (!_isRunning && _listed.Remove(behavior))
            _items.Remove(behavior);
    }

    public void Run<T>(Engine engine, Action<KelvoBehavior, T> step, T argument)
    {
        _isRunning = true;
        var count = _items.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var behavior = _items[i];
            if (!behavior.isActiveAndEnabled)
            {
                _listed.Remove(behavior);
                continue;
            }
            _items[kept++] = behavior;
            engine.Guard(static call => call.step(call.behavior, call.argument), (step, behavior, argument));
        }
        _items.RemoveRange(kept, count - kept);
        _isRunning = false;
    }
}
