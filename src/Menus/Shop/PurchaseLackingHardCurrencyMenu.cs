using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.ShopMenu.Currency;
using Client.Ui.Views.Shop;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PurchaseLackingHardCurrency;

/// <summary>Says how many gems are missing, and sells them on the spot.</summary>
[Original("Prefabs/Menus/PurchaseLackingHardCurrencyMenu")]
public sealed class PurchaseLackingHardCurrencyMenu : BaseMenu, IMenu<PurchaseLackingHardCurrencyMenu.Context>
{
    private PurchaseLackingHardCurrencyWidget _purchaseLackingHardCurrencyWidget;
    private UiInputClickRegistrator _closeClickRegistrator;

    public PurchaseLackingHardCurrencyWidget purchaseLackingHardCurrencyWidget => _purchaseLackingHardCurrencyWidget;
    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;

    public void Prepare(Context context) => _purchaseLackingHardCurrencyWidget.Prepare(context.popupWidgetContext);

    public override void ShowExample()
    {
        Prepare(new(new(GoodExamples.gemPacks, 45, true)));
        base.ShowExample();
    }

    protected override Node Build()
        => Dialog(1600, out _closeClickRegistrator, out UiInputClickRegistrator _, New(out _purchaseLackingHardCurrencyWidget).Flex());

    public sealed record Context(PurchaseLackingHardCurrencyWidget.Context popupWidgetContext);
}

public sealed class PurchaseLackingHardCurrencyWidget : KelvoBehavior
{
    private HardCurrencyItemsWidget _hardCurrencyItemsWidget;
    private UiInputClickRegistrator _firstIapGiftClickRegistrator;
    private TextLocalization _lackingCurrencyTextLocalization;

    public HardCurrencyItemsWidget hardCurrencyItemsWidget => _hardCurrencyItemsWidget;
    public IClickRegistrator firstIapGiftClickRegistrator => _firstIapGiftClickRegistrator;

    public void Prepare(Context context)
    {
        RefreshFirstIapGift(context.firstIapGiftActive);
        RefreshLackingCurrencyText(context.hardCurrencyDeficiency);
        _hardCurrencyItemsWidget.Refresh(context.items);
    }

    public void RefreshLackingCurrencyText(long hardCurrencyDeficiency)
        => _lackingCurrencyTextLocalization.Format(CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, hardCurrencyDeficiency));

    public void RefreshFirstIapGift(bool isFirstIapGiftActive) => _firstIapGiftClickRegistrator.sceneObject.SetActive(isFirstIapGiftActive);

    protected override Node Build() => Column(
        Row(
            Column(Text("LackingGemsTitle", DialogTitle), Pattern("LackingGems", Message, out _lackingCurrencyTextLocalization)).Align(Anchor.Left).Flex(),
            Button(Other, "LackingGemsGift", Icon("gift", 48)).As(out _firstIapGiftClickRegistrator)).Spacing(Space.Cards),
        New(out _hardCurrencyItemsWidget).Height(730)).Stretch().Spacing(Space.Padding);

    public sealed record Context(IReadOnlyList<HardCurrencyItemView> items, long hardCurrencyDeficiency, bool firstIapGiftActive);
}
