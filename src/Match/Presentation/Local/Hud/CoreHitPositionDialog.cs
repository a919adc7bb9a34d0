using Client.Core.Controls;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Hud;

/// <summary>The cue ball, large enough to choose where the cue hits it.</summary>
[Original("Prefabs/Menus/Dialogs/CoreHitPositionDialog")]
public sealed class CoreHitPositionDialog : KelvoBehavior
{
    private const string DialogName = "CoreHitPositionDialog";

    private ControlHitPositionUi _controlHitPositionUi;

    protected override Node Build() => Menu(SpinBall(out _controlHitPositionUi));

    protected override void OnCreated() => _controlHitPositionUi.Prepare(DialogName);

    public static Node SpinBall(out ControlHitPositionUi control) => Box().Size(SpinBallSize, SpinBallSize).At(Anchor.Center).As(out control);
}
