using Art.Theme;
using Client.Ui.Goods;
using Common.Ui.Widgets.Prices;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>A button about tokens, with the player's stock of them on its corner; a low one has it inside.</summary>
public abstract class BaseButtonWithTokenWidget(bool isLow) : KelvoBehavior
{
    private Image _tokenPriceIcon;
    private Image _tokenTotalAmountIcon;
    private Text _tokensText;
    private Text _tokensTotalAmountText;

    protected void Fill(string tokens, string tokensTotalAmount, Sprite tokenIcon)
    {
        _tokenPriceIcon.sprite = _tokenTotalAmountIcon.sprite = tokenIcon;
        _tokensText.text = tokens;
        _tokensTotalAmountText.text = tokensTotalAmount;
    }

    protected TextStyle numberStyle => isLow ? SmallNumber with { size = 28 } : ButtonNumber;

    /// <summary>`.As(out _click)` on the widget binds the latch of its clicks.</summary>
    protected Node TokenButton(ButtonKind kind, string key, Node? price = null)
    {
        var stock = Tag(Palette.ink, Box().Size(32, 32).As(out _tokenTotalAmountIcon), Text("", SmallNumber).As(out _tokensTotalAmountText));
        var (iconSize, height) = isLow ? (36, 38) : (52, 42);
        Node?[] content =
        [
            Box().Size(iconSize, iconSize).As(out _tokenPriceIcon), Text("", numberStyle).As(out _tokensText), price,
            (isLow ? stock : stock.At(Anchor.TopRight, Space.Snug, Space.Cards)).Height(height)
        ];
        return isLow ? SmallButton(kind, key, content).Fit(true, false) : BigButton(kind, key, content).Padding(Space.Wide, 0).Fit(true, false);
    }
}

/// <summary>Starts something for tokens.</summary>
[Original("Prefabs/Widgets/ButtonWithTokenWidget")]
public sealed class ButtonWithTokenWidget(bool isLow) : BaseButtonWithTokenWidget(isLow), IExample
{
    public ButtonWithTokenWidget() : this(false) { }

    public void Fill(Context context) => Fill(context.tokensPrice, context.tokensTotalAmount, context.tokenIcon);

    public void ShowExample() => Fill(new("1", "3", Art.Icons.Icons.Sprite("token bullseye free")));

    protected override Node Build() => TokenButton(Start, "TokenButtonPlay");

    public sealed record Context(string tokensPrice, string tokensTotalAmount, Sprite tokenIcon);
}

/// <summary>Buys tokens for money.</summary>
[Original("Prefabs/Widgets/IapPriceButtonWithTokenWidget")]
public sealed class IapPriceButtonWithTokenWidget(bool isLow) : BaseButtonWithTokenWidget(isLow), IExample
{
    private IapPriceWidget _iapPriceWidget;

    public IapPriceButtonWithTokenWidget() : this(false) { }

    public void Prepare(Context context)
    {
        Fill(context.receiveTokensAmount, context.tokensTotalAmount, context.tokenIcon);
        _iapPriceWidget.SetPrice(context.iapPriceView);
    }

    public void ShowExample() =>
        Prepare(new(new() { priceTextProvider = GoodExamples.gemPacks[1].iapPriceTextProvider }, "3", "0", Art.Icons.Icons.Sprite("token bullseye paid")));

    protected override Node Build() => TokenButton(Pay, "", Row(Text("TokenButtonFor", Strong), New(() => new(numberStyle), out _iapPriceWidget)).Spacing(Space.Snug));

    public sealed record Context(global::Common.Ui.Widgets.Prices.IapPriceView iapPriceView, string receiveTokensAmount, string tokensTotalAmount, Sprite tokenIcon);
}
