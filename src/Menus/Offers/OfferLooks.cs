using Art.Rewards;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Offers.OffersConstructor;
using Client.Ui.Offers.OffersConstructor.Widgets;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Orvex;
using SkiaSharp;

namespace Client.Ui.Offers;

/// <summary>The card of each offer, by the offer's key.</summary>
public static class OfferLooks
{
    public const string StarterPack = "starter_pack";
    public const string HardOffer = "hard_offer";
    public const string BankruptcyOffer = "bankruptcy_offer";
    public const string SeasonOffer = "season_pass";

    public static readonly SKColor wine = new(0xFF6B2D3C);

    private const string Folder = "Prefabs/Widgets/Offers/";

    private static readonly Dictionary<string, (SKColor color, string icon)> _posters = new()
    {
        ["velvet"] = (new(0xFF672C52), "cue plum"),
        ["comet"] = (Palette.challenge, "cue azure"),
        ["regent"] = (new(0xFF3A3C78), "cue honey"),
        ["midweek"] = (Palette.dailyRack, "glove champion"),
        ["weekend"] = (new(0xFF0F4F5E), "bag"),
        ["new_month"] = (new(0xFF5E4420), "calendar"),
    };

    public static void Define(Resources resources)
    {
        Define(StarterPack, _ => new StarterPack.OfferCardWidget());
        Define(HardOffer, _ => new HardOffer.OfferCardWidget());
        Define(BankruptcyOffer, _ => new BankruptcyOffer.OfferCardWidget());
        Define(SeasonOffer, _ => new SeasonOffer.OfferCardWidget());
        Define("velvet", color => new ProgressionOffer.OfferCardWidget(color, "VelvetOfferSlogan"));
        Define("comet", color => new ProgressionOffer.OfferCardWidget(color, "CometOfferSlogan"));
        Define("regent", color => new ProgressionOffer.OfferCardWidget(color, "RegentOfferSlogan"));
        Define("midweek", color => new CoreParametersBoostersOffer.OfferCardWidget(color));
        Define("weekend", color => new TimeOfferWidget(color, "WeekendOfferSlogan", () =>
        [
            new("friday", "WeekendOfferFriday", Rarity.Common, ["gems 2"], () => [new FillableHardCurrencyGoodWidget(), new FillableSoftCurrencyGoodWidget()]),
            new("saturday", "WeekendOfferSaturday", Rarity.Rare, ["gems 4"],
                () => [new FillableHardCurrencyGoodWidget(), new FillableLootBoxPackGoodWidget { key = "gold" }]),
            new("sunday", "WeekendOfferSunday", Rarity.Epic, ["gems 6"], () =>
                [new FillableHardCurrencyGoodWidget(), new FillableLootBoxGoodWidget { key = "diamond" }, new FillableCoreParametersBoosterGoodWidget()]),
        ]));
        Define("new_month", color => new TimeOfferWidget(color, "NewMonthOfferSlogan", () =>
        [
            new("hamper", "NewMonthOfferHamper", Rarity.Premium, ["coins 4", "lootbox platinum", "gems 4"], () =>
            [
                new FillableHardCurrencyGoodWidget(), new FillableSoftCurrencyGoodWidget(), new FillableLootBoxPackGoodWidget { key = "platinum" },
                new FillableCoreParametersBoosterGoodWidget(), new FillableAssistantEnergyTokensGoodWidget(),
            ]),
        ]));

        void Define<T>(string offerKey, Func<SKColor, T> make) where T : BaseOfferCardWidget => resources.Define(Folder + offerKey, () =>
        {
            Nodes.Original(() => make(_posters.GetValueOrDefault(offerKey).color), out var card);
            return card;
        });
    }

    public static T Load<T>(string offerKey, string name = "OfferCardWidget") where T : BaseOfferCardWidget =>
        Engine.current.resources.Load<T>(Folder + offerKey) ?? throw new Exception($"{name} not found") { Data = { ["OfferKey"] = offerKey } };

    public static Sprite GetBanner(string offerKey) => new OfferBanner(_posters[offerKey].color, _posters[offerKey].icon).ToSprite();
}

/// <summary>For the gallery.</summary>
internal static class OfferExamples
{
    public static OfferTerms terms =>
        new(new() { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(47)) }, new GoodExamples.FixedPrice("€2.00"), true);

    public static T Good<T>() where T : BaseGoodView => GoodExamples.promised.OfType<T>().First();
}
