/*
 * Gives the energy as one count, without an earlier value.
 */
namespace Client.Ui.Views.Goods;

public class AssistantAdditionalEnergyAppliedGoodView : BaseAppliedGoodView
{
    public int energyCount;
}
