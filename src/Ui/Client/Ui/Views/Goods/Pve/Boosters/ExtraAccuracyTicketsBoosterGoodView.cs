/*
 * Describes extra accuracy tickets on offer, counted by amount, not time.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraAccuracyTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}
