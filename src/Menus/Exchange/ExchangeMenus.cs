/*
 * Shows how much of something the player lacks and offers to make it up for a price in gems. Build
 * lays out the dialog and fills the widget fields, and Prepare then writes a Context into them, so
 * the dialog has to be built first. A press on the button reaches listeners through
 * purchaseClickRegistrator; the purchase itself is theirs to make. The sealed menus add just an
 * icon and text keys.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Exchange;

/// <summary>Offers what the player lacks for gems.</summary>
public abstract class BaseExchangeMenu(string icon, string titleKey, string lackKey) : ClosableMenu, IMenu<BaseExchangeMenu.Context>
{
    private UiInputClickRegistrator _purchaseClickRegistrator;
    private TextLocalization _lackText;
    private HardCurrencyPriceWidget _hardCurrencyPriceWidget;

    public IClickRegistrator purchaseClickRegistrator => _purchaseClickRegistrator;

    public void Prepare(Context context)
    {
        // The lack is shortened for reading, while the price goes to its widget as the plain
        // number.
        _lackText.Format(Shortening.Perform(context.lack));
        _hardCurrencyPriceWidget.SetPriceWithFormat(new() { amount = context.hardPrice });
    }

    public override void ShowExample()
    {
        Prepare(new Context(60, 1));
        base.ShowExample();
    }

    protected override Node Build() => PictureDialog(Rarity.Common, Icon(icon, 280),
        Text(titleKey, DialogTitle),
        Pattern(lackKey, Message, out _lackText),
        Buttons(BigButton(Pay, "ExchangeBuy", New(out _hardCurrencyPriceWidget)).As(out _purchaseClickRegistrator)));

    public sealed record Context(long lack, long hardPrice);
}

[Original("Prefabs/Menus/SoftExchangeMenu")]
public sealed class SoftExchangeMenu() : BaseExchangeMenu("coins 4", "ExchangeChipsTitle", "ExchangeChipsLack");

[Original("Prefabs/Menus/AssistantsEnergyTokensExchangeMenu")]
public sealed class AssistantsEnergyTokensExchangeMenu() : BaseExchangeMenu("token energy", "ExchangeEnergyTitle", "ExchangeEnergyLack");
