/*
 * Gathers the check-in's minor rewards, the progress towards major ones and the countdown.
 */
namespace Client.Ui.Views.DailyCheckIn;

public class DailyCheckInView
{
    public int rewardLineIndex;
    public BaseRewardView[] minorRewards;
    public MajorRewardProgressView[] majorRewardProgressViews;
    public CountdownTimerView countdownTimerView;
}
