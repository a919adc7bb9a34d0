using Client.Player;
using Client.ViewConfigs;
using Common.AnimatedAvatarLoader;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.AvatarUrlLoader;
using Common.Ui.Views;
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
    private readonly ViewConfigs.VipBrawl.Config _vipBrawlConfig;
    private readonly AvatarUrlLoader _avatarUrlLoader;
    private readonly AvatarSpriteLoader _avatarSpriteLoader;
    private readonly AnimatedAvatarLoader _animatedAvatarLoader;

    public PlayerAvatar(GlobalContext globalContext, IPlayer player, Configuration configuration)
    {
        _player = player;
        _parallelProcessor = globalContext.parallelProcessor;
        _avatarFramesConfig = configuration.avatarFramesConfig;
        _vipBrawlConfig = configuration.vipBrawl;
        _avatarUrlLoader = new(globalContext.parallelProcessor, globalContext.logger, globalContext.httpClient, UrlCacheBytes);
        _avatarSpriteLoader = new(configuration.avatarsConfig);
        _animatedAvatarLoader = new(configuration.avatarsConfig);
        player.avatarEvents.onAvatarChanged += () => onAvatarChanged?.Invoke();
        player.vipBrawlFacade.onCrownChanged += () => onAvatarChanged?.Invoke();
        player.facebookAvatarEvents.onAvatarUrlChanged += () => onAvatarChanged?.Invoke();
        player.cuesCollectionProgressionEvents.onRankChanged += _ => onAvatarChanged?.Invoke();
    }

    public event Action? onAvatarChanged;

    public ProfileAvatarView CreateCurrentProfileAvatar()
        => new() { avatarProvider = GetSelectedAvatar(), frame = GetCurrentAvatarFrameSprite(), vipBrawlCrown = GetCurrentCrownView() };

    /// <summary>As leaderboards name it.</summary>
    /// <param name="facebook">The key is the address of a picture.</param>
    public ProfileAvatarView CreateListedAvatar(string? key, bool facebook, int frameIndex, string? crownKey) => new()
    {
        avatarProvider = facebook ? CreateUrlAvatar(key) : string.IsNullOrEmpty(key) ? CreatePlaceholderAvatar() : CreateAvatarFromKey(key),
        frame = GetAvatarFrameSprite(frameIndex),
        vipBrawlCrown = GetCrownView(crownKey),
    };

    public ProfileAvatarView.VipBrawlCrown? GetCrownView(string? crownKey) => !string.IsNullOrEmpty(crownKey) && _vipBrawlConfig.GetCrown(crownKey) is var crown
        ? new() { vipBrawlCrownPrefab = crown.fxIconPrefab, vipCrownFxActive = crown.vipCrownFxActive }
        : null;

    public ProfileAvatarView.VipBrawlCrown? GetCurrentCrownView() => GetCrownView(_player.vipBrawlFacade.currentCrownKey);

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
