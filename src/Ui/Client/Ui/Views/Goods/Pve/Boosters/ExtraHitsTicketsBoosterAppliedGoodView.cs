/*
 * Carries the extra hits ticket count before and after a grant.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraHitsTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int previousAmount;
    public int newAmount;
}
