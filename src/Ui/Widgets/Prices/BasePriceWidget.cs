using Art.Theme;
using Orvex;
using Ui.Templates;

namespace Common.Ui.Widgets.Prices;

/// <summary>A price as a text; usually on a button.</summary>
public abstract class BasePriceWidget(TextStyle? style = null) : KelvoBehavior
{
    private Text _priceText;

    protected Text priceText => _priceText;

    protected override Node Build() => Parts.Text("", style ?? Parts.ButtonNumber).As(out _priceText);
}
