using Common.AvatarProvider;
using Orvex;

namespace Common.Ui.Views;

public class ProfileAvatarView
{
    public IAvatarProvider avatarProvider = null!;
    public Sprite? frame;
    public VipBrawlCrown? vipBrawlCrown;

    public class VipBrawlCrown
    {
        public SceneObject vipBrawlCrownPrefab = null!;
        public bool vipCrownFxActive;
    }
}
