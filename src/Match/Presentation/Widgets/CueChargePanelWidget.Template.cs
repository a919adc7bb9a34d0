using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CueChargePanelWidget
{
    protected override Node Build() => Stack(
        New(out _consumableCueChargeWidget),
        Row(Icon("energy", 56), Text("CueUnlimitedCharge", Strong)).Spacing(Space.Row).As(out _unlimitedCharge));
}
