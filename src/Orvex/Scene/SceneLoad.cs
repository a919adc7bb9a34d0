namespace Orvex;

/// <summary>A load or unload on its way; it never ends within the call that started it.</summary>
public sealed class SceneLoad
{
    public bool isDone { get; internal set; }

    /// <summary>The loaded scene, once done.</summary>
    public Scene? scene { get; internal set; }
}
