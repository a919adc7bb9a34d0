/*
 * Keeps the avatars the player owns and those not yet looked at, in the lists of the server's
 * context. A new avatar comes by a push and enters both lists, while the marks are cleared from
 * here without waiting for an answer. The events follow once the lists are written.
 */
using Common.GameplayProtocols.Player.AvatarsCollection;

namespace Client.Player.AvatarsCollection;

public interface IModel
{
    IReadOnlyList<string> ownedAvatarKeys { get; }
    IReadOnlyList<string> unwatchedAvatarKeys { get; }
}

public interface IController
{
    /// <summary>Clears the marks at once; the server only takes note.</summary>
    void SetWatched(string[] avatarKeys);
}

public interface IEvents
{
    event Action<string>? onOwnedAvatarAdded;
    event Action<string[]>? onAvatarsWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onOwnedAvatarAdded;
    public event Action<string[]>? onAvatarsWatched;

    public IReadOnlyList<string> ownedAvatarKeys => state.ownedAvatarKeys;
    public IReadOnlyList<string> unwatchedAvatarKeys => state.unwatchedAvatarKeys;

    public void SetWatched(string[] avatarKeys)
    {
        // A key without a mark changes nothing here, but it still goes to the server and the
        // listeners, as the whole array is passed on.
        foreach (var key in avatarKeys)
            state.unwatchedAvatarKeys.Remove(key);
        _server.SetWatched(avatarKeys);
        onAvatarsWatched?.Invoke(avatarKeys);
    }

    void IClient.IReceiver.AddOwnedAvatar(string avatarKey)
    {
        state.ownedAvatarKeys.Add(avatarKey);
        state.unwatchedAvatarKeys.Add(avatarKey);
        onOwnedAvatarAdded?.Invoke(avatarKey);
    }
}
