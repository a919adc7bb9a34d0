using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

internal static class LevelParts
{
    /// <summary>For the picture of a dialog: a thing, and how many of it.</summary>
    public static Node Thing(Node picture, out Text amount)
        => Column(picture, Text("", Number with { size = 72 }).Style(Centered).As(out amount)).Padding(Space.Padding).With<Surface>();
}

/// <summary>The button that pays, beside what the player has. It is grey if that isn't enough.</summary>
internal sealed class GemPaymentWidget(string key) : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    private ButtonFace _face;
    private HardCurrencyPriceWidget _priceWidget;
    private TextLocalization _balance;

    public IUiInputClickRegistrator clickRegistrator => _clickRegistrator;

    public void Prepare(long price, long balance)
    {
        _priceWidget.SetPriceWithFormat(new HardCurrencyPriceView { amount = price });
        _balance.Format(NumberHelpers.FormatWithSpaceSeparator(balance));
        _face.isOff = balance < price;
    }

    protected override Node Build() => Column(
        Pattern("LevelYouHaveGems", Strong, out _balance),
        Buttons(BigButton(Pay, key, New(out _priceWidget)).As(out _clickRegistrator).As(out _face))).Align(Anchor.Left).Spacing(Space.Small).Flex();
}
