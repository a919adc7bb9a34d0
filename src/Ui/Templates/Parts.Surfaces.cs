using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    /// <summary>Ivory, for what the player can take or do now.</summary>
    public static Node Card(params Node?[] content) => Column(content).Style(Paper).Padding(Space.Cards).Spacing(Space.Snug);

    /// <summary>For what waits.</summary>
    public static Node Panel(params Node?[] content) => Column(content).Style(Lifted).Padding(Space.Cards).Spacing(Space.Snug);

    /// <summary>An invitation: season, daily rack, event, offer.</summary>
    public static Node Poster(SKColor color, params Node?[] content)
        => Column(content).On(new Poster(color)).Padding(Space.Cards).Spacing(Space.Small).Align(Anchor.BottomLeft);

    /// <summary>The coloured ground with a thing to own; it takes the size it is given.</summary>
    public static Node PictureField(Rarity rarity, params Node?[] content)
        => Stack(content).On(new PictureField(rarity, Corner.Row));

    /// <summary>One of many below each other; the player's own is styled as <see cref="Paper"/>.</summary>
    public static Node ListRow(params Node?[] content) => Row(content).Style(Well).Padding(Space.Padding, 0).Spacing(Space.Row).Height(84);

    /// <summary>A word that hangs over the top edge of a card.</summary>
    public static Node Ribbon(SKColor color, string key) => Ribbon(color, Text(key, SmallNumber));

    /// <summary>With a text that changes.</summary>
    public static Node Ribbon(SKColor color, out Text text, Node? icon = null) => Ribbon(color, icon, Text("", SmallNumber).As(out text));

    public static void Paper(Node node) => node.On(new Paper(Corner.Card), true);

    /// <summary>Cuts off what reaches over its round corners.</summary>
    public static Node Rounded(this Node node, float corner) => node.With<Mask>(mask => mask.cornerRadius = corner);

    /// <summary>A picture that lets clicks through.</summary>
    public static Node Drawing(Picture picture, float width, float height) =>
        Image(picture.ToSprite(width, height)).Size(width, height).With<Image>(image => image.raycastTarget = false);

    public static void Lifted(Node node) => node.On(new Panel());

    /// <summary>Let into the ground: counters, fields, rows of a list.</summary>
    public static void Well(Node node) => node.On(new Hollow())
        .With<Surface>(surface => surface.pictureOnPaper = new Hollow(onPaper: true));

    /// <summary>Puts any picture of the theme behind a node.</summary>
    public static Node On(this Node node, Picture picture, bool isPaper = false) => node.With<Surface>(surface =>
    {
        surface.picture = picture;
        surface.pictureOnPaper = null;
        surface.isPaper = isPaper;
    });

    private static Node Ribbon(SKColor color, params Node?[] content)
        => Row(content).On(new Ribbon(color)).Padding(Space.Row, 0).Spacing(Space.Tiny).At(Anchor.Top, 0, 20).Height(40);
}
