/*
 * Lays out a cue's card, with the level and the title at the top left and an anchor at the bottom.
 * Refresh instantiates the cue beneath that anchor, which carries the preview's scale.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CueCardWidget
{
    private const float Width = 620;
    private const float Height = 170;

    /// <summary>A whole cue fits the card.</summary>
    private const float PreviewScale = .7f;

    /// <summary>
    /// The plain title and the premium one with its honey gradient share a Stack and so take the
    /// same place; Refresh leaves only one of them active.
    /// </summary>
    protected override Node Build() => Box(
            Row(
                Row(Text("", RowNumber).As(out _levelText)).Tinted(out _levelPanelGradient, Corner.Ribbon).Size(56, 48),
                Stack(
                    Text("", CardTitle).As(out _titleText),
                    Text("", CardTitle).With<Text>(title => title.corners = CornerColors.Vertical(
                        Palette.honey.Lit(10).ToColor(), Palette.honey.ToColor())).As(out _premiumTitleText)))
            .Spacing(Space.Row).Fit().At(Anchor.TopLeft, Space.Cards, -Space.Cards),
            Box().At(Anchor.Bottom, 0, 46).Scale(PreviewScale).As(out _previewAnchor))
        .Tinted(out _backgroundGradient, Corner.Card).Size(Width, Height);
}
