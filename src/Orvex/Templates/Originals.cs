namespace Orvex;

/// <summary>An original is a dormant tree: it can be read, but no callback ever runs on it. A copy is built anew from its template.</summary>
public static class Originals
{
    /// <summary>The copy's *created* and *enabled* steps run within this call when the new parent is active.</summary>
    public static T Instantiate<T>(this T original, Transform? parent = null) where T : Component
    {
        var copy = original.sceneObject.Instantiate(parent);
        var index = original.sceneObject.components.IndexOf(original);
        return (T)copy.components[index];
    }

    public static SceneObject Instantiate(this SceneObject original, Transform? parent = null)
    {
        var build = original.template
            ?? throw new InvalidOperationException($"{original.name} has no template to build a copy from");
        var copy = build();
        if (parent != null)
            copy.transform.SetParent(parent, false);
        copy.Wake();
        return copy;
    }

    internal static T Build<T>(Func<T> make) where T : KelvoBehavior
    {
        var component = make();
        var root = component.BuildTemplate()?.sceneObject ?? SceneObject.Dormant("");
        root.name = component.GetType().Name;
        root.Add(component);
        root.template = () => Build(make).sceneObject;
        return component;
    }

    internal static T Build<T>(Func<Node> build) where T : Component, new()
    {
        var root = build().sceneObject;
        root.template = () => Build<T>(build).sceneObject;
        return root.GetOrAdd<T>();
    }
}
