using Art.Table.Hud;
using Orvex;
using static Client.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Controls;

partial class ControlForceUi
{
    private const float ForceMiddle = 36;
    private const float TipAtRest = 84;
    private const float AskingDelay = 3;
    private const float AskingTime = 1.6f;
    private const float AskingWay = 4;

    protected override Node Build() =>
        Box(
            Box().Name("Travel").At(Anchor.Top, 0, -TipAtRest).Size(0, PullSlider.Travel).As(out _parent),
            Text("0", 36).At(Anchor.Top, 0, 30 - ForceMiddle).Size(84, 60)
                .With<Text>(text => text.font = Font.Get("OpenSans_SemiCondensed-ExtraBold")).As(out _forceText))
        .Size(84, 650).As(out _cue).Style(Untouchable);
}
