/*
 * Lays out what all good cards share: coloured ground with the icon or a special thing on it,
 * words below, and a hidden ribbon for new goods. Build is sealed, so kinds vary the card through
 * the constructor arguments, iconAnchor and BuildThing. It reads scale and isBare, which therefore
 * have to be set at creation, and it assigns the fields that the setters in the other half of the
 * class write to.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Roads;
using Common.Localization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods.Cards;

partial class GoodCardWidget
{
    public const float Width = 260;
    public const float Height = 364;
    private const float Frame = 10;
    /// <summary>
    /// Kept free below the ground, which at scale 1 leaves it 364 - 10 - 96 = 258 high and 260 - 20
    /// = 240 wide.
    /// </summary>
    private const float WordsHeight = 96;
    private const float IconSize = 188;
    private const float SmallestReadableScale = .7f;
    private const float SmallestCaption = 19;

    protected virtual Anchor iconAnchor => Anchor.Center;

    protected sealed override Node Build()
    {
        // Gives the card a name before any SetTitle, so that SetAmount has something to move into
        // the caption.
        title = Texts.Get(kindKey);
        var card = Box(
            Stack(Image(Icons.Sprite(icon)).Size(IconSize * scale, IconSize * scale).Active(icon.Length > 0).As(out _icon), BuildThing())
                .Align(iconAnchor).Fill(Frame * scale, Frame * scale, Frame * scale, WordsHeight * scale).As(out _ground),
            Column(
                    Text(kindKey, Scaled(CardNumber)).Style(Centered).Style(Wrapped).With<Text>(static text => text.lineHeight = .95f).As(out _headlineText),
                    Text(kindKey, Caption()).Style(Centered, Faint).Active(false).As(out _captionText))
                .Padding(Space.Snug * scale, 0).Spacing(Space.Tiny * scale).Stretch().Anchor(0, 0, 1, 0).Pivot(.5f, 0).Height((WordsHeight - Space.Tiny) * scale).With<SinkingWords>(),
            Ribbon(Palette.coral, "GoodNew").Active(false).As(out _isNewGo));
        _icon.keepsAspect = true;
        // Has to follow the layout, which assigns _ground. The comparison relies on the order of
        // Rarity: whatever ranks from Epic upwards gets rays.
        SetGround(Palette.Of(rarity), rarity >= Rarity.Epic);
        // A bare card leaves out the paper but keeps its full size.
        return (isBare ? card : card.On(new Paper(Corner.Card * scale), true)).Size(Width * scale, Height * scale);
    }

    /// <summary>What stands on the coloured ground, where that is more than an icon.</summary>
    protected virtual Node? BuildThing() => null;

    protected TextStyle Scaled(TextStyle style) => style with { size = style.size * scale };

    /// <summary>Shrinks less than the card. On the smallest cards, which only hint at a good, nobody could read it anyway.</summary>
    private TextStyle Caption()
    {
        var caption = Scaled(Small with { line = 1.2f });
        // At scale .7 and above the size never falls below 19, however small the scaled text would
        // be; at .69 it simply follows the scale.
        return scale >= SmallestReadableScale ? caption with { size = MathF.Max(caption.size, SmallestCaption) } : caption;
    }
}
