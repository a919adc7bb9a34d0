/*
 * Describes a free energy period on offer by its length alone.
 */
namespace Client.Ui.Views.Goods.Pve;

public class EnergyFreePeriodGoodView : BaseGoodView
{
    public TimeSpan duration;
}
