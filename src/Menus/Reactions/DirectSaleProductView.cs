using Client.Ui.Views.Goods.Reaction;
using Client.Ui.Views.Prices;

namespace Client.Ui.Views.ReactionsDirectSale;

public class DirectSaleProductView
{
    public ReactionGoodView good;
    public ICurrencyPriceView price;
    public bool enoughCurrency;
}
