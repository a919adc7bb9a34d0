using Common.AnimatedAvatarLoader;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.Ui.Views;
using Common.View.Configs;

namespace Client.DataModels.PlayerAvatar;

/// <summary>Makes what widgets need to show an avatar, the player's own or any other.</summary>
public sealed class PlayerAvatar
{
    private readonly Player.Avatar.IModel _avatarModel;
    private readonly AvatarSpriteLoader _avatarSpriteLoader;
    private readonly AnimatedAvatarLoader _animatedAvatarLoader;

    public PlayerAvatar(Player.Avatar.IModel avatarModel, Player.Avatar.IEvents avatarEvents, AvatarsConfig avatarsConfig)
    {
        _avatarModel = avatarModel;
        _avatarSpriteLoader = new(avatarsConfig);
        _animatedAvatarLoader = new(avatarsConfig);
        avatarEvents.onAvatarChanged += () => onAvatarChanged?.Invoke();
    }

    public event Action? onAvatarChanged;

    public ProfileAvatarView CreateCurrentProfileAvatar() => new() { avatarProvider = GetSelectedAvatar() };

    public IAvatarProvider GetSelectedAvatar() => _avatarModel.key is { } key ? CreateAvatarFromKey(key) : CreatePlaceholderAvatar();

    public IAvatarProvider CreateAvatarFromKey(string avatarKey)
        => _animatedAvatarLoader.ExistsAvatar(avatarKey) ? CreateAnimatedAvatar(avatarKey) : CreateSpriteAvatar(avatarKey);

    public AvatarSpriteProvider CreateSpriteAvatar(string avatarKey) => new(_avatarSpriteLoader, avatarKey);

    public AnimatedAvatarProvider CreateAnimatedAvatar(string avatarKey) => new(_animatedAvatarLoader, avatarKey);

    public AvatarSpriteProvider CreatePlaceholderAvatar() => CreateSpriteAvatar(_avatarSpriteLoader.placeholderAvatarSpriteName);
}
