/*
 * Joins the milestones with current and maximum points; two flags report progress separately.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class GeneralProgressRoadMapView
{
    public MilestoneView[] milestones;
    public int currentPoints;
    public int maxProgressPoints;
    public bool hasCurrentPointsPositiveProgress;
    public bool hasMaxPointsProgress;
}
