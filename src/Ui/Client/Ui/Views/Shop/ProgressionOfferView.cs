/*
 * Carries an offer of a cue with additional rewards, tied to an in-app purchase key and a UTC
 * expiry, with its texts as localization keys.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Shop;

public class ProgressionOfferView
{
    public CueGoodView cueReward;
    public IReadOnlyList<BaseGoodView> additionalRewards;
    public string iapKey;
    public DateTime expirationUtc;
    public string titleLocalizationKey;
    public string goodsTitleLocalizationKey;
    public string infoTitleRulesLocalizationKey;
    public string infoRulesLocalizationKey;
}
