namespace Orvex;

/// <summary>Calls something when a clip passes a time: an action, or a method of the object that plays the clip, by its name.</summary>
public sealed class ClipEvent
{
    private readonly Action? _action;

    public ClipEvent(float time, string method)
    {
        this.time = time;
        this.method = method;
    }

    public ClipEvent(float time, Action action) : this(time, action.Method.Name) => _action = action;

    /// <summary>In seconds from the start of the clip.</summary>
    public float time { get; }
    public string method { get; }

    /// <summary>The method may take this event as its argument. Without a method of that name an error is logged.</summary>
    public void Send(SceneObject target)
    {
        if (_action != null)
            target.engine.Guard(static action => action(), _action);
        else
            target.SendMessage(method, this);
    }
}
