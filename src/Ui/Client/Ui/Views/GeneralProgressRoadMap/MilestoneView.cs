/*
 * Shares availability, required points and level; subclasses tell the kind.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public abstract class MilestoneView
{
    public bool isAvailable;
    public int requiredPoints;
    public int level;
}
