/*
 * Carries an offer of booster bundles that expires at a UTC time, with localization keys for its
 * texts. Each bundle joins a main booster good and a loot box with buffs, an in-app purchase price
 * and its own title key.
 */
using Client.Ui.Views.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace Client.Ui.Views.Shop;

public class CoreParametersBoostersOfferView
{
    public DateTime expirationUtc;

    /// <summary>By the key of the bundle.</summary>
    public Dictionary<string, Bundle> bundles;

    public bool isWatched;
    public string infoTitleLocalizationKey;
    public string goodsTitleLocalizationKey;
    public string infoTitleRulesLocalizationKey;
    public string infoRulesLocalizationKey;

    public class Bundle
    {
        public CoreParametersBoosterGoodView primeGoodView;
        public LootBoxGoodView lootBoxGoodView;
        public BuffView[] buffs;
        public IapClientPrice iapClientPrice;
        public string titleLocalizationKey;
    }
}
