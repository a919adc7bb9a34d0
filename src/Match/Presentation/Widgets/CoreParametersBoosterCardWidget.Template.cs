/*
 * Lays out a booster's card as a tinted column, with the icon above a wrapped title.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBoosterCardWidget
{
    private const float Width = 220;

    /// <summary>
    /// The title's width is the card's less the padding on both sides, so wrapped lines stay
    /// inside.
    /// </summary>
    protected override Node Build() => Column(
            Box().Size(140, 140).As(out _boosterIcon),
            Text("", Strong).Style(Centered, Wrapped).Width(Width - 2 * Space.Row).As(out _titleText))
        .Tinted(out _backgroundGradient, Corner.Card).Padding(Space.Row).Spacing(Space.Tiny).Size(Width, 240);
}
