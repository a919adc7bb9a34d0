/*
 * Lets callers check that an avatar key exists before fetching its prefab.
 */
using Orvex;

namespace Common.AnimatedAvatarLoader;

public interface IModel
{
    bool ExistsAvatar(string avatarKey);

    SceneObject GetAvatarPrefab(string avatarKey);
}
