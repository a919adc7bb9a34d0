/*
 * Carries an offer of hard currency: its UTC expiry, amount and profit as finished texts, the rest
 * as localization keys.
 */
namespace Client.Ui.Views.Shop;

public class HardOfferView
{
    public DateTime expirationUtc;
    public string titleLocalizationKey;
    public string goodsTitleLocalizationKey;
    public string infoTitleRulesLocalizationKey;
    public string infoRulesLocalizationKey;
    public string hardCurrencyAmountText;
    public string profitText;
}
