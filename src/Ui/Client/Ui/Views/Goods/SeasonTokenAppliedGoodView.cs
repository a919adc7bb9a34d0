/*
 * Carries one season token amount, with no separate before and after.
 */
namespace Client.Ui.Views.Goods;

public class SeasonTokenAppliedGoodView : BaseAppliedGoodView
{
    public long amount;
}
