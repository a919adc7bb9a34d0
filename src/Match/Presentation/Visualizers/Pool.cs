using Orvex;

namespace Common.Core.Visualizers;

/// <summary>Copies of a template that are used again and again. The one given back last is lent out first.</summary>
public sealed class Pool<T> where T : Component
{
    private readonly T _template;
    private readonly Transform _root;
    private readonly List<T> _idle = [];

    public Pool(T template, Transform root, int prewarmObjectsCount)
    {
        _template = template;
        _root = root;
        for (var i = 0; i < prewarmObjectsCount; i++)
            _idle.Add(Create());
    }

    /// <summary>It comes switched off.</summary>
    public T GetObject()
    {
        if (_idle.Count == 0)
            return Create();
        var found = _idle[^1];
        _idle.RemoveAt(_idle.Count - 1);
        return found;
    }

    public void ReturnObject(T returned)
    {
        returned.sceneObject.SetActive(false);
        returned.transform.SetParent(_root);
        _idle.Add(returned);
    }

    private T Create()
    {
        var created = _template.Instantiate(_root);
        created.sceneObject.SetActive(false);
        return created;
    }
}
