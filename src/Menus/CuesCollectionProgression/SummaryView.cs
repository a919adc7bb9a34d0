namespace Client.Ui.Views.CuesCollectionProgression;

public class SummaryView
{
    public int currentRewardLevel;
    public int currentRewardPoints;
    public int nextRewardRequiredPoints;
    public int availableToCollectRewards;
    public bool displayBadge;
}
