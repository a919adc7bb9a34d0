/*
 * Carries the reward of one episode's collection and its state to the widgets.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.EpisodeBallsCollectionReward;

public class CollectionRewardView
{
    public string episodeKey;
    public bool readyToCollect;
    public bool collected;
    public BaseGoodView good;
}
