/*
 * Carries the closed pocket removal ticket count before and after a grant.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class RemoveClosedPocketTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public int previousAmount;
    public int newAmount;
}
