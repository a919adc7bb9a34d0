using Orvex;

namespace Common.Core.Visualizers.Predict;

/// <summary>
/// Draws shapes of one kind anew every frame, with objects that it keeps: between the start and the end of a drawing it
/// takes one after another, and those left over go back into the pool.
/// </summary>
internal abstract class PredictDrawer<T>(Transform root, int layer) : IPredictDrawer where T : AimShape, new()
{
    private readonly List<T> _active = [];
    private Pool<T> _pool = null!;
    private int _count;

    public void Prepare(int expectedCount)
    {
        Nodes.Original(() => new Node(typeof(T).Name).With<T>(shape => shape.sortOrder = layer), out T template);
        _pool = new Pool<T>(template, root, expectedCount);
    }

    public void StartDrawing() => _count = 0;

    public void FinishDrawing()
    {
        for (var i = _active.Count - 1; i >= _count; i--)
        {
            _pool.ReturnObject(_active[i]);
            _active.RemoveAt(i);
        }
    }

    public void Fade(float share)
    {
        foreach (var shape in _active)
            shape.fade = share;
    }

    protected T Next()
    {
        if (_count == _active.Count)
        {
            var added = _pool.GetObject();
            added.sceneObject.SetActive(true);
            _active.Add(added);
        }
        var next = _active[_count++];
        next.fade = 1;
        return next;
    }
}
