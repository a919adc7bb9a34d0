using Common.Core.Hud;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CueOutOfChargeMessageWidget
{
    private const float Seconds = .26f;

    protected override Node Build()
    {
        var panel = HudParts.Notice(Icon("energy", 32), Text("CueOutOfCharge", Body)).Alpha(0);
        return Box(panel).With<ClipPlayer>(player => player.Add("Show", Seconds)
            .Track(value => panel.alpha = value, 0, 1, ease: Ease.Linear)
            .Track(value => panel.Scale(value), .92f, 1, ease: Ease.Out)).As(out _animationController);
    }
}
