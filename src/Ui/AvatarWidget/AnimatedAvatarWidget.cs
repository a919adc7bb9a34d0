/*
 * Keeps one instance of an avatar prefab below its root and replaces it when another prefab is
 * given.
 */
using Common.AvatarProvider;
using Orvex;

namespace Common.AvatarWidget;

public sealed class AnimatedAvatarWidget : KelvoBehavior
{
    private RectTransform _root;
    private SceneObject? _prefab;
    private SceneObject? _animatedAvatar;

    /// <summary>The avatar that is shown already goes on with its animation.</summary>
    public void Fill(AnimatedAvatarProvider animatedAvatarProvider)
    {
        if (_prefab == animatedAvatarProvider.avatarPrefab)
            return;
        // The old instance goes first, so there is never more than one; before the first Fill
        // there is none.
        _animatedAvatar?.Destroy();
        _animatedAvatar = (_prefab = animatedAvatarProvider.avatarPrefab).Instantiate(_root);
    }

    protected override Node Build() => Nodes.Box().As(out _root);
}
