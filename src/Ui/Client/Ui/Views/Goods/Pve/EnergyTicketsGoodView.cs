/*
 * Describes energy tickets on offer by their number, without an icon.
 */
namespace Client.Ui.Views.Goods.Pve;

public class EnergyTicketsGoodView : BaseGoodView
{
    public int amount;
}
