/*
 * Puts the booster's card and the buff's impact into one column and binds both for Prepare.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

partial class CoreParametersBoosterSpinInfoWidget
{
    protected override Node Build()
        => Column(New(out _coreParametersBoosterCardWidget), New(out _coreParametersBuffImpactWidget)).Spacing(Space.Row);
}
