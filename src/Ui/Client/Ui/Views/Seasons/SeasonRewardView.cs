/*
 * Carries one season reward and the flags that decide whether it can be collected.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Seasons;

public class SeasonRewardView
{
    public BaseGoodView goodView;
    public bool isCue;
    public bool isPremium;
    public bool isPass;
    public bool isLockedByPass;
    public bool isReached;
    public bool isCollected;

    /// <summary>
    /// Worked out on each read, so it follows the flags: a reached, uncollected reward still gives
    /// false while the pass locks it.
    /// </summary>
    public bool isCollectionAvailable => isReached && !isCollected && !isLockedByPass;
}
