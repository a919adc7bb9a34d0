/*
 * Describes soft currency as a good by its amount of change.
 */
namespace Client.Ui.Views.Goods;

public class SoftCurrencyGoodView : BaseGoodView
{
    public long delta;
}
