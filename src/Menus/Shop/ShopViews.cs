using Client.Ui.Views.Badges;
using Client.Ui.Views.Goods;
using Common.Ui.Widgets.Prices;
using Orvex;

namespace Client.Ui.Views.Shop;

public class BadgesCounterView
{
    public BadgesCount cuesBadgesCount;
    public BadgesCount softCurrencyBadgesCount;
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
