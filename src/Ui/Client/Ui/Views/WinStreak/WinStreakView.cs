/*
 * Carries the win streak rewards and the UTC time of the finish.
 */
namespace Client.Ui.Views.WinStreak;

public class WinStreakView
{
    public BaseRewardView[] rewardViews;
    public DateTime finishUtc;
}
