using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBoosterCardWidget
{
    protected override Node Build() => Column(
            Box().Size(140, 140).As(out _boosterIcon),
            Text("", Strong).As(out _titleText))
        .Tinted(out _backgroundGradient, Corner.Card).Padding(Space.Row).Spacing(Space.Snug).Size(220, 240);
}
