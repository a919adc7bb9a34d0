/*
 * Pairs the stages with the data for navigating among them.
 */
namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class StagesListView
{
    public StageView[] stages;
    public StagesNavigationView navigation;
}
