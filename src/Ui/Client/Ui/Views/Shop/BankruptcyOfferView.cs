/*
 * Carries an offer of soft currency: its UTC expiry, amount and profit as finished texts, the rest
 * as localization keys.
 */
namespace Client.Ui.Views.Shop;

public class BankruptcyOfferView
{
    public DateTime expirationUtc;
    public string titleLocalizationKey;
    public string goodsTitleLocalizationKey;
    public string infoTitleRulesLocalizationKey;
    public string infoRulesLocalizationKey;
    public string softCurrencyAmountText;
    public string profitText;
}
