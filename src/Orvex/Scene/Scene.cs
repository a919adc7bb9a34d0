namespace Orvex;

public sealed class Scene
{
    private readonly List<SceneObject> _roots = [];

    internal Scene(string name) => this.name = name;

    public string name { get; }
    public IReadOnlyList<SceneObject> roots => _roots;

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
