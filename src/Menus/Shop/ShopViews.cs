using Client.Ui.Views.Badges;
using Client.Ui.Views.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Ui.Widgets.Prices;
using Orvex;

namespace Client.Ui.Views.Shop;

public class BadgesCounterView
{
    public BadgesCount cuesBadgesCount;
    public BadgesCount softCurrencyBadgesCount;
}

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

public class BuffView
{
    public Sprite icon;
    public Gradient backgroundGradient;
    public int level;
    public bool isExtra;
}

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

public class HardCurrencyItemView
{
    public IIapPriceTextProvider iapPriceTextProvider;
    public HardCurrencyGoodView good;
    public HardCurrencyMultipliedItemView? multipliedItem;
    public Sprite icon;
    public Gradient cardGradient;

    /// <summary>The same pack while it gives more for its price.</summary>
    public class HardCurrencyMultipliedItemView
    {
        public HardCurrencyGoodView multipliedGood;
        public float multiplier;
    }
}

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

public class LootBoxItemView
{
    public long hardCurrencyPrice;
    public string titleLocalizationKey;
    public CanvasSkeleton lootBoxAnimationPrefab;
    public LootBoxGoodView lootBoxGood;
}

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

public enum SectionMode
{
    Currency = 100,
    Offers,
    CoreParametersBoosters,
    LootBoxes,
    Cues,
}

public abstract class SoftCurrencyBaseSlotView
{
    public int slotIndex;
    public long softAmount;
    public Sprite icon;
    public string titleLocalizationKey;
    public Gradient cardGradient;
}

/// <summary>Soft currency for watching an ad.</summary>
public class SoftCurrencyAdSlotView : SoftCurrencyBaseSlotView
{
    /// <summary>The time until the next ad may be watched; null when that is now.</summary>
    public IDynamicDataProvider<TimeSpan>? readyUtcProvider;

    public bool hasAvailableAd;
}

/// <summary>Soft currency for hard currency.</summary>
public class SoftCurrencyHardSlotView : SoftCurrencyBaseSlotView
{
    public long price;
}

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
