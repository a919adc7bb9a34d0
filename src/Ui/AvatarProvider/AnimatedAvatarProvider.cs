/*
 * Fetches the prefab once, at construction; with AnimatedAvatarLoader behind it, an unknown key
 * throws there.
 */
using Orvex;

namespace Common.AvatarProvider;

public sealed class AnimatedAvatarProvider(AnimatedAvatarLoader.IModel animatedAvatarLoaderModel, string avatarKey) : IAvatarProvider
{
    public bool needBadge => false;
    public SceneObject avatarPrefab { get; } = animatedAvatarLoaderModel.GetAvatarPrefab(avatarKey);
    public string avatarKey { get; } = avatarKey;
}
