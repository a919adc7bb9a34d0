/*
 * Carries the energy ticket count before and after a grant.
 */
namespace Client.Ui.Views.Goods.Pve;

public class EnergyTicketsAppliedGoodView : BaseAppliedGoodView
{
    public int previousAmount;
    public int newAmount;
}
