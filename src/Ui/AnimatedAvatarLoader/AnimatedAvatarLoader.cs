/*
 * Finds avatar prefabs by name in an array copied from the config at construction. Both questions
 * go through one search from the front, so the first of two equal names wins, and case counts.
 * Existence answers false for an unknown key, while fetching throws with the key in the
 * exception's data.
 */
using Common.View.Configs;
using Orvex;

namespace Common.AnimatedAvatarLoader;

public interface IModel
{
    bool ExistsAvatar(string avatarKey);

    SceneObject GetAvatarPrefab(string avatarKey);
}

/// <summary>The originals of the game's own animated avatars.</summary>
public sealed class AnimatedAvatarLoader(AvatarsConfig avatarsConfig) : IModel
{
    private readonly SceneObject[] _animatedAvatarPrefabs = [.. avatarsConfig.animatedAvatarPrefabs];

    public IModel model => this;

    public bool ExistsAvatar(string avatarKey) => Find(avatarKey) != null;

    public SceneObject GetAvatarPrefab(string avatarKey) => Find(avatarKey)
        ?? throw new Exception("Animated avatar loader has no key") { Data = { ["Key"] = avatarKey } };

    private SceneObject? Find(string avatarKey) => Array.Find(_animatedAvatarPrefabs, prefab => prefab.name == avatarKey);
}
