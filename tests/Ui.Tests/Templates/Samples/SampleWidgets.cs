using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Tests.Templates.Samples;

/// <summary>Small widgets, on which the sample sheets show the theme's surfaces.</summary>
internal static class SampleWidgets
{
    /// <summary>A count of news on the top right corner of a thing.</summary>
    public static Node Badge(out Text count, bool isNeeded = true)
        => Row(Text("", TextStyle.smallNumber with { size = 22 }).As(out count)).On(isNeeded ? Art.Theme.Badge.needed : Art.Theme.Badge.possible)
            .Padding(Space.Snug, 0).At(Anchor.TopRight, Space.Small, Space.Row).Height(38).With<LayoutElement>(element => element.minWidth = 38);

    /// <summary>A round picture in a frame in the colour of its worth; more parts may stand on it.</summary>
    public static Node Avatar(float size, out Image picture, SKColor? worth = null, params Node?[] more)
    {
        var inset = size - AvatarFrame.Inner(SKRect.Create(size, size)).Width;
        return Box(
                Box(Box().Fill().As(out picture)).Fill(inset / 2 - .5f).With<Mask>(mask => mask.cornerRadius = size / 2),
                Group(more))
            .On(new AvatarFrame(worth ?? Palette.sand)).Size(size, size);
    }

    /// <summary>How much the player has of something, and the way to more of it.</summary>
    public static Node Counter(string icon, out Text amount, out UiInputClickRegistrator moreClick) => Row(
            Icon(icon, 60), Text("0", RowNumber).As(out amount), RoundButton(Receive, "plus", 44).As(out moreClick))
        .On(new Hollow(30)).Padding(0, 0, Space.Small, 0).Spacing(Space.Snug).Height(60);

    /// <summary>A thing to own on a card of 260 × 364: what it is on coloured ground, words below.</summary>
    public static Node Good(Rarity rarity, Node thing, params Node?[] words)
    {
        const float Width = 260;
        const float Height = 364;
        const float Frame = 10;
        const float Words = 96;
        return Box(
            Stack(thing).On(new PictureField(rarity, Corner.Card - Frame)).Fill(Frame, Frame, Frame, Words),
            Column(words).Anchor(0, 0, 1, 0).Pivot(.5f, 0).Height(Words - Space.Tiny)).Style(Paper).Size(Width, Height);
    }

    /// <summary>Paper with a pointer in the middle of its lower edge.</summary>
    public static Node ToolTip(string titleKey, string textKey)
        => Column(Text(titleKey, Strong), Text(textKey, Body)).On(new ToolTip(), true)
            .Padding(Space.Cards).Spacing(Space.Tiny).Align(Anchor.TopLeft);
}
