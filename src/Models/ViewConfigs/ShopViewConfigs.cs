using System.Text;
using Art.Icons;
using Art.Theme;
using Client.Ui.Offers;
using Orvex;
using SkiaSharp;
using Ui.Templates;

namespace Client.ViewConfigs.Shop;

public sealed class ViewConfig
{
    public CurrencySectionViewConfig currencySectionViewConfig { get; } = new();
    public OffersSectionViewConfig offersSectionViewConfig { get; } = new();
}

/// <summary>Its lists go by the index of the server's slot or pack.</summary>
public sealed class CurrencySectionViewConfig
{
    public Gradient softCardGradient { get; } = Ground(Palette.azure.Darker(8));
    public Gradient softCardAdGradient { get; } = Ground(Palette.fern.Darker(8));
    public SoftSale[] adSoftSales { get; } = [new(Icons.Sprite("coins 1"), "PromotionAd"), new(Icons.Sprite("coins 2"), "PromotionAd")];
    public SoftSale[] hardSoftSales { get; } = [.. Enumerable.Range(1, 4).Select(pack => new SoftSale(Icons.Sprite($"coins {pack + 2}"), $"ChipPack{pack}"))];
    public Gradient hardCurrencyItemCardGradient { get; } = Ground(Palette.violet);
    public Sprite[] hardCurrencyItems { get; } = [.. Enumerable.Range(1, 6).Select(size => Icons.Sprite($"gems {size}"))];

    private static Gradient Ground(SKColor color) => new(color.Lighter(14).ToColor(), color.Lighter(24).ToColor());

    public sealed record SoftSale(Sprite sprite, string titleLocalizationKey);
}

/// <summary>The texts and the order of the offers. Their cards stand in <see cref="OfferLooks"/>, under the same keys.</summary>
public sealed class OffersSectionViewConfig
{
    public Offer[] progressionOffers { get; } = [new("velvet", "VelvetOffer"), new("comet", "CometOffer"), new("regent", "RegentOffer")];
    public Offer[] coreParametersBoostersOffers { get; } = [new("midweek", "BoostersOfferBundle") { infoRulesLocalizationKey = "BoostersOfferRules" }];
    public Offer starterPackOffer { get; } = new(OfferLooks.StarterPack, "PromotionStarterPack");
    public HardOffer hardOffer { get; } = new(salePercentByTier: [40, 44, 47]);

    public BankruptcyOffer bankruptcyOffer { get; } = new(profitByClub:
        [[40, 40, 30], [75, 75, 60], [110, 110, 95], [110, 110, 95], [110, 110, 95], [110, 110, 95]]);

    public TimeOffer[] timeOffers { get; } =
    [
        new("weekend", "WeekendOffer", [new("friday", "WeekendOffer"), new("saturday", "WeekendOffer"), new("sunday", "WeekendOffer")]),
        new("new_month", "NewMonthOffer", [new("hamper", "NewMonthOffer")]),
    ];

    /// <summary>The highest stands first in the shop. An offer without one isn't shown there.</summary>
    public SortingPriority[] sortingPriorities { get; } =
    [
        new(90, OfferLooks.BankruptcyOffer), new(80, OfferLooks.StarterPack), new(70, "regent"), new(60, "comet"), new(50, "velvet"),
        new(40, OfferLooks.HardOffer), new(30, "new_month"), new(20, "weekend"), new(10, "midweek"),
    ];

    public enum HeaderLocation
    {
        None = 0,
        Widget = 1,
        Menu = 2,
    }

    public record Offer(string offerKey, string titleLocalizationKey)
    {
        public string infoRulesLocalizationKey { get; init; } = "OfferRules";
    }

    /// <param name="rewardText">A format for the gems.</param>
    public sealed record HardOffer(int[] salePercentByTier, string profitTextLocalizationKey = "OfferProfit", string rewardText = "{0:N0}")
        : Offer(OfferLooks.HardOffer, "PromotionHardOffer");

    /// <param name="profitByClub">In percent, by club and then by tier.</param>
    public sealed record BankruptcyOffer(int[][] profitByClub, string profitTextLocalizationKey = "OfferProfit")
        : Offer(OfferLooks.BankruptcyOffer, "PromotionBankruptcy");

    /// <param name="headerLocation">Of the countdown and the gift's button, in the lobby.</param>
    public sealed record TimeOffer(
        string offerKey, string offerTitleLocalizationKey, TimeOffer.Item[] items, HeaderLocation headerLocation = HeaderLocation.Widget)
    {
        public sealed record Item(
            string itemKey, string goodsInfoTitleLocalizationKey, string goodsInfoRulesTitleLocalizationKey = "OfferRulesTitle",
            string goodsInfoRulesDescriptionLocalizationKey = "TimeOfferRules", string goodsInfoDescriptionLocalizationKey = "GetGoodsTitle");
    }

    public sealed record SortingPriority(int priority, string offerKey);
}

/// <summary>For the tests over configurations: adds a line for each fault of the bankruptcy offer's entry.</summary>
public static class BankruptcyOfferValidator
{
    private const string Name = "BankruptcyOfferViewConfig";

    public static void Validate(
        OffersSectionViewConfig.BankruptcyOffer offer, Common.GameplayConfigs.Player.BankruptcyOffer.ConfigModel offers,
        Common.View.Configs.Validators.LocalizationKeys.Validator texts, Common.GameplayConfigs.Player.Clubs.ConfigModel clubs, StringBuilder errors)
    {
        texts.ValidateExistKey(offer.titleLocalizationKey, errors, $"{Name}: titleLocalizationKey");
        texts.ValidateExistKey(offer.infoRulesLocalizationKey, errors, $"{Name}: infoRulesLocalizationKey");
        texts.ValidateExistKey(offer.profitTextLocalizationKey, errors, $"{Name}: profitTextLocalizationKey");
        if (offer.profitByClub.Length != clubs.items.Length)
            errors.AppendLine($"{Name}: profitByClub length must be equal to clubs count. Current length '{offer.profitByClub.Length}'");
        foreach (var (clubIndex, profitByTier) in offer.profitByClub.Index())
        {
            if (profitByTier.Length != offers.payabilityTiersCount)
                errors.AppendLine($"{Name}: profits count for each club must be equal to payability tiers count. Club index '{clubIndex}'");
            foreach (var (tier, _) in profitByTier.Index().Where(profit => profit.Item < 1))
                errors.AppendLine($"{Name}: profit must be positive. Club index '{clubIndex}', tier index '{tier}'");
        }
    }
}
