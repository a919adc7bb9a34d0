/*
 * Lays out a buff's impact as a tinted row of icon and value.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBuffImpactWidget
{
    /// <summary>
    /// The row fits its content in one direction only, as its height is set to 46.
    /// </summary>
    protected override Node Build() => Row(Box().Size(34, 34).As(out _buffIcon), Text("", SmallNumber).As(out _impactValueText))
        .Tinted(out _backgroundGradient, Corner.Hollow).Padding(Space.Snug, 0).Spacing(Space.Small).Fit(true, false).Height(46);
}
