/*
 * Lays out the exchange dialog and fills the fields that Prepare uses. The buy button is captured
 * twice, as a click source and as a face that can be turned off.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/SoftExchangeMenu")]
partial class SoftExchangeMenu
{
    protected override Node Build() => PictureDialog(Rarity.Common, Icon("coins 4", 280), out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("ExchangeChipsTitle", DialogTitle),
        Pattern("ExchangeChipsLack", Message, out _lackText),
        Buttons(BigButton(Pay, "ExchangeBuy", New(out _hardCurrencyPriceWidget))
            .As(out _purchaseClickRegistrator).As(out _purchaseButtonFace)));
}
