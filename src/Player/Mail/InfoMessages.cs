using Common.GameplayProtocols.Player.InfoMessages;

namespace Client.Player.InfoMessages;

/// <summary>A message stays, even past its expiry, until the server removes it.</summary>
public interface IModel
{
    string[] GetAllMessagesIds();
    ServerContext.Message.IContent GetMessageContent(string messageId);
    DateTime GetCreationUtc(string messageId);
    DateTime GetExpirationUtc(string messageId);
    bool IsWatched(string messageId);
}

public interface IController
{
    IAsyncOperation Watch(string messageId);
}

public interface IEvents
{
    event Action<string>? onMessageAdded;
    event Action<string>? onMessageRemoved;
    event Action<string>? onMessageWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onMessageAdded;
    public event Action<string>? onMessageRemoved;
    public event Action<string>? onMessageWatched;

    public string[] GetAllMessagesIds() => [.. state.messages.Keys];

    public ServerContext.Message.IContent GetMessageContent(string messageId) => state.messages[messageId].content;

    public DateTime GetCreationUtc(string messageId) => state.messages[messageId].creationUtc;

    public DateTime GetExpirationUtc(string messageId) => state.messages[messageId].expirationUtc;

    public bool IsWatched(string messageId) => state.messages[messageId].isWatched;

    public IAsyncOperation Watch(string messageId) => _server.Watch(messageId);

    void IClient.IReceiver.Add(string messageId, ServerContext.Message message)
    {
        state.messages.Add(messageId, message);
        onMessageAdded?.Invoke(messageId);
    }

    void IClient.IReceiver.Remove(string messageId)
    {
        state.messages.Remove(messageId);
        onMessageRemoved?.Invoke(messageId);
    }

    void IClient.IReceiver.SetWatched(string messageId)
    {
        state.messages[messageId].isWatched = true;
        onMessageWatched?.Invoke(messageId);
    }
}
