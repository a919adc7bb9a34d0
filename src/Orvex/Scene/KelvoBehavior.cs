using System.Collections;

namespace Orvex;

/// <summary>The base of every component with a life of its own.</summary>
public abstract class KelvoBehavior : Component
{
    private readonly BehaviorSteps _steps;

    protected KelvoBehavior() => _steps = BehaviorSteps.Of(GetType());

    internal bool isStarted { get; private set; }

    /// <summary>Runs to its first wait at once. Stops when the object is switched off or destroyed.</summary>
    public Procedure StartProcedure(IEnumerator routine) => engine.procedures.Start(this, routine);

    public void StopProcedures() => engine.procedures.StopAll(this);

    /// <summary>The template: the tree of objects that comes with this component, which ends up on the root of it.</summary>
    protected virtual Node? Build() => null;

    protected virtual void OnStarted() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    protected virtual void OnApplicationPause(bool paused) { }

    protected virtual void OnApplicationFocus(bool focused) { }

    protected virtual void OnApplicationQuit() { }

    internal Node? BuildTemplate() => Build();

    internal override void TurnedOn()
    {
        if (!isStarted)
            engine.starting.Add(this);
        if (_steps.update)
            engine.updates.Add(this);
        if (_steps.lateUpdate)
            engine.lateUpdates.Add(this);
        if (_steps.application)
            engine.applicationListeners.Add(this);
    }

    internal override void TurnedOff()
    {
        if (_steps.application)
            engine.applicationListeners.Remove(this);
        if (!sceneObject.activeInHierarchy || isDestroyed)
            StopProcedures();
    }

    internal void Start()
    {
        if (isStarted || !isActiveAndEnabled)
            return;
        isStarted = true;
        OnStarted();
    }

    internal void Update()
    {
        if (isStarted)
            OnUpdate();
    }

    internal void LateUpdate()
    {
        if (isStarted)
            OnLateUpdate();
    }

    /// <summary>Its turn in the step that applies clips.</summary>
    internal virtual void Pose() { }

    internal void Pause(bool paused) => OnApplicationPause(paused);

    internal void Quit() => OnApplicationQuit();

    internal void Focus(bool focused) => OnApplicationFocus(focused);
}
