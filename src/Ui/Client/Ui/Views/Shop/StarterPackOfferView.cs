/*
 * Carries the contents of a starter pack as amounts of energy, boosters, two kinds of wheel
 * tickets and hard currency, with a UTC expiry and localization keys.
 */
namespace Client.Ui.Views.Shop;

public class StarterPackOfferView
{
    public DateTime expirationUtc;
    public int assistantEnergyCount;
    public int coreParametersBoostersCount;
    public int spinWheelTicketsCount;
    public int spinWheelPremiumTicketsCount;
    public string titleLocalizationKey;
    public string goodsTitleLocalizationKey;
    public string infoTitleRulesLocalizationKey;
    public string infoRulesLocalizationKey;
    public long hardCurrencyAmount;
}
