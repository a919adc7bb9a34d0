/*
 * Base of the win streak rewards: a state, a key and the streak index that unlocks it; subclasses
 * add the goods.
 */
namespace Client.Ui.Views.WinStreak;

public abstract class BaseRewardView
{
    public State state;
    public int streakIndexToUnlock;
    public string rewardKey;

    public enum State
    {
        Locked,
        ReadyToCollect,
        Collected,
    }
}
