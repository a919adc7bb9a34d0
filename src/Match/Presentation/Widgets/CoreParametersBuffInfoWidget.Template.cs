/*
 * Places a buff's icon on a tinted square above its level, whose BuffLevel pattern is completed by
 * Prepare.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBuffInfoWidget
{
    protected override Node Build() => Column(
            Row(Box().Size(44, 44).As(out _buffIcon)).Tinted(out _backgroundGradient, Corner.Price).Size(60, 60),
            Pattern("BuffLevel", Small, out _levelText))
        .Spacing(Space.Tiny);
}
