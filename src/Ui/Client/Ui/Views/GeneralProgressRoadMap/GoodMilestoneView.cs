/*
 * Adds a good and its collected flag to a milestone.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.GeneralProgressRoadMap;

public class GoodMilestoneView : MilestoneView
{
    public BaseGoodView goodView;
    public bool isCollected;
}
