using Common.AvatarProvider;
using Orvex;

namespace Common.AvatarWidget;

public sealed class AnimatedAvatarWidget : KelvoBehavior
{
    private RectTransform _root;
    private SceneObject? _animatedAvatar;

    public void Fill(AnimatedAvatarProvider animatedAvatarProvider)
    {
        _animatedAvatar?.Destroy();
        _animatedAvatar = animatedAvatarProvider.avatarPrefab.Instantiate(_root);
    }

    protected override Node Build() => Nodes.Box().As(out _root);
}
