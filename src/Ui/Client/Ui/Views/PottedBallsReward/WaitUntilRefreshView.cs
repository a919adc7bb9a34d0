/*
 * State in which the player waits, with a live time left.
 */
namespace Client.Ui.Views.PottedBallsReward;

public class WaitUntilRefreshView : BaseView
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
}
