using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Messages;

partial class BilliardSmallMessagesUi
{
    private const float Way = 24;

    protected override Node Build()
    {
        var root = Box(
            Box(
                HudParts.Prompt("SmallMessageCallPocket").As(out SceneObject callingPocket),
                HudParts.Notice(Text("SmallMessageCueCharged", Body)).As(out SceneObject chargeUp))
            .As(out _panelGo).As(out var panel).As(out _showHideAnimator));
        _configsDict = new() { ["CallingPocket"] = callingPocket, ["CueChargesAutoChargeUp"] = chargeUp };
        _showHideAnimator.AddShowing(new Clip("Show", .22f)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => panel.rect.anchoredPosition = new(0, -way), Way, 0, ease: Ease.Out));
        return root;
    }
}
