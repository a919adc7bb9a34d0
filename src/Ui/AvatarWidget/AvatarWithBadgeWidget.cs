using Common.AvatarProvider;
using Orvex;

namespace Common.AvatarWidget;

/// <summary>Marks pictures that come from outside the game.</summary>
public sealed partial class AvatarWithBadgeWidget : AvatarWidget
{
    private SceneObject _badgeGo;

    protected override void RefreshAvatar(IAvatarProvider newAvatarProvider)
    {
        base.RefreshAvatar(newAvatarProvider);
        _badgeGo.SetActive(newAvatarProvider.needBadge);
    }
}
