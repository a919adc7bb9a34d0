/*
 * Marks a win streak milestone by type, adding no data.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class WinStreakMilestoneView : MilestoneView;
