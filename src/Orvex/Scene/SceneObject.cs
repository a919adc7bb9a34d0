namespace Orvex;

public sealed class SceneObject
{
    private readonly List<Component> _components = [];
    private bool _isDormant;

    /// <summary>Every object has a rect, so that an image or a canvas can be added to any; without a size it acts as a plain transform.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, parent, false) { }

    private SceneObject(string name, SceneObject? parent, bool isDormant)
    {
        _isDormant = isDormant;
        this.name = name;
        engine = parent?.engine ?? Engine.current;
        id = engine.NextId();
        rect = new RectTransform();
        rect.Attach(this);
        _components.Add(rect);
        if (parent != null)
        {
            layer = parent.layer;
            rect.SetParent(parent.transform, false);
        }
        else if (!isDormant)
        {
            engine.scenes.Adopt(this);
        }
        RefreshActive();
    }

    public string name { get; set; }
    public int id { get; }
    public int layer { get; set; }
    public Engine engine { get; }
    public Transform transform => rect;
    public RectTransform rect { get; }
    public Scene? scene { get; internal set; }
    public bool activeSelf { get; private set; } = true;
    public bool activeInHierarchy { get; private set; }
    public bool isDestroyed { get; private set; }
    public SceneObject? parent => transform.parent?.sceneObject;

    internal List<Component> components => _components;

    /// <summary>Builds the object and all below it anew.</summary>
    internal Func<SceneObject>? template { get; set; }

    /// <summary>A dormant tree can be built and read, but belongs to no scene, and none of its components gets a callback until it wakes.</summary>
    public static SceneObject Dormant(string name) => new(name, null, true);

    public void Wake()
    {
        if (!_isDormant)
            return;
        _isDormant = false;
        if (parent == null)
            engine.scenes.Adopt(this);
        RefreshActive();
    }

    public void SetActive(bool active)
    {
        if (activeSelf == active)
            return;
        activeSelf = active;
        RefreshActive();
    }

    public T AddComponent<T>() where T : Component, new() => Add(new T());

    public Component AddComponent(Type type) => Add((Component)Activator.CreateInstance(type)!);

    public T GetOrAdd<T>() where T : Component, new() => GetComponent<T>() ?? AddComponent<T>();

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public T[] GetComponents<T>() where T : class => _components.OfType<T>().ToArray();

    /// <summary>Looks on this object first, then upward.</summary>
    public T? GetComponentInParent<T>() where T : class
    {
        for (var at = this; at != null; at = at.parent)
            if (at.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>Looks on this object first, then down the tree in order.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !activeInHierarchy)
            return null;
        if (GetComponent<T>() is { } own)
            return own;
        for (var i = 0; i < transform.childCount; i++)
            if (transform.GetChild(i).sceneObject.GetComponentInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        GetComponentsInChildren(found, includeInactive);
        return found.ToArray();
    }

    public void GetComponentsInChildren<T>(List<T> found, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !activeInHierarchy)
            return;
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        for (var i = 0; i < transform.childCount; i++)
            transform.GetChild(i).sceneObject.GetComponentsInChildren(found, includeInactive);
    }

    /// <summary>Calls the method of this name on each of the object's components that has one; without any an error is logged.</summary>
    public void SendMessage(string method, object? argument = null)
    {
        if (!Messages.Send(this, method, argument))
            engine.log.Error($"{this} has no method {method} to receive a message");
    }

    /// <summary>Leaves the parent at once; the object and all below it die at the end of the frame.</summary>
    public void Destroy() => engine.Destroy(this);

    public override string ToString() => $"{name} #{id}";

    internal void RefreshActive()
    {
        var active = activeSelf && !_isDormant && (parent?.activeInHierarchy ?? true);
        if (active == activeInHierarchy || isDestroyed)
            return;
        SetDrawingDirty();
        rect.SetLayoutDirty();
        var changed = engine.RentComponents();
        SetActiveInHierarchy(active, changed);
        // created runs on the whole tree before enabled; either may switch parts of the tree again,
        // so each component looks at its own state when its turn comes
        foreach (var component in changed)
            component.SyncCreated();
        foreach (var component in changed)
            component.SyncEnabled();
        engine.ReturnComponents(changed);
    }

    /// <summary>Something that the object shows has changed.</summary>
    internal void SetDrawingDirty()
    {
        group?.picture.SetDirty();
        SetPlaceDirty();
    }

    /// <summary>The object shows the same as before, but elsewhere or through another fade.</summary>
    internal void SetPlaceDirty()
    {
        canvas?.SetDirty();
        parent?.SetDrawingDirty();
    }

    internal Canvas? canvas { get; set; }
    internal CanvasGroup? group { get; set; }

    /// <summary>Some component of this object takes part in layout.</summary>
    internal bool hasLayout { get; set; }

    internal void MarkDestroyed() => isDestroyed = true;

    internal void Die()
    {
        isDestroyed = true;
        for (var i = 0; i < transform.childCount; i++)
            transform.GetChild(i).sceneObject.Die();
        for (var i = 0; i < _components.Count; i++)
            _components[i].Die();
        activeInHierarchy = false;
    }

    internal void Remove(Component component)
    {
        _components.Remove(component);
        if (canvas == component)
            canvas = null;
        if (group == component)
            group = null;
        SetDrawingDirty();
    }

    internal T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        _components.Add(component);
        component.Attached();
        SetDrawingDirty();
        component.SyncCreated();
        component.SyncEnabled();
        return component;
    }

    private void SetActiveInHierarchy(bool active, List<Component> changed)
    {
        activeInHierarchy = active;
        changed.AddRange(_components);
        for (var i = 0; i < transform.childCount; i++)
        {
            var child = transform.GetChild(i).sceneObject;
            if (child.activeSelf && !child._isDormant && child.activeInHierarchy != active)
                child.SetActiveInHierarchy(active, changed);
        }
    }
}
