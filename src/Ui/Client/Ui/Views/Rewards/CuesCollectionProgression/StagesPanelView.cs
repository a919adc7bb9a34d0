/*
 * Carries a list of stages together with a current count of points.
 */
namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class StagesPanelView
{
    public StagesListView stagesList;
    public int currentPoints;
}
