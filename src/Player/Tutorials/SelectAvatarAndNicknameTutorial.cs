using Common.GameplayProtocols.Player.SelectAvatarAndNicknameTutorial;

namespace Client.Player.SelectAvatarAndNicknameTutorial;

public interface IModel : Tutorial.IModel
{
    /// <summary>None once the tutorial is finished.</summary>
    IReadOnlyList<string>? randomNicknames { get; }
}

public interface IController
{
    IAsyncOperation ApplyAvatarAndNickname(string avatarKey, string nickname);

    /// <summary>With the picture of the linked profile.</summary>
    IAsyncOperation ApplyNickname(string nickname);
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : Tutorial.GuardedFlag<IClient>(context, state.randomNicknames == null), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public IReadOnlyList<string>? randomNicknames { get => isFinished ? null : field; } = state.randomNicknames;

    public IAsyncOperation ApplyAvatarAndNickname(string avatarKey, string nickname) => _server.ApplyAvatarAndNickname(avatarKey, nickname);

    public IAsyncOperation ApplyNickname(string nickname) => _server.ApplyNickname(nickname);
}
