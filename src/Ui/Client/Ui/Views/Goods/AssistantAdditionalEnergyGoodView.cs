/*
 * Gives the energy as one count, like its applied counterpart.
 */
namespace Client.Ui.Views.Goods;

public class AssistantAdditionalEnergyGoodView : BaseGoodView
{
    public int energyCount;
}
