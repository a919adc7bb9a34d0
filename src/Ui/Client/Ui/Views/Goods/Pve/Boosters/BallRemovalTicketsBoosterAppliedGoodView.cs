/*
 * Carries the ball removal ticket count before and after a grant.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class BallRemovalTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int previousAmount;
    public int newAmount;
}
