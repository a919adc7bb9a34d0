/*
 * Describes season tokens on offer by their number alone.
 */
namespace Client.Ui.Views.Goods;

public class SeasonTokenGoodView : BaseGoodView
{
    public long count;
}
