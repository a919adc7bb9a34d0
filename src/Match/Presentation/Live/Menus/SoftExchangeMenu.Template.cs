using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/SoftExchangeMenu")]
partial class SoftExchangeMenu
{
    private const float Width = 760;

    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("NotEnoughCoins", DialogTitle),
        Pattern("SoftLack", Body, out _lackText),
        Buttons(Button(Pay, "", New(out _hardCurrencyPriceWidget)).As(out _purchaseClickRegistrator)));
}
