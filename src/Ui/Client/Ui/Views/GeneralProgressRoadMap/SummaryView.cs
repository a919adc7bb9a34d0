/*
 * Condenses the road map to a few numbers and a badge flag.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class SummaryView
{
    public int currentMilestone;
    public int points;
    public int nextMilestoneRequiredPoints;
    public int availableToCollectRewards;
    public bool displayBadge;
}
