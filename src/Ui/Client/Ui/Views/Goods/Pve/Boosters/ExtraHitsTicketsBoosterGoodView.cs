/*
 * Describes extra hits tickets on offer, counted by amount, not time.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraHitsTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}
