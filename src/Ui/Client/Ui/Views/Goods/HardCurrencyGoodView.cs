/*
 * Describes hard currency as a good by its amount of change.
 */
namespace Client.Ui.Views.Goods;

public class HardCurrencyGoodView : BaseGoodView
{
    public long delta;
}
