/*
 * Finds avatar pictures by name among those of the config; AvatarSpriteLoader fills its arrays
 * once, at construction, and answers through IModel.
 */
using Common.View.Configs;
using Orvex;

namespace Common.AvatarSpriteLoader;

public interface IModel
{
    string placeholderAvatarSpriteName { get; }
    Sprite[] metaAvatarSprites { get; }

    /// <summary>The placeholder is found too.</summary>
    Sprite GetAvatarSprite(string avatarKey);
}

/// <summary>The pictures of the game's own avatars.</summary>
public sealed class AvatarSpriteLoader(AvatarsConfig avatarsConfig) : IModel
{
    /// <summary>
    /// The placeholder stands last, so a meta avatar of the same name would be found first.
    /// </summary>
    private readonly Sprite[] _allAllSprites = [.. avatarsConfig.metaAvatars, avatarsConfig.placeholderAvatar];

    public IModel model => this;

    public string placeholderAvatarSpriteName { get; } = avatarsConfig.placeholderAvatar.name;

    public Sprite[] metaAvatarSprites { get; } = [.. avatarsConfig.metaAvatars];

    /// <summary>
    /// Names must match exactly, case included; an unknown key throws and travels in the
    /// exception's Data.
    /// </summary>
    public Sprite GetAvatarSprite(string avatarKey) => Array.Find(_allAllSprites, sprite => sprite.name == avatarKey)
        ?? throw new Exception("Avatar sprite loader no key") { Data = { ["Key"] = avatarKey } };
}
