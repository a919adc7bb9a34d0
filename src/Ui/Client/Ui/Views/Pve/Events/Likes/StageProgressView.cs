/*
 * Shows tokens gathered towards one stage out of its maximum.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class StageProgressView
{
    public int stageIndex;
    public int currentTokens;
    public int maxTokens;
}
