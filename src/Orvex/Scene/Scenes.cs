namespace Orvex;

/// <summary>The loaded scenes, and how each scene that can be loaded is built.</summary>
public sealed class Scenes
{
    private readonly Engine _engine;
    private readonly Dictionary<string, Func<IEnumerable<SceneObject>>> _builders = [];
    private readonly List<Scene> _loaded = [];
    private readonly Queue<Action> _requests = new();

    internal Scenes(Engine engine)
    {
        _engine = engine;
        active = persistent;
        _loaded.Add(persistent);
    }

    /// <summary>Objects without a parent go here when they are made.</summary>
    public Scene active { get; private set; }

    /// <summary>Never unloaded; it is also the active scene until another is loaded.</summary>
    public Scene persistent { get; } = new("persistent");

    public IReadOnlyList<Scene> loaded => _loaded;

    public void Define(string name, Func<IEnumerable<SceneObject>> build) => _builders[name] = build;

    public bool IsDefined(string name) => _builders.ContainsKey(name);

    public Scene? Get(string name) => _loaded.Find(scene => scene.name == name);

    /// <summary>Replaces all loaded scenes, unless it is additive. An unknown name throws.</summary>
    public SceneLoad Load(string name, bool additive = false)
    {
        if (!_builders.TryGetValue(name, out var build))
            throw new ArgumentException($"There is no scene \"{name}\"");
        var load = new SceneLoad();
        _requests.Enqueue(() => FinishLoad(load, name, build, additive));
        return load;
    }

    public SceneLoad Unload(Scene scene)
    {
        if (scene == persistent || !scene.isLoaded)
            throw new InvalidOperationException($"The scene \"{scene.name}\" can't be unloaded");
        var load = new SceneLoad { scene = scene };
        _requests.Enqueue(() =>
        {
            Close(scene);
            load.isDone = true;
        });
        return load;
    }

    public void SetActive(Scene scene) => active = scene;

    /// <summary>Moves a root object to where no scene change reaches it.</summary>
    public void Keep(SceneObject root)
    {
        root.scene?.Remove(root);
        persistent.Add(root);
    }

    internal void Adopt(SceneObject root)
    {
        if (root.scene == null)
            active.Add(root);
    }

    /// <summary>At the end of a frame, so that no callback finds its scene gone halfway.</summary>
    internal void ProcessRequests()
    {
        for (var left = _requests.Count; left > 0; left--)
            _engine.Guard(static request => request(), _requests.Dequeue());
    }

    private void FinishLoad(SceneLoad load, string name, Func<IEnumerable<SceneObject>> build, bool additive)
    {
        if (!additive)
            foreach (var old in _loaded.ToArray())
                if (old != persistent)
                    Close(old);
        var scene = new Scene(name);
        _loaded.Add(scene);
        if (!additive || active == persistent)
            active = scene;
        var roots = build().ToArray();
        foreach (var root in roots)
        {
            root.scene?.Remove(root);
            scene.Add(root);
        }
        // nothing in it has started or is laid out yet
        _engine.HoldPicture(frames: 1);
        load.scene = scene;
        load.isDone = true;
        foreach (var root in roots)
            root.Wake();
    }

    private void Close(Scene scene)
    {
        if (!scene.isLoaded)
            return;
        scene.isLoaded = false;
        _loaded.Remove(scene);
        if (active == scene)
            active = _loaded[^1];
        foreach (var root in scene.roots.ToArray())
            root.Destroy();
        _engine.BuryDoomed();
    }
}
