using Client.Player;
using Client.ViewConfigs;
using Common.AnimatedAvatarLoader;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.AvatarUrlLoader;
using Common.Ui.Views;
using Common.View.Configs;
using Common.View.Configs.AvatarFrames;
using Orvex;
using QuarnMobile.Processes;

namespace Client.DataModels.PlayerAvatar;

/// <summary>Makes what widgets need to show an avatar, the player's own or any other.</summary>
public sealed class PlayerAvatar
{
    private const int UrlCacheBytes = 64 << 20;

    private readonly IPlayer _player;
    private readonly IProcessor _parallelProcessor;
    private readonly AvatarFramesConfig _avatarFramesConfig;
    private readonly AvatarUrlLoader _avatarUrlLoader;
    private readonly AvatarSpriteLoader _avatarSpriteLoader;
    private readonly AnimatedAvatarLoader _animatedAvatarLoader;

    public PlayerAvatar(GlobalContext globalContext, IPlayer player, Configuration configuration)
    {
        _player = player;
        _parallelProcessor = globalContext.parallelProcessor;
        _avatarFramesConfig = configuration.avatarFramesConfig;
        _avatarUrlLoader = new(globalContext.parallelProcessor, globalContext.logger, globalContext.httpClient, UrlCacheBytes);
        _avatarSpriteLoader = new(configuration.avatarsConfig);
        _animatedAvatarLoader = new(configuration.avatarsConfig);
        player.avatarEvents.onAvatarChanged += () => onAvatarChanged?.Invoke();
        player.facebookAvatarEvents.onAvatarUrlChanged += () => onAvatarChanged?.Invoke();
        player.cuesCollectionProgressionEvents.onRankChanged += _ => onAvatarChanged?.Invoke();
    }

    public event Action? onAvatarChanged;

    public ProfileAvatarView CreateCurrentProfileAvatar() => new() { avatarProvider = GetSelectedAvatar(), frame = GetCurrentAvatarFrameSprite() };

    public Sprite GetAvatarFrameSprite(int rankIndex) => _avatarFramesConfig.GetAvatarFrameSprite(rankIndex);

    public Sprite GetCurrentAvatarFrameSprite() => GetAvatarFrameSprite(_player.cuesCollectionProgressionModel.rankIndex);

    public AvatarUrlProvider CreateUrlAvatar(string? url) => new(_parallelProcessor, _avatarSpriteLoader, _avatarUrlLoader.model, url);

    public IAvatarProvider GetSelectedAvatar() =>
        _player.avatarModel.facebook ? CreateUrlAvatar(_player.facebookAvatarModel.avatarUrl) : CreateAvatarFromKey(_player.avatarModel.key!);

    public IAvatarProvider CreateAvatarFromKey(string avatarKey)
        => _animatedAvatarLoader.ExistsAvatar(avatarKey) ? CreateAnimatedAvatar(avatarKey) : CreateSpriteAvatar(avatarKey);

    public AvatarSpriteProvider CreateSpriteAvatar(string avatarKey) => new(_avatarSpriteLoader, avatarKey);

    public AnimatedAvatarProvider CreateAnimatedAvatar(string avatarKey) => new(_animatedAvatarLoader, avatarKey);

    public AvatarSpriteProvider CreatePlaceholderAvatar() => CreateSpriteAvatar(_avatarSpriteLoader.placeholderAvatarSpriteName);
}
