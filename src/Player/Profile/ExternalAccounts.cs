/*
 * Tracks the sign-ins linked to the account, Facebook and Apple, and the address of the Facebook
 * picture. Both sign-ins share a generic base that holds the user id, and add only a sender and
 * their attach requests. A request changes nothing here: the id is set when the server's push
 * reaches SetUserId in the base. The picture's address comes by a push as well.
 */
using QuarnMobile.Network.Application;
using Wire = Common.GameplayProtocols.Player;

namespace Client.Player.ExternalAccount
{
    /// <summary>A sign-in that leads back to this account. There is no way to unlink one.</summary>
    public interface IModel
    {
        bool isAttached { get; }
        string? userId { get; }
    }

    public interface IEvents
    {
        event Action? onUserAttached;
    }

    public abstract class PlayerComponent<TClient>(PlayerContext context, string? userId) : ServerRpcHandler<TClient>(context), IModel, IEvents
        where TClient : IRpcProtocol
    {
        public event Action? onUserAttached;

        /// <summary>
        /// Reads the property, not the constructor's parameter of the same name, so it follows
        /// SetUserId. Null and an empty string both count as not attached.
        /// </summary>
        public bool isAttached => !string.IsNullOrEmpty(userId);
        /// <summary>
        /// The parameter serves for this first value only. Afterwards the property is what counts,
        /// and the server's context isn't written back.
        /// </summary>
        public string? userId { get; private set; } = userId;

        /// <summary>
        /// Meets the receiver interface of both derived classes, which is why it is public and they
        /// have no receiver code of their own. The id is stored before the event, so a listener
        /// already sees the account as attached.
        /// </summary>
        public void SetUserId(string userId)
        {
            this.userId = userId;
            onUserAttached?.Invoke();
        }
    }
}

namespace Client.Player.Facebook
{
    public interface IController
    {
        IAsyncOperation AttachWithOAuth(string userId, string token);
        IAsyncOperation AttachWithOpenId(string userId, string token);
    }

    public sealed class PlayerComponent(PlayerContext context, Wire.Facebook.ServerContext state)
        : ExternalAccount.PlayerComponent<Wire.Facebook.IClient>(context, state.userId), Wire.Facebook.IClient.IReceiver, IController
    {
        private readonly Wire.Facebook.IServer.ISender _server = context.GetSender<Wire.Facebook.IServer.ISender>();

        public IAsyncOperation AttachWithOAuth(string userId, string token) => _server.AttachWithOAuth(userId, token);

        public IAsyncOperation AttachWithOpenId(string userId, string token) => _server.AttachWithOpenId(userId, token);
    }
}

namespace Client.Player.SignInWithApple
{
    public interface IController
    {
        IAsyncOperation Attach(string userId, string token);
    }

    public sealed class PlayerComponent(PlayerContext context, Wire.SignInWithApple.ServerContext state)
        : ExternalAccount.PlayerComponent<Wire.SignInWithApple.IClient>(context, state.userId), Wire.SignInWithApple.IClient.IReceiver, IController
    {
        private readonly Wire.SignInWithApple.IServer.ISender _server = context.GetSender<Wire.SignInWithApple.IServer.ISender>();

        public IAsyncOperation Attach(string userId, string token) => _server.Attach(userId, token);
    }
}

namespace Client.Player.FacebookAvatar
{
    public interface IModel
    {
        /// <summary>None until it is pushed, which is after each login.</summary>
        string? avatarUrl { get; }
    }

    public interface IEvents
    {
        event Action? onAvatarUrlChanged;
    }

    public sealed class PlayerComponent(PlayerContext context)
        : ServerRpcHandler<Wire.FacebookAvatar.IClient>(context), Wire.FacebookAvatar.IClient.IReceiver, IModel, IEvents
    {
        public event Action? onAvatarUrlChanged;

        public string? avatarUrl { get; private set; }

        void Wire.FacebookAvatar.IClient.IReceiver.SetAvatarUrl(string url)
        {
            avatarUrl = url;
            onAvatarUrlChanged?.Invoke();
        }
    }
}
