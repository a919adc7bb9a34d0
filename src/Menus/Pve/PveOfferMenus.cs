using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Pve.Boosters;
using Client.Ui.ToolTips;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Common.DataTypes.Pve;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

[Original("Prefabs/Menus/PveEnergyTicketsFullRechargeOfferMenu")]
public sealed class PveEnergyTicketsFullRechargeOfferMenu : BaseClosableMenu, IMenu<PveEnergyTicketsFullRechargeOfferMenu.Context>
{
    private UiInputClickRegistrator _purchaseClickRegistrator;
    private UiInputClickRegistrator _adClickRegistrator;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;
    private SceneObject _rechargingGo;
    private SceneObject _fullEnergyGo;
    private TextLocalization _amountRechargeText;
    private TextLocalization _buyRechargeText;
    private TimerWidget _rechargingTimerWidget;

    public IClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;
    public IClickRegistrator adClickRegistrator => _adClickRegistrator;

    public void Prepare(Context context)
    {
        _hardCurrencyPriceWidget.SetPriceWithFormat(new() { amount = context.price });
        _amountRechargeText.Format(context.amount, context.maxAmount);
        _buyRechargeText.Format(context.maxAmount);
        _rechargingGo.SetActive(context.nextTicket != null);
        _fullEnergyGo.SetActive(context.nextTicket == null);
        _adClickRegistrator.sceneObject.SetActive(context.matchFreeAdActive);
        if (context.nextTicket != null)
            _rechargingTimerWidget.Launch(context.nextTicket);
    }

    public override void ShowExample()
    {
        Prepare(new(0, 10, 10, PveExamples.In(minutes: 4), matchFreeAdActive: true));
        base.ShowExample();
    }

    protected override Node Build() => DialogBeside(
        Field(Palette.azure, hasRays: true, Icon("energy", 260), Pattern("PveEnergyAmount", Display, out _amountRechargeText)),
        Text("PveEnergyTitle", DialogTitle),
        Text("PveEnergyFull", Message).Height(240).As(out _fullEnergyGo),
        Column(
                Pattern("PveEnergyText", Message, out _buyRechargeText),
                ListRow(Text("PveEnergyNext", Strong), Spacer(), New(static () => new TimerWidget(RowNumber), out _rechargingTimerWidget)),
                Buttons(
                    BigButton(Other, "PveEnergyAd", Icon("video", 52)).As(out _adClickRegistrator),
                    BigButton(Pay, "PveEnergyRefill", New(out _hardCurrencyPriceWidget)).As(out _purchaseClickRegistrator)))
            .Stretch().Spacing(Space.Cards).Flex().As(out _rechargingGo));

    /// <param name="price">In gems.</param>
    /// <param name="nextTicket">None when the energy is full: then there is nothing to buy.</param>
    public sealed record Context(int amount, int maxAmount, long price, IDynamicDataProvider<TimeSpan>? nextTicket, bool matchFreeAdActive);
}

[Original("Prefabs/Menus/PveBoosterEmptyTicketsOfferMenu")]
public sealed class PveBoosterEmptyTicketsOfferMenu : BaseClosableMenu, IMenu<PveBoosterEmptyTicketsOfferMenu.Context>
{
    private UiInputClickRegistrator _purchaseClickRegistrator;
    private UiInputClickRegistrator _boosterClickRegistrator;
    private UniversalGoodCardWidget _goodCardWidget;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;
    private Text _title;
    private Text _description;
    private UntitledToolTipSetup _toolTipSetup;

    public IClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;
    public IClickRegistrator boosterClickRegistrator => _boosterClickRegistrator;
    public UntitledToolTipSetup toolTipSetup => _toolTipSetup;

    public void Prepare(Context context)
    {
        _goodCardWidget.Fill(context.good);
        _hardCurrencyPriceWidget.SetPriceWithFormat(new() { amount = context.price });
        _title.text = Texts.Get(BoosterSelectWidget.GetNameKey(context.type));
        _description.text = Texts.Get(BoosterSelectWidget.GetNameKey(context.type) + "Info");
    }

    public override void ShowExample()
    {
        Prepare(new(PveMetaBoosterType.ExtraHits, PveExamples.tickets, 5));
        base.ShowExample();
    }

    protected override Node Build() => DialogBeside(
        Field(Palette.fern, hasRays: true,
            Clickable(Stack(New(out _goodCardWidget))).With<TouchArea>().As(out _boosterClickRegistrator)
                .WithToolTip(Direction.Up, "PveBoosterToolTip", out _toolTipSetup)),
        Text("PveBoosterEmpty", Body),
        Text("", DialogTitle).As(out _title),
        Text("", Message).Height(110).As(out _description),
        Buttons(BigButton(Pay, "PveBoosterBuy", New(out _hardCurrencyPriceWidget)).As(out _purchaseClickRegistrator)));

    /// <param name="price">In gems.</param>
    public sealed record Context(PveMetaBoosterType type, BaseGoodView good, long price);
}
