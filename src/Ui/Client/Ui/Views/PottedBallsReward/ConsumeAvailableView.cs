/*
 * State in which the loot box can be taken; it needs no counters.
 */
namespace Client.Ui.Views.PottedBallsReward;

public class ConsumeAvailableView : BaseView;
