/*
 * Gives access to the modules of the player's profile. Each module is one component in a private
 * field, handed out through narrow interfaces: a model to read, a controller to send requests,
 * events to hear of changes. The views of a module are the same object, so what an event announces
 * can be read from its model right away.
 */
namespace Client.Player;

public partial interface IPlayer
{
    /// <summary>
    /// A module shows only the sides it has. The premium nickname, for one, has no controller,
    /// because it changes by the server's pushes alone.
    /// </summary>
    Avatar.IModel avatarModel { get; }
    Avatar.IController avatarController { get; }
    Avatar.IEvents avatarEvents { get; }
    AvatarsCollection.IModel avatarsCollectionModel { get; }
    AvatarsCollection.IController avatarsCollectionController { get; }
    AvatarsCollection.IEvents avatarsCollectionEvents { get; }
    Nickname.IModel nicknameModel { get; }
    Nickname.IController nicknameController { get; }
    Nickname.IEvents nicknameEvents { get; }
    PremiumNickname.IModel premiumNicknameModel { get; }
    PremiumNickname.IEvents premiumNicknameEvents { get; }

    /// <summary>
    /// Facebook and Apple share the model and event interfaces of ExternalAccount, so code that
    /// asks whether an account is attached can treat both alike. Their controllers differ, as
    /// Facebook takes two kinds of token.
    /// </summary>
    ExternalAccount.IModel facebookModel { get; }
    Facebook.IController facebookController { get; }
    ExternalAccount.IEvents facebookEvents { get; }
    FacebookAvatar.IModel facebookAvatarModel { get; }
    FacebookAvatar.IEvents facebookAvatarEvents { get; }
    ExternalAccount.IModel signInWithAppleModel { get; }
    SignInWithApple.IController signInWithAppleController { get; }
    ExternalAccount.IEvents signInWithAppleEvents { get; }
    PlayerProfileAnonymization.IController profileAnonymizationController { get; }
}

partial class Player
{
    /// <summary>
    /// The fields are readonly, so the constructor of Player has to set them. They can't be built
    /// on demand in the properties below: a ServerRpcHandler registers with the connection when it
    /// is built, so a new one at each read would register again.
    /// </summary>
    private readonly Avatar.PlayerComponent _avatar;
    private readonly AvatarsCollection.PlayerComponent _avatarsCollection;
    private readonly Nickname.PlayerComponent _nickname;
    private readonly PremiumNickname.PlayerComponent _premiumNickname;
    private readonly Facebook.PlayerComponent _facebook;
    private readonly FacebookAvatar.PlayerComponent _facebookAvatar;
    private readonly SignInWithApple.PlayerComponent _signInWithApple;
    /// <summary>
    /// The one module here that takes no pushes; it only sends.
    /// </summary>
    private readonly PlayerProfileAnonymization.PlayerComponent _playerProfileAnonymization;

    public Avatar.IModel avatarModel => _avatar;
    public Avatar.IController avatarController => _avatar;
    public Avatar.IEvents avatarEvents => _avatar;
    public AvatarsCollection.IModel avatarsCollectionModel => _avatarsCollection;
    public AvatarsCollection.IController avatarsCollectionController => _avatarsCollection;
    public AvatarsCollection.IEvents avatarsCollectionEvents => _avatarsCollection;
    public Nickname.IModel nicknameModel => _nickname;
    public Nickname.IController nicknameController => _nickname;
    public Nickname.IEvents nicknameEvents => _nickname;
    public PremiumNickname.IModel premiumNicknameModel => _premiumNickname;
    public PremiumNickname.IEvents premiumNicknameEvents => _premiumNickname;

    public ExternalAccount.IModel facebookModel => _facebook;
    public Facebook.IController facebookController => _facebook;
    public ExternalAccount.IEvents facebookEvents => _facebook;
    public FacebookAvatar.IModel facebookAvatarModel => _facebookAvatar;
    public FacebookAvatar.IEvents facebookAvatarEvents => _facebookAvatar;
    public ExternalAccount.IModel signInWithAppleModel => _signInWithApple;
    public SignInWithApple.IController signInWithAppleController => _signInWithApple;
    public ExternalAccount.IEvents signInWithAppleEvents => _signInWithApple;
    public PlayerProfileAnonymization.IController profileAnonymizationController => _playerProfileAnonymization;
}
