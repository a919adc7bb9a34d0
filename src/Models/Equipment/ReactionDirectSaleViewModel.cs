/*
 * Makes the product view of a reaction on direct sale and checks whether the player can pay for
 * it, in hard or soft currency.
 */
using Client.Player;
using Client.Ui.Views.Prices;
using Client.Ui.Views.ReactionsDirectSale;
using Common.GameplayProtocols.Player.Prices;

namespace Client.ViewModels.ReactionDirectSale;

public sealed class ViewModel(IPlayer player, Goods.ViewModel goodsViewModel, Prices.ViewModel pricesViewModel)
{
    /// <summary>None for a reaction that isn't on sale.</summary>
    public DirectSaleProductView? GetProduct(string reactionKey) => !player.reactionDirectSaleModel.products.TryGetValue(reactionKey, out var product) ? null : new()
    {
        good = goodsViewModel.GetView(product.good),
        price = (ICurrencyPriceView)pricesViewModel.ConvertClientToView(product.price),
        enoughCurrency = IsEnoughCurrencyToBuy(reactionKey)
    };

    /// <summary>
    /// The reaction must be on sale, or the lookup throws; GetProduct calls this only after finding
    /// the product. An amount equal to the price is enough. A price in anything else throws.
    /// </summary>
    public bool IsEnoughCurrencyToBuy(string reactionKey) => player.reactionDirectSaleModel.products[reactionKey].price switch
    {
        HardCurrencyClientPrice gems => player.hardCurrencyModel.amount >= gems.amount,
        SoftCurrencyClientPrice chips => player.softCurrencyModel.amount >= chips.amount,
        _ => throw new Exception("ReactionDirectSale: Unknown price type")
    };
}
