/*
 * Lays out a buff as a row, with the icon on a tinted square and a column of name and level beside
 * it. The fixed size keeps rows of a list alike.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBuffProfileWidget
{
    protected override Node Build() => Row(
            Row(Box().Size(48, 48).As(out _buffIcon)).Tinted(out _backgroundGradient, Corner.Price).Size(64, 64),
            Column(Text("", Strong).As(out _buffNameText), Pattern("BuffLevel", Small, out _levelText)).Align(Anchor.Left))
        .Spacing(Space.Row).Align(Anchor.Left).Size(380, 72);
}
