/*
 * State in which balls are still counted towards the required number.
 */
namespace Client.Ui.Views.PottedBallsReward;

public class CollectingPottedBallsView : BaseView
{
    public int pottedBallsCount;
    public int requiredBallsCount;
}
