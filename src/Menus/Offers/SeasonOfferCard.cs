using Art.Theme;
using Client.Ui.Goods;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using static Client.Ui.Offers.OfferParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers.SeasonOffer;

/// <summary>The season's pass, by itself or with a head start.</summary>
public sealed class OfferCardWidget() : BaseOfferCardWidget(Palette.season), IOfferCard<OfferCardWidget.Context>, IExample
{
    private Text _cueNameText;
    private TextLocalization _offerBonusText;
    private IapPriceWidget _defaultPassIapPriceWidget;
    private IapPriceWidget _bundlePassIapPriceWidget;
    private UiInputClickRegistrator _buyDefaultPassClickRegistrator;
    private UiInputClickRegistrator _buyBundlePassClickRegistrator;
    private UiInputClickRegistrator _infoClickRegistrator;

    public IClickRegistrator buyDefaultPassClickRegistrator => _buyDefaultPassClickRegistrator;
    public IClickRegistrator buyBundlePassClickRegistrator => _buyBundlePassClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _infoClickRegistrator;

    /// <summary>Again when the store's prices have come.</summary>
    public void Prepare(Context context)
    {
        _cueNameText.text = context.cueName;
        _offerBonusText.Format(context.stagesCountInBundle);
        _defaultPassIapPriceWidget.SetPrice(new() { priceTextProvider = context.defaultPassIapPriceTextProvider });
        _bundlePassIapPriceWidget.SetPrice(new() { priceTextProvider = context.bundlePassIapPriceTextProvider });
    }

    public void ShowExample() => Prepare(new("Carousel", new GoodExamples.FixedPrice("€5.00"), new GoodExamples.FixedPrice("€10.00"), 10));

    protected override Node Build() => Showcase(
        Box(Thing("cue", 330, 60, 70), Thing("season card", 300, -40, 10), Thing("crown", 140, -120, 200, 16), Thing("gems 2", 170, 110, -140)),
        "SeasonOfferSlogan",
        InfoButton(OnDark, out _infoClickRegistrator),
        Column(
            Perk("gift", Text("SeasonOfferRewards", Heading)),
            Perk("cue", Column(Text("SeasonOfferCue", Small), Text("", Heading).As(out _cueNameText)).Align(Anchor.Left))).Stretch().Spacing(Space.Row),
        Choice(Text("SeasonOfferPass", Strong), out _defaultPassIapPriceWidget, out _buyDefaultPassClickRegistrator),
        Choice(Pattern("SeasonOfferBundle", Strong, out _offerBonusText), out _bundlePassIapPriceWidget, out _buyBundlePassClickRegistrator));

    private static Node Perk(string icon, Node words) =>
        Row(Icon(icon, 98), words.Width(0).Flex()).Style(Well).Padding(Space.Cards, 0).Spacing(Space.Cards).Height(0).Flex(1, 1);

    private static Node Choice(Node caption, out IapPriceWidget price, out UiInputClickRegistrator click) =>
        Column(caption.Style(Centered), BigButton(Pay, "", New(static () => new IapPriceWidget(Number), out price)).As(out click))
            .Stretch().Spacing(Space.Small).Width(0).Flex();

    public sealed record Context(
        string cueName, IIapPriceTextProvider defaultPassIapPriceTextProvider, IIapPriceTextProvider bundlePassIapPriceTextProvider, int stagesCountInBundle);
}
