/*
 * Keeps which assistants exist, which are owned and which still carry an unwatched mark. Ownership
 * comes from the server through AddOwnedAssistant, while SetWatched works the other way: the
 * client changes its own list first and then informs the server.
 */
using Common.GameplayProtocols.Player.AssistantsCollection;

namespace Client.Player.AssistantsCollection;

public interface IModel
{
    IReadOnlyList<string> allAssistantKeys { get; }
    IReadOnlyList<string> ownedAssistantKeys { get; }
    IReadOnlyList<string> unwatchedAssistantKeys { get; }

    /// <summary>
    /// A default interface method, as is the next one, so it is called through IModel and not
    /// through a PlayerComponent reference.
    /// </summary>
    bool IsAssistantOwned(string assistantKey) => ownedAssistantKeys.Contains(assistantKey);
    /// <summary>
    /// An assistant without a mark counts as watched, even one that the player doesn't own.
    /// </summary>
    bool IsAssistantWatched(string assistantKey) => !unwatchedAssistantKeys.Contains(assistantKey);
}

public interface IController
{
    /// <summary>Clears the mark at once; the server only takes note.</summary>
    void SetWatched(string assistantKey);
}

public interface IEvents
{
    event Action<string>? onOwnedAssistantAdded;
    event Action<string>? onAssistantWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onOwnedAssistantAdded;
    public event Action<string>? onAssistantWatched;

    public IReadOnlyList<string> allAssistantKeys => state.assistants;
    public IReadOnlyList<string> ownedAssistantKeys => state.ownedAssistantKeys;
    public IReadOnlyList<string> unwatchedAssistantKeys => state.unwatchedAssistantKeys;

    public void SetWatched(string assistantKey)
    {
        // For a key without a mark the removal does nothing, but the message and the event still
        // go out.
        state.unwatchedAssistantKeys.Remove(assistantKey);
        _server.SetWatched(assistantKey);
        onAssistantWatched?.Invoke(assistantKey);
    }

    void IClient.IReceiver.AddOwnedAssistant(string assistantKey)
    {
        state.ownedAssistantKeys.Add(assistantKey);
        state.unwatchedAssistantKeys.Add(assistantKey);
        onOwnedAssistantAdded?.Invoke(assistantKey);
    }
}
