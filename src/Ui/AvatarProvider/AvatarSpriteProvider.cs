/*
 * Asks the loader for the picture once, at construction, so a key without a picture throws there
 * and not when shown.
 */
using Orvex;

namespace Common.AvatarProvider;

/// <summary>One of the game's own pictures.</summary>
public sealed class AvatarSpriteProvider(AvatarSpriteLoader.IModel avatarSpriteLoaderModel, string avatarKey) : IAvatarProvider
{
    public bool needBadge => false;
    public Sprite sprite { get; } = avatarSpriteLoaderModel.GetAvatarSprite(avatarKey);
    public string avatarKey { get; } = avatarKey;
}
