/*
 * Keeps which avatar the player shows: one chosen by key, or the picture of the linked profile. A
 * request only goes to the server; the state here changes when the server pushes SetKey or
 * SetFacebook.
 */
using Common.GameplayProtocols.Player.Avatar;

namespace Client.Player.Avatar;

public interface IModel
{
    /// <summary>None while the picture of the linked profile is chosen.</summary>
    string? key { get; }
    bool facebook { get; }
}

public interface IController
{
    IAsyncOperation SetKey(string key);
    IAsyncOperation SetFacebook();
}

public interface IEvents
{
    event Action? onAvatarChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onAvatarChanged;

    public string? key => state.key;
    public bool facebook => state.facebook;

    public IAsyncOperation SetKey(string key) => _server.SetKey(key);

    public IAsyncOperation SetFacebook() => _server.SetFacebook();

    void IClient.IReceiver.SetKey(string key) => Change(key, false);

    void IClient.IReceiver.SetFacebook() => Change(null, true);

    /// <summary>
    /// Writes both fields at once, so that choosing one kind clears the other: a pushed key gives
    /// (key, false), a pushed Facebook choice (null, true).
    /// </summary>
    private void Change(string? newKey, bool isFacebook)
    {
        (state.key, state.facebook) = (newKey, isFacebook);
        // Raised last, so that a listener reads the new values.
        onAvatarChanged?.Invoke();
    }
}
