using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Shop;

public abstract class BaseOfferView
{
    public DateTime expirationUtc;
    public string titleLocalizationKey;
    public string infoRulesLocalizationKey;
}

/// <summary>Of the gem offer and of the bankruptcy offer.</summary>
public class AmountOfferView : BaseOfferView
{
    public string amountText;
    public string profitText;
}

public class StarterPackOfferView : BaseOfferView
{
    public int assistantEnergyCount;
    public int coreParametersBoostersCount;
    public int spinWheelTicketsCount;
    public int spinWheelPremiumTicketsCount;
    public long hardCurrencyAmount;
}

public class ProgressionOfferView : BaseOfferView
{
    public CueGoodView cueReward;
    public IReadOnlyList<BaseGoodView> additionalRewards;
}

public class CoreParametersBoostersOfferView : BaseOfferView
{
    /// <summary>By the key of the bundle.</summary>
    public Dictionary<string, Bundle> bundles;

    public class Bundle
    {
        public CoreParametersBoosterGoodView primeGoodView;
        public LootBoxGoodView? lootBoxGoodView;
        public string titleLocalizationKey;
    }
}

public class TimeOfferItemView
{
    public BaseGoodView[] goodViews;
    public GoodsInfo goodsInfo;

    /// <summary>The texts of the dialog that describes the item.</summary>
    public class GoodsInfo
    {
        public string goodsInfoTitleLocalizationKey;
        public string goodsInfoRulesTitleLocalizationKey;
        public string goodsInfoRulesDescriptionLocalizationKey;
        public string goodsInfoDescriptionLocalizationKey;
    }
}
