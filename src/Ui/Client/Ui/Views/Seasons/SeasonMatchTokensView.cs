/*
 * Carries the available match tokens against their maximum, with the points of a refill step.
 */
namespace Client.Ui.Views.Seasons;

public class SeasonMatchTokensView
{
    public int availableCount;
    public int maxCount;
    public int refillStepPoints;

    /// <summary>Null while nothing refills.</summary>
    public DateTime? finishRefillStepUtc;
}
