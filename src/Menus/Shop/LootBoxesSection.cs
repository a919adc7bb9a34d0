/*
 * Sells loot boxes: a row of cards in the shop and a dialog that confirms the purchase. One
 * LootBoxItemCardWidget.Context, a box with its price, serves both, so the context of a card can
 * go to the dialog as it is. The card draws its own stand, effects and price, while the dialog
 * relies on BaseLootBoxMenu for showing the box.
 */
using Art.Theme;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.Views;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ShopMenu.LootBoxes;

public sealed class LootBoxesSectionWidget : KelvoBehavior
{
    private LootBoxItemCardWidget _itemPrefab;

    /// <summary>
    /// Empty until Prepare, and assigned again by each call, so take the cards from here
    /// afterwards.
    /// </summary>
    public IReadOnlyList<LootBoxItemCardWidget> lootBoxItemCardWidgets { get; private set; } = [];

    /// <summary>
    /// Asks for as many cards as there are items, and card i gets items[i].
    /// </summary>
    public void Prepare(Context context) =>
        lootBoxItemCardWidgets = rect.ResizeGrid(_itemPrefab, context.items.Count, (card, i) => card.Prepare(context.items[i]));

    protected override Node Build()
    {
        Original(out _itemPrefab);
        return ShopParts.Stalls();
    }

    public sealed record Context(IReadOnlyList<LootBoxItemCardWidget.Context> items) : ShopMenu.IActiveSection;
}

public sealed class LootBoxItemCardWidget : KelvoBehavior
{
    private RectTransform _vfxRoot;
    private LootBoxStand _stand;
    private Text _title;
    private Text _clubInfo;
    private HardCurrencyPriceWidget _price;
    private UiInputClickRegistrator _clickRegistrator;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(Context context)
    {
        // The effects have a root of their own, apart from the stand, so they can be changed for
        // another box without touching it.
        _vfxRoot.ResizeGrid(context.lootBox.vfxPrefab);
        _stand.Show(context.lootBox.lootBoxAnimationPrefab);
        (_title.text, _clubInfo.text) = (context.lootBox.title, context.lootBox.clubText);
        _price.SetPriceWithFormat(new() { amount = context.price });
    }

    protected override Node Build() => ShopParts.Stall(
        Box(Box().Fill().As(out _vfxRoot), New(out _stand).At(Anchor.Center).Size(310, 310)),
        Column(Text("", CardTitle).As(out _title), Text("", Body).As(out _clubInfo)).Padding(0, Space.Small),
        BigButton(Pay, "", New(static () => new HardCurrencyPriceWidget(Number), out _price)).As(out _clickRegistrator));

    /// <summary>
    /// The price is in gems and stands beside the box, as a WonLootBox is also a box that was won.
    /// </summary>
    public sealed record Context(WonLootBox lootBox, long price);
}

/// <summary>A box on sale. It is opened at once.</summary>
[Original("Prefabs/Menus/LootBoxSaleApproveMenu")]
public sealed class LootBoxSaleApproveMenu : BaseLootBoxMenu, IMenu<LootBoxItemCardWidget.Context>
{
    /// <summary>
    /// Buying and opening are one step here, so the purchase uses the base menu's open-now button.
    /// </summary>
    public IClickRegistrator purchaseClickRegistrator => openNowClickRegistrator;

    public void Prepare(LootBoxItemCardWidget.Context context)
    {
        Show(context.lootBox, null);
        // RefreshPrice takes a provider of text. The price is fixed while the dialog is open, so
        // the formatted text is wrapped in a constant one.
        RefreshPrice(new ConstantDataProvider<string>(CurrencyHelpers.FormatPrice(TextFormatting.Currency.Hard, Position.Prefix, context.price)));
    }

    /// <summary>
    /// Uses the sample box at 25 gems and fills the dialog before the base shows it.
    /// </summary>
    public override void ShowExample()
    {
        Prepare(new(WonLootBox.example, 25));
        base.ShowExample();
    }

    protected override Node Build() => BoxDialog(null);
}
