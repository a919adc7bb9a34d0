/*
 * Describes closed pocket removal tickets on offer by icon and amount.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class RemoveClosedPocketTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}
