/*
 * Gives one token count; the applied counterpart has two.
 */
namespace Client.Ui.Views.Goods;

public class AssistantsEnergyTokensGoodView : BaseGoodView
{
    public int count;
}
