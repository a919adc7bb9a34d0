/*
 * Price of an in-app purchase, given by purchase id, not an amount.
 */
namespace Client.Ui.Views.Prices;

public class IapPriceView : IPriceView
{
    public string purchaseId;
}
