/*
 * Lays out the charge panel in three rows: the bar with its icons, an explaining text, and the
 * switch for automatic charging beside the pay button. Elements that change later are bound to
 * fields here. EmptyChargeMark is shared with CueCardSelectorWidget, so a change to it shows in
 * both places.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class ConsumableCueChargeWidget
{
    private const float Width = 620;
    private const float IconSize = 56;

    /// <summary>
    /// Both energy icons lie in one Stack and so take the same place, which is why only one may be
    /// active at a time. One node can fill two fields: the switch gives both its state and its
    /// click registrator.
    /// </summary>
    protected override Node Build() => Column(
            Row(
                Stack(
                    Icon("energy", IconSize).As(out _hasChargesIcon),
                    Icon("energy", IconSize).Style(Done).As(out _emptyChargesIcon)),
                ProgressBar(Palette.honey, 36, out _chargeBar).Add(Text("", SmallNumber).At(Anchor.Center).As(out _chargesCountText)).Flex(),
                EmptyChargeMark().As(out _emptyChargeEffects)).Spacing(Space.Row),
            Text("CueChargesInfo", Message),
            Row(
                Switch().As(out _autoChargeUpSwitch).As(out _autoChargeUpClickRegistrator), Text("CueAutoChargeUp", Strong), Spacer(),
                Button(Pay, "CueChargeUp", Text("", RowNumber).As(out _chargeUpPriceText), Text("FreePrice", RowNumber).As(out _freePriceText))
                    .As(out _chargeUpClickRegistrator).As(out _chargeUpButtonColor)).Spacing(Space.Row))
        .Stretch().Spacing(Space.Cards).Width(Width);

    /// <summary>What asks for attention where a cue has no charges left.</summary>
    internal static Node EmptyChargeMark() => Row(Text("!", SmallNumber)).On(Art.Theme.Badge.needed).Size(38, 38).Style(Ready);
}
