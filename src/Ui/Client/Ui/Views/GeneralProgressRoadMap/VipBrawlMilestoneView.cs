/*
 * Marks a VIP brawl milestone by type, without an event index.
 */
namespace Client.Ui.Views.GeneralProgressRoadMap;

public class VipBrawlMilestoneView : MilestoneView;
