/*
 * Describes a timed ball removal booster by its duration, not count.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class BallRemovalFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public TimeSpan duration;
}
