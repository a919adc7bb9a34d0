/*
 * Keeps the player's nickname and its greatest length, both read from the server's context. The
 * name changes only when the server pushes NicknameChanged, which stores it and then raises the
 * event.
 */
using Common.GameplayProtocols.Player.Nickname;

namespace Client.Player.Nickname;

public interface IModel
{
    string nickname { get; }
    int maxLength { get; }
}

public interface IController
{
    /// <summary>A name that won't do fails with a <see cref="ValidationException"/>.</summary>
    IAsyncOperation SetNickname(string name);
}

public interface IEvents
{
    event Action? onNicknameChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onNicknameChanged;

    public string nickname => state.nickname;
    public int maxLength => state.maxLength;

    /// <summary>
    /// Sends the name as given. A refusal comes through the returned operation, and the model keeps
    /// the old name until the push.
    /// </summary>
    public IAsyncOperation SetNickname(string name) => _server.SetNickname(name);

    void IClient.IReceiver.NicknameChanged(string nickname)
    {
        state.nickname = nickname;
        onNicknameChanged?.Invoke();
    }
}
