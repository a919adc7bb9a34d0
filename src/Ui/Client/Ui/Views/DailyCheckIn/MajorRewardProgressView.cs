/*
 * Pairs a major reward with progress counted against a maximum.
 */
namespace Client.Ui.Views.DailyCheckIn;

public class MajorRewardProgressView
{
    public BaseRewardView majorReward;
    public int rewardNumber;
    public int maxProgress;
    public int currentProgress;
}
