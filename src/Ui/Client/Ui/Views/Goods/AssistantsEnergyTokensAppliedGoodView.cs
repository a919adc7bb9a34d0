/*
 * Keeps both counts, so 3 before and 5 now show a gain of 2.
 */
namespace Client.Ui.Views.Goods;

public class AssistantsEnergyTokensAppliedGoodView : BaseAppliedGoodView
{
    public int previousCount;
    public int newCount;
}
