/*
 * Describes a timed extra accuracy booster by its length, not count.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraAccuracyFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public TimeSpan duration;
}
