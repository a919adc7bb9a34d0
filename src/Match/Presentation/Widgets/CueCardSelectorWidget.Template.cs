/*
 * Adds the mark for missing charges to the cue's card as its child, at the top right corner.
 */
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

partial class CueCardSelectorWidget
{
    protected override Node Build()
        => Stack(New(out _cueCardWidget).Add(ConsumableCueChargeWidget.EmptyChargeMark().At(Anchor.TopRight, 12, 12).As(out _emptyChargeEffectsGo)));
}
