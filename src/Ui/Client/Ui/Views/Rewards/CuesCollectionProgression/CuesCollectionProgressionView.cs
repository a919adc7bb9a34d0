/*
 * Joins the two panels of cue collection progress: rank and stages.
 */
namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class CuesCollectionProgressionView
{
    public RankPanelView rankPanel;
    public StagesPanelView stagesPanel;
}
