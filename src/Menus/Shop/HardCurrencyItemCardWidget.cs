/*
 * Shows the gem packs sold for real money on fixed shelves of six cards. Refresh fills the cards
 * in order and hides the rest; each card works out its bonus from the view and its colour from its
 * place. The list only exposes the cards, and whoever handles a purchase listens to their
 * registrators.
 */
using Art.Theme;
using Client.Ui.Views.Shop;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.Currency;

/// <summary>All gem packs, three to a row.</summary>
public sealed class HardCurrencyItemsWidget : KelvoBehavior
{
    private HardCurrencyItemCardWidget[] _items;

    public IReadOnlyList<HardCurrencyItemCardWidget> items => _items;

    /// <summary>
    /// Card i shows itemViews[i]. Four views use cards 0 to 3 and hide 4 and 5; views beyond the
    /// sixth have no card.
    /// </summary>
    public void Refresh(IReadOnlyList<HardCurrencyItemView> itemViews)
    {
        for (var i = 0; i < _items.Length; i++)
        {
            _items[i].sceneObject.SetActive(i < itemViews.Count);
            // Hidden cards are skipped, as there is no view at their index.
            if (i < itemViews.Count)
                _items[i].Prepare(itemViews[i]);
        }
    }

    protected override Node Build()
    {
        // The place is fixed when the card is made, so its tint stays with the position and not
        // with the pack.
        Many(6, static place => new HardCurrencyItemCardWidget(place), out _items);
        return ShopParts.Shelves(_items);
    }
}

/// <summary>A gem pack with its price.</summary>
/// <param name="place">On the shelves; the ground deepens from pack to pack.</param>
public sealed class HardCurrencyItemCardWidget(int place) : KelvoBehavior
{
    private Image _icon;
    private Surface _ground;
    private Text _amount;
    private Text _multipliedExtraAmount;
    private SceneObject _multiplierBanner;
    private IapPriceWidget _iapPriceWidget;
    private UiInputClickRegistrator _clickRegistrator;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(HardCurrencyItemView view)
    {
        // Without a multiplied item the whole expression is null, which means no bonus. A good of
        // 100 with a multiplied good of 200 gives an extra of 100.
        var extra = view.multipliedItem?.multipliedGood.delta - view.good.delta;
        // Each place mixes in 12 percent more of the epic colour: place 2 gets .24 and place 5
        // gets .6. Rays start at place 4.
        _ground.picture = new PictureField(view.cardGradient.Middle().Mix(Palette.Of(Rarity.Epic), place * .12f), rays: place > 3);
        _icon.sprite = view.icon;
        _amount.text = Shortening.Perform(view.good.delta);
        _multipliedExtraAmount.text = NumberHelpers.FormatWithSign(extra ?? 0, TextFormatting.Sign.Plus, Position.Prefix);
        // The test is for null, not zero. The zero put in above only gives the formatter a number
        // for a text that is hidden here.
        _multipliedExtraAmount.sceneObject.SetActive(extra != null);
        _multiplierBanner.SetActive(extra != null);
        _iapPriceWidget.SetPrice(new() { priceTextProvider = view.iapPriceTextProvider });
    }

    protected override Node Build() => ShopParts.Stall(
            ShopParts.Ware(.92f, out _icon, out _ground),
            Row(Amount("gem", out _amount, CardNumber), Text("", RowNumber).Style(Gain).As(out _multipliedExtraAmount)).Spacing(Space.Small),
            Button(Pay, "", New(out _iapPriceWidget)).As(out _clickRegistrator))
        .Add(ShopParts.Flag("GemPackFirstBonus").As(out _multiplierBanner));
}
