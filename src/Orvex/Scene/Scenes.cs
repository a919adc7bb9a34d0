namespace Orvex;

public sealed class Scenes
{
    internal Scenes() => active = new Scene("");

    public Scene active { get; private set; }

    internal void Adopt(SceneObject root)
    {
        if (root.scene == null)
            active.Add(root);
    }
}
