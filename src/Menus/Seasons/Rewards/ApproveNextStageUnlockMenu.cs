using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

[Original("Prefabs/Menus/ApproveNextStageUnlockMenu")]
public sealed class ApproveNextStageUnlockMenu : BaseMenu, IMenu<ApproveNextStageUnlockMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _backgroundClickRegistrator;
    private UiInputClickRegistrator _buyClickRegistrator;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;
    private TextLocalization _text;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator backgroundClickRegistrator => _backgroundClickRegistrator;
    public IClickRegistrator buyClickRegistrator => _buyClickRegistrator;

    public void Prepare(Context context)
    {
        _hardCurrencyPriceWidget.SetPriceWithFormat(context.hardPrice);
        _text.Format(context.tokensToBuy);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(new() { amount = 20 }, 60));
    }

    protected override Node Build() => PictureDialog(Rarity.Epic, Icon("star", 260), out _closeClickRegistrator, out _backgroundClickRegistrator,
        Text("SeasonUnlockStageTitle", DialogTitle),
        Pattern("SeasonUnlockStageText", Message, out _text),
        Buttons(Button(Pay, "", New(static () => new HardCurrencyPriceWidget(ButtonNumber), out _hardCurrencyPriceWidget)).As(out _buyClickRegistrator)));

    public sealed record Context(HardCurrencyPriceView hardPrice, int tokensToBuy);
}
