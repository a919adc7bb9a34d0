/*
 * Wraps the avatar good that serves as a maximum-progress reward.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.ClubMaxProgressRewards;

public class AvatarRewardView
{
    public AvatarGoodView good;
}
