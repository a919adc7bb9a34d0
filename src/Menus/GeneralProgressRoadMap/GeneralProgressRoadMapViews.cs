/*
 * Holds the plain data for the road map, without behaviour. The type of a milestone is itself
 * information: the road's widget picks slot, title and logo by it, so a new kind of feature needs
 * its own case there.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.GeneralProgressRoadMap;

public abstract class MilestoneView
{
    public bool isAvailable;
    public int requiredPoints;
    public int level;
}

public class EventMilestoneView : MilestoneView
{
    /// <summary>
    /// 0 and 1 have a title and logo; the feature widget's Fill throws for other values.
    /// </summary>
    public int eventIndex;
}

public class GeneralProgressRoadMapView
{
    public MilestoneView[] milestones;
    public int currentPoints;
    public int maxProgressPoints;
    public bool hasCurrentPointsPositiveProgress;
    public bool hasMaxPointsProgress;
}

public class GoodMilestoneView : MilestoneView
{
    public BaseGoodView goodView;
    public bool isCollected;
}

public class SeasonMilestoneView : MilestoneView;

public class SummaryView
{
    public int currentMilestone;
    public int points;
    public int nextMilestoneRequiredPoints;
    public int availableToCollectRewards;
    public bool displayBadge;
}

public class VipBrawlMilestoneView : MilestoneView;

public class WinStreakMilestoneView : MilestoneView;
