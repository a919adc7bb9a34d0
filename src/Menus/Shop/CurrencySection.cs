/*
 * Sells the game's two currencies: gems on one tab, chips on the other, with a dialog to confirm a
 * purchase of chips. The type of the context given to CurrencySectionWidget.Prepare picks the tab,
 * and only the list on that tab is refreshed. A chip card shows one of four endings, depending on
 * whether it is paid with gems or with an ad and whether the ad is ready. SaleCardWidget draws the
 * chips both on the shelf and in the dialog.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Views.Shop;
using Client.Ui.Views.Shop.Currency;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Client.Ui.Offers.OfferParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.Currency;

public sealed class CurrencySectionWidget : KelvoBehavior
{
    private NavigationWidget _navigationWidget;
    private HardCurrencyItemsWidget _hardCurrencyItemsWidget;
    private SoftCurrencyItemsWidget _softCurrencyItemsWidget;
    private UiInputClickRegistrator _firstIapGiftClickRegistrator;

    public NavigationWidget navigationWidget => _navigationWidget;
    public HardCurrencyItemsWidget hardCurrencyItemsWidget => _hardCurrencyItemsWidget;
    public SoftCurrencyItemsWidget softCurrencyItemsWidget => _softCurrencyItemsWidget;
    public IClickRegistrator firstIapGiftClickRegistrator => _firstIapGiftClickRegistrator;

    /// <summary>
    /// Switches visibility first and then fills the list that is on show. Call it again with the
    /// other context to change tabs.
    /// </summary>
    public void Prepare(IActiveTabContext activeTabContext)
    {
        _hardCurrencyItemsWidget.sceneObject.SetActive(activeTabContext is HardCurrencyActiveTabContext);
        _softCurrencyItemsWidget.sceneObject.SetActive(activeTabContext is SoftCurrencyActiveTabContext);
        // The gift poster needs both the gems tab and its flag; on the chips tab it is hidden.
        _firstIapGiftClickRegistrator.sceneObject.SetActive(activeTabContext is HardCurrencyActiveTabContext { firstIapGiftActive: true });
        switch (activeTabContext)
        {
            case HardCurrencyActiveTabContext hard:
                // The hidden list is not touched and keeps its old contents until its own tab is
                // prepared.
                _hardCurrencyItemsWidget.Refresh(hard.items);
                _navigationWidget.SetSelectedSection(TabMode.Hard);
                break;
            case SoftCurrencyActiveTabContext soft:
                _softCurrencyItemsWidget.Refresh(soft.softSales);
                _navigationWidget.SetSelectedSection(TabMode.Soft);
                break;
            // A null context ends up here too, as do new kinds of tab without a case. By then both
            // lists and the poster are already hidden.
            default:
                throw new ArgumentOutOfRangeException(nameof(activeTabContext));
        }
    }

    /// <summary>
    /// Both lists are built once, in the same row beside the poster; Prepare leaves one of them
    /// active.
    /// </summary>
    protected override Node Build() => Box(
        Row(
            GiftPoster().As(out _firstIapGiftClickRegistrator),
            New(out _hardCurrencyItemsWidget).Width(0).Flex(),
            New(out _softCurrencyItemsWidget).Width(0).Flex()).Stretch().Spacing(Space.Cards).Fill(0, TabsRoom),
        New(out _navigationWidget).At(Anchor.TopRight));

    private static Node GiftPoster() => Clickable(Column(
            Text("FirstIapGiftInfoTitle", Strong).Style(Centered),
            Text("ShopGiftName", Title).Style(Centered),
            Box(Thing("lootbox gold", 280, -16, 40), Thing("gift", 150, 90, -90, -8)).Height(0).Flex(1, 1),
            Text("ShopGiftText", Message).Style(Centered)))
        .On(new Poster(Palette.season, .5f, .48f, rays: true)).Stretch().Padding(Space.Cards, Space.Margin).Width(396);

    public interface IActiveTabContext : ShopMenu.IActiveSection;

    /// <summary>
    /// The flag concerns the poster beside the list, not the gem packs themselves.
    /// </summary>
    public sealed record HardCurrencyActiveTabContext(IReadOnlyList<HardCurrencyItemView> items, bool firstIapGiftActive) : IActiveTabContext;

    public sealed record SoftCurrencyActiveTabContext(IReadOnlyList<SoftCurrencyBaseSlotView> softSales) : IActiveTabContext;
}

public sealed class NavigationWidget : BaseNavigationWidget<TabMode>
{
    protected override Node Build() => TabBar(SectionTab(TabMode.Hard, "gem", "ShopGemsTab"), SectionTab(TabMode.Soft, "coin", "ShopChipsTab"));
}

public sealed class SoftCurrencyItemsWidget : KelvoBehavior
{
    /// <summary>
    /// All six cards in shelf order, hidden ones included; items holds just those in use.
    /// </summary>
    private SoftCurrencyItemCardWidget[] _items;

    /// <summary>
    /// Assigned anew by Refresh. Its order follows the views, so items[n] shows itemViews[n],
    /// though the card may have another index in _items.
    /// </summary>
    public IReadOnlyList<SoftCurrencyItemCardWidget> items { get; private set; } = [];

    /// <summary>Both shelves hold as many.</summary>
    public void Refresh(IReadOnlyList<SoftCurrencyBaseSlotView> itemViews)
    {
        // Takes the same number of cards from the start of each shelf: half the views, rounded up.
        // With four views and shelves of three, (4 + 1) / 2 gives 2, so cards 0, 1, 3 and 4 are
        // used and 2 and 5 are hidden.
        items = [.. _items.Chunk(ShopParts.ShelfLength).SelectMany(shelf => shelf.Take((itemViews.Count + 1) / 2))];
        // Goes over all the cards, so that those hidden by an earlier, shorter list come back.
        foreach (var item in _items)
            item.sceneObject.SetActive(items.Contains(item));
        // Pairs by order in items. In the case of four views, views 0 and 1 go to the first shelf,
        // views 2 and 3 to cards 3 and 4 on the second.
        foreach (var (item, view) in items.Zip(itemViews))
            item.Fill(view);
    }

    protected override Node Build()
    {
        // Six is also the limit: Zip drops the views beyond the sixth card.
        Many(6, out _items);
        return ShopParts.Shelves(_items);
    }
}

/// <summary>A pack of chips, for gems or for an ad.</summary>
public sealed class SoftCurrencyItemCardWidget : KelvoBehavior
{
    private SaleCardWidget _saleCardWidget;
    private CanvasGroup _tint;
    private SceneObject _readyStateEffectGo;
    private HardCurrencyPriceWidget _price;
    private UiInputClickRegistrator _hardCurrencyPriceClick;
    private UiInputClickRegistrator _adPriceClick;
    private TimerWidget _timerWidget;
    private SceneObject _timerGo;
    private SceneObject _noAvailableAdsGo;

    /// <summary>Of the button that fits what it shows now.</summary>
    public IClickRegistrator clickRegistrator => _hardCurrencyPriceClick.sceneObject.activeSelf ? _hardCurrencyPriceClick : _adPriceClick;

    /// <summary>
    /// Sets each part on every call, so a card can change between gems and ad. Just one of the
    /// price button, ad button, timer row and no-ads row is active afterwards.
    /// </summary>
    public void Fill(SoftCurrencyBaseSlotView view)
    {
        // Null for a pack that is not paid with an ad; the conditions below rely on this.
        var ad = view as SoftCurrencyAdSlotView;
        // Ready means that an ad is available and there is no time left to wait for, which a null
        // provider stands for.
        var isReady = ad is { hasAvailableAd: true, readyUtcProvider: null };
        _saleCardWidget.Prepare(view.icon, view.cardGradient, view.softAmount);
        // Dims only an ad card that cannot be used yet; a pack for gems stays at full strength.
        _tint.alpha = ad == null || isReady ? 1 : .42f;
        _readyStateEffectGo.SetActive(isReady);
        _adPriceClick.sceneObject.SetActive(isReady);
        _noAvailableAdsGo.SetActive(ad is { hasAvailableAd: false });
        // An ad that is available but has a provider is waiting, so the timer shows. Without an
        // available ad the no-ads row goes first, even if a provider is set.
        _timerGo.SetActive(ad is { hasAvailableAd: true } && !isReady);
        // clickRegistrator looks at whether this button is active, so read it after Fill. For a
        // waiting ad it returns the ad button, which is hidden at that time.
        _hardCurrencyPriceClick.sceneObject.SetActive(ad == null);
        if (ad?.readyUtcProvider is { } timeLeft)
            _timerWidget.Launch(timeLeft);
        // The price exists only on this kind of view; on an ad card the price button is hidden.
        if (view is SoftCurrencyHardSlotView pack)
            _price.SetPriceWithFormat(new() { amount = pack.price });
    }

    protected override Node Build() => ShopParts.Stall(
        New(out _saleCardWidget).As(out _tint),
        Button(Pay, "", New(out _price)).As(out _hardCurrencyPriceClick),
        Button(Receive, "ShopWatchAd", Icon("video", 44)).As(out _adPriceClick),
        Row(New(static () => new TimerWidget(RowNumber, withRow: true), out _timerWidget)).Style(Well).Height(70).As(out _timerGo),
        Row(Text("ShopNoAds", Strong)).Style(Well).Height(70).As(out _noAvailableAdsGo))
        .Add(ShopParts.Flag("FreePrice").As(out _readyStateEffectGo));
}

/// <summary>A case of chips above their number.</summary>
public sealed class SaleCardWidget : KelvoBehavior
{
    private Surface _ground;
    private Image _icon;
    private Text _actualAmount;

    /// <summary>
    /// The amount is shortened for display, so the text cannot serve as the exact number.
    /// </summary>
    public void Prepare(Sprite icon, Gradient cardGradient, long amount)
    {
        _ground.picture = new PictureField(cardGradient.Middle(), rays: false);
        (_icon.sprite, _actualAmount.text) = (icon, Shortening.Perform(amount));
    }

    protected override Node Build() => Column(
        ShopParts.Ware(.92f, out _icon, out _ground).Height(0).Flex(1, 1),
        Amount("coin", out _actualAmount, CardNumber)).Stretch().Spacing(Space.Small);
}

/// <summary>
/// Asks for confirmation before chips are bought for gems. It only shows the context and exposes
/// the click; the caller acts on it.
/// </summary>
[Original("Prefabs/Menus/SoftSaleApproveMenu")]
public sealed class SoftSaleApproveMenu : BaseClosableMenu, IMenu<SoftSaleApproveMenu.Context>
{
    private Text _titleText;
    private SaleCardWidget _saleCardWidget;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;
    private UiInputClickRegistrator _purchaseClickRegistrator;

    public IClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;

    public void Prepare(Context context)
    {
        _titleText.text = context.titleText;
        _hardCurrencyPriceWidget.SetPriceWithFormat(new() { amount = context.price });
        _saleCardWidget.Prepare(context.icon, context.cardGradient, context.amount);
    }

    public override void ShowExample()
    {
        // Here 40 is the price in gems and 4200 the number of chips.
        Prepare(new("A pouch of chips", 40, Icons.Sprite("coins 4"), new(Palette.honey.ToColor(), Palette.brass.ToColor()), 4200));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(680,
        Text("", DialogTitle).Flex().As(out _titleText),
        New(out _saleCardWidget).Height(390).Flex(),
        BigButton(Pay, "ShopBuy", New(out _hardCurrencyPriceWidget)).Flex().As(out _purchaseClickRegistrator));

    /// <summary>
    /// Both price and amount are long, so swapping them still compiles: price is in gems, amount in
    /// chips.
    /// </summary>
    public sealed record Context(string titleText, long price, Sprite icon, Gradient cardGradient, long amount);
}
