/*
 * Carries an episode reward's points, flags and good to EpisodeRewardWidget, which picks its look
 * from them.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.EpisodeReward;

public class EpisodeRewardView
{
    public int currentPoints;
    public int targetPoints;
    public bool unlocked;
    public bool readyToCollect;
    public bool collected;
    public BaseGoodView good;
}
