/*
 * Describes ball removal tickets on offer, counted by amount, not time.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class BallRemovalTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}
