/*
 * Holds a club's avatar reward and whether it has been collected.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.ClubMaxProgressRewards;

public class AvatarRewardView
{
    public AvatarGoodView good;
}

public class ClubMaxProgressRewardsView
{
    public bool collected;
    public AvatarRewardView avatar;
}
