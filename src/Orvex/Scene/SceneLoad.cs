namespace Orvex;

/// A load or unload on its way; it never ends within the call that started it.
public sealed class SceneLoad
{
    public bool isDone { get; internal set; }

    /// The loaded scene, once done.
    public Scene? scene { get; internal set; }
}
