/*
 * Carries a stage's index and its current tokens out of the maximum.
 */
namespace Client.Ui.Views.Seasons;

public class SeasonStageProgress
{
    public int stageIndex;
    public int currentTokens;
    public int maxTokens;
}
