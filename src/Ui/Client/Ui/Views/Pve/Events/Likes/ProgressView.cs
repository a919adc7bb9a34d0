namespace Client.Ui.Views.Pve.Events.Likes;

public class ProgressView
{
    public int totalPoints;
    public int points;
    public IReadOnlyList<int> uncollectedRewardsIndexes;
    public StageProgressView nextStageProgress;
    public bool hasCurrentPointsPositiveProgressOnPreview;
    public bool hasCurrentPointsPositiveProgressOnProgress;

    /// <summary>The points that the preview showed last, from which it counts up.</summary>
    public int currentPointsPositiveProgressOnPreview;

    /// <summary>The points that the progress screen showed last, from which it counts up.</summary>
    public int currentPointsPositiveProgressOnProgress;

    public bool finished => points == totalPoints;
}
