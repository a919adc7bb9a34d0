/*
 * Describes reverse step tickets on offer by one icon and amount.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ReverseStepTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}
