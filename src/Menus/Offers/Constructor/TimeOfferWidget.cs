using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Offers.OffersConstructor.Widgets;
using Client.Ui.Views.Goods;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Offers.OffersConstructor;

[Original("Prefabs/Menus/OfferConstructorMenu")]
public sealed class OfferConstructorMenu : BaseOfferMenu, IMenu<OfferConstructorMenu.Context>
{
    private TimerWidget _timerWidget;
    private UiInputClickRegistrator _firstPurchaseClickRegistrator;

    public void Prepare(Context context)
    {
        Show(Texts.Get(context.titleLozalizationKey), SlotFiller.Create(context.timeOfferWidgetPrefab, context.timeOfferWidgetContext));
        _firstPurchaseClickRegistrator.sceneObject.SetActive(context.header is { firstIapGiftNeedShow: true });
        _timerWidget.sceneObject.parent!.SetActive(context.header != null);
        if (context.header != null)
            _timerWidget.Launch(context.header.countdownTimerContext);
    }

    public override void ShowExample()
    {
        var card = OfferLooks.Load<TimeOfferWidget>("weekend");
        Prepare(new(card, card.example with { optional = null }, "WeekendOffer", card.example.optional));
        base.ShowExample();
    }

    protected override Node Build() => OfferDialog(OfferParts.GiftButton(Other).As(out _firstPurchaseClickRegistrator), OfferParts.Countdown(out _timerWidget));

    public sealed record Context(TimeOfferWidget timeOfferWidgetPrefab, TimeOfferWidget.Context timeOfferWidgetContext, string titleLozalizationKey, Header? header);
}

/// <summary>Stands on the card, above it in the menu, or nowhere.</summary>
public sealed record Header(bool firstIapGiftNeedShow, CountdownTimerContext countdownTimerContext);

/// <summary>The card of a timed offer, with a place for each of its items.</summary>
public sealed class TimeOfferWidget(SKColor color, string sloganKey, Func<OfferItemWidget.Look[]> items)
    : BaseOfferWidget(color), IOfferCard<TimeOfferWidget.Context>, IExample
{
    private OfferItemWidget[] _offerItemWidgets;

    public override IEnumerable<IOfferEntry> entries => _offerItemWidgets;

    internal Context example => new(new(true, OfferExamples.terms.countdownTimerContext), _offerItemWidgets.ToDictionary(item => item.entryKey, item => item.example));

    public void Prepare(Context context)
    {
        foreach (var (itemKey, item) in context.itemContexts)
            _offerItemWidgets.First(widget => widget.entryKey == itemKey).Fill(item);
        Show(context.optional?.countdownTimerContext, context.optional is { firstIapGiftNeedShow: true });
    }

    public void ShowExample() => Prepare(example);

    protected override Node Build()
    {
        var looks = items();
        return Shelf(sloganKey, Row(Many(looks.Length, i => new OfferItemWidget(looks[i]), out _offerItemWidgets)));
    }

    public sealed record Context(Header? optional, IReadOnlyDictionary<string, OfferItemWidget.Context> itemContexts);
}

public sealed class OfferItemWidget(OfferItemWidget.Look look) : KelvoBehavior, IOfferEntry
{
    private FillableGoodWidget[] _goodWidgets;
    private UniversalPriceWidget _buyButtonPriceWidget;
    private UiInputClickRegistrator _buyOfferClickRegistrator;
    private SceneObject _boughtGo;
    private UiInputClickRegistrator _goodsInfoClickRegistrator;
    private PingPongAnimationController _pingPongAnimationController;

    public string entryKey => look.offerItemKey;
    public IClickRegistrator buyClickRegistrator => _buyOfferClickRegistrator;
    public IClickRegistrator infoClickRegistrator => _goodsInfoClickRegistrator;

    internal Context example => new(new IapPriceView { priceTextProvider = OfferExamples.terms.iapPriceTextProvider }, Array.ConvertAll(_goodWidgets, GetExample));

    public void Fill(Context context)
    {
        _buyButtonPriceWidget.SetPrice(context.priceView);
        _buyOfferClickRegistrator.sceneObject.SetActive(!context.isBought);
        _boughtGo.SetActive(context.isBought);
        foreach (var goodView in context.goodViews)
            Fill(goodView);
    }

    public void StepForward(bool isForward) => _pingPongAnimationController.Lead(isForward);

    protected override Node Build()
    {
        var goods = look.goods();
        var things = Row([.. look.icons.Select(icon => Icon(icon, 200))]).Spacing(Space.Cards).Fill(0, Space.Padding, 0, 0);
        return OfferParts.Entry(
            Box(
                things,
                Ribbon(Palette.ink, look.titleKey).At(Anchor.TopLeft, Space.Snug, -Space.Snug),
                RoundButton(Other, "info", 48).At(Anchor.TopRight, -Space.Snug, -Space.Snug).As(out _goodsInfoClickRegistrator)).On(new PictureField(look.rarity)),
            things, out _pingPongAnimationController,
            Row(Many(goods.Length, i => goods[i], out _goodWidgets)).Spacing(Space.Small),
            Button(Pay, "", New(out _buyButtonPriceWidget)).As(out _buyOfferClickRegistrator),
            Row(Check(), Text("OfferBought", Strong)).Spacing(Space.Small).Height(70).As(out _boughtGo));
    }

    private static BaseGoodView GetExample(FillableGoodWidget widget)
    {
        var good = GoodExamples.promised.First(widget.Shows);
        ((good as LootBoxPackGoodView)?.lootBoxGoodView ?? good as LootBoxGoodView)?.lootBoxKey = widget.key;
        return good;
    }

    private void Fill(BaseGoodView goodView)
    {
        var key = goodView switch
        {
            LootBoxGoodView box => box.lootBoxKey,
            LootBoxPackGoodView pack => pack.lootBoxGoodView.lootBoxKey,
            HardCurrencyGoodView or SoftCurrencyGoodView or AvatarGoodView or AssistantsEnergyTokensGoodView or CoreParametersBoosterGoodView => "",
            _ => throw new ArgumentOutOfRangeException(nameof(goodView)),
        };
        _goodWidgets.First(widget => widget.key == key && widget.Shows(goodView)).Fill(goodView);
    }

    /// <param name="goods">A widget for each good that the item holds.</param>
    public sealed record Look(string offerItemKey, string titleKey, Rarity rarity, string[] icons, Func<FillableGoodWidget[]> goods);

    public sealed record Context(IPriceView priceView, BaseGoodView[] goodViews, bool isBought = false);
}
