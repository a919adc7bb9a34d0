/*
 * Base of what is attached to a scene object, with a life cycle driven by comparing flags with the
 * present state. Attach comes first, as nearly everything here is reached through the object.
 * SyncCreated then runs OnCreated once, and SyncEnabled sends the on and off hooks whenever the
 * effective state has changed. Die ends the cycle.
 */
namespace Orvex;

public abstract class Component
{
    private bool _enabled = true;
    private bool _created;
    private bool _on;

    public SceneObject sceneObject { get; private set; } = null!;
    public Transform transform => sceneObject.transform;
    public RectTransform rect => sceneObject.rect;
    public string name => sceneObject.name;
    public Engine engine => sceneObject.engine;
    public Frame frame => engine.frame;
    public bool isDestroyed { get; private set; }
    public bool isActiveAndEnabled => enabled && !isDestroyed && sceneObject.activeInHierarchy;

    public bool enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            sceneObject.SetDrawingDirty();
            SyncCreated();
            SyncEnabled();
        }
    }

    public T? GetComponent<T>() where T : class => sceneObject.GetComponent<T>();

    public T GetOrAdd<T>() where T : Component, new() => sceneObject.GetOrAdd<T>();

    public T[] GetComponents<T>() where T : class => sceneObject.GetComponents<T>();

    public T? GetComponentInParent<T>() where T : class => sceneObject.GetComponentInParent<T>();

    public T? GetComponentInChildren<T>(bool includeInactive = false) where T : class
        => sceneObject.GetComponentInChildren<T>(includeInactive);

    public T[] GetComponentsInChildren<T>(bool includeInactive = false) where T : class
        => sceneObject.GetComponentsInChildren<T>(includeInactive);

    /// <summary>Removes this component alone; its object stays.</summary>
    public void Destroy() => engine.Destroy(this);

    protected virtual void OnCreated() { }

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    protected virtual void OnDestroyed() { }

    internal virtual void Attached() { }

    internal virtual void TurnedOn() { }

    internal virtual void TurnedOff() { }

    internal void Attach(SceneObject owner) => sceneObject = owner;

    internal void SyncCreated()
    {
        // The enabled flag isn't asked: a component switched off on an active object is still
        // created, but not turned on.
        if (_created || isDestroyed || !sceneObject.activeInHierarchy)
            return;
        // Set before the call, so that an OnCreated which changes enabled doesn't start a second
        // creation.
        _created = true;
        engine.Guard(static component => component.OnCreated(), this);
    }

    internal void SyncEnabled()
    {
        // Repeated calls do nothing: with _on true and the object just deactivated, the first call
        // flips _on and turns off, the next finds both false. Before creation nothing is turned
        // on.
        if (_on == isActiveAndEnabled || !_created)
            return;
        _on = !_on;
        if (_on)
        {
            TurnedOn();
            engine.Guard(static component => component.OnEnabled(), this);
        }
        else
        {
            TurnedOff();
            engine.Guard(static component => component.OnDisabled(), this);
        }
    }

    internal void Die()
    {
        if (isDestroyed)
            return;
        // Must precede SyncEnabled: it makes isActiveAndEnabled false, so a component that is on
        // gets its off hooks before OnDestroyed. One never created gets neither.
        isDestroyed = true;
        SyncEnabled();
        if (_created)
            engine.Guard(static component => component.OnDestroyed(), this);
    }
}
