/*
 * Adds an event index to a milestone's points, level and availability.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class EventMilestoneView : MilestoneView
{
    public int eventIndex;
}
