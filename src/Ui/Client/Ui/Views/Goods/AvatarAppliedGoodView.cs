using Common.AvatarProvider;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Views.Goods;

public class AvatarAppliedGoodView : BaseAppliedGoodView
{
    public IAvatarProvider avatarProvider;
    public bool isNew;

    /// <summary>What the player got instead of an avatar already owned.</summary>
    public AppliedCompensation? compensation;
}
