/*
 * Marks a season milestone by type; its data is the base's.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class SeasonMilestoneView : MilestoneView;
