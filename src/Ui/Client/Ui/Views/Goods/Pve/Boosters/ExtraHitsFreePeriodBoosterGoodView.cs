/*
 * Describes a timed extra hits booster on offer by its length.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraHitsFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public TimeSpan duration;
}
