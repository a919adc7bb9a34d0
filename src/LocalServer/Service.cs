namespace LocalServer;

/// <summary>What exists once for the whole server. Its constructor is handed the server, content and other services.</summary>
public abstract class Service
{
    /// <summary>Every frame, outside a transaction.</summary>
    public virtual void Update()
    {
    }
}
