using Art.Theme;
using Common.Core.Common.Ui;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Cues;

partial class Pool8CoreCueChargeMenu
{
    private const float Width = 700;

    protected override Node Build() => MatchDialog("CueChargeTitle", Width,
        Row(Amount("coin", out _softAmountText, RowNumber), Amount("gem", out _hardAmountText, RowNumber))
            .Spacing(Space.Margin).As(out _topPanel),
        Stack(
            New(out _cueCardWidget),
            ConsumableCueChargeWidget.EmptyChargeMark().At(Anchor.TopRight, 12, 12).As(out _emptyChargeEffectsGo)),
        New(out _cueChargePanelWidget));
}
