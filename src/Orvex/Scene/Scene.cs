namespace Orvex;

public sealed class Scene
{
    private readonly List<SceneObject> _roots = [];

    internal Scene(string name) => this.name = name;

    public string name { get; }
    public IReadOnlyList<SceneObject> roots => _roots;
    public bool isLoaded { get; internal set; } = true;

    /// <summary>The first component of this type on any of the scene's objects.</summary>
    public T? Find<T>(bool includeInactive = true) where T : class
    {
        foreach (var root in _roots)
            if (root.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    internal void Add(SceneObject root)
    {
        root.scene = this;
        _roots.Add(root);
    }

    internal void Remove(SceneObject root)
    {
        root.scene = null;
        _roots.Remove(root);
    }
}
