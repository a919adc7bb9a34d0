using Art.Table;
using Art.Table.Hud;
using Common.Core.Hud;
using Orvex;

namespace Common.Core.Common.Ui;

partial class OpenDeckWidget
{
    private const float Size = 84;

    protected override Node Build() => HudParts.Button(MatchButton.Cue(CueLook.club), Size).As(out _clickRegistrator)
        .Add(ConsumableCueChargeWidget.EmptyChargeMark().At(Anchor.TopRight, 10, 10).As(out _emptyCueChargeMark));
}
