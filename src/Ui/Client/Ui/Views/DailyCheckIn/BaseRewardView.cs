/*
 * Gives a reward its index and state; GoodRewardView adds the goods.
 */
using Common.DataTypes;

namespace Client.Ui.Views.DailyCheckIn;

public class BaseRewardView
{
    public int rewardIndex;
    public RewardState rewardState;
}
