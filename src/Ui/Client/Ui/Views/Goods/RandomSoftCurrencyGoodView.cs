/*
 * Describes soft currency whose amount is given as a range.
 */
namespace Client.Ui.Views.Goods;

public class RandomSoftCurrencyGoodView : BaseGoodView
{
    public long minAmount;
    public long maxAmount;
}
