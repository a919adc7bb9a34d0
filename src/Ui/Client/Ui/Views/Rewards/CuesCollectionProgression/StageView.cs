/*
 * Describes one stage of cue collection progress: its reward, the points it takes and whether the
 * reward was taken.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Rewards.CuesCollectionProgression;

public class StageView
{
    public BaseGoodView rewardView;
    public RewardState rewardState;
    public int stageIndex;
    public int stageLevelNumber;
    public int pointsToUnlock;

    /// <summary>
    /// Locked is 0, so an unset field reads as a locked stage.
    /// </summary>
    public enum RewardState
    {
        Locked,
        ReadyToCollect,
        Collected,
    }
}
