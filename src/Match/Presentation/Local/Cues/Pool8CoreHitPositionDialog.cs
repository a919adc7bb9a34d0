using Client.Core.Controls;
using Client.Core.Hud;
using Common.Core.Common.Ui;
using Core.Pool8.Ui.Helpers;
using Orvex;
using Quarn;
using static Client.Core.Menus.DialogParts;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Client.Core.Cues;

/// <summary>The spin dialog of an eight-ball match, which also tells what a booster does for the spin.</summary>
[Original("Prefabs/Menus/Dialogs/" + DialogName)]
public sealed class Pool8CoreHitPositionDialog : KelvoBehavior
{
    private const string DialogName = "Pool8CoreHitPositionDialog";

    private ControlHitPositionUi _controlHitPositionUi;
    private CoreParametersBoosterSpinInfoWidget _coreParametersBoosterSpinInfoWidget;
    private VertexGradient _spinBuffFrameGradient;

    protected override Node Build() => Menu(Box(
            SpinFrame(out _spinBuffFrameGradient),
            CoreHitPositionDialog.SpinBall(out _controlHitPositionUi),
            New(out _coreParametersBoosterSpinInfoWidget).At(Anchor.Center, 420))
        .Size(1100, 500).At(Anchor.Center));

    protected override void OnCreated() => _controlHitPositionUi.Prepare(DialogName);

    protected override void OnEnabled()
    {
        var context = CoreParticipantContextFactory.GetCurrentCoreParametersBoosterSpinInfoContext();
        _coreParametersBoosterSpinInfoWidget.sceneObject.SetActive(context != null);
        _spinBuffFrameGradient.sceneObject.SetActive(context != null);
        if (context == null)
            return;
        _coreParametersBoosterSpinInfoWidget.Prepare(context);
        _spinBuffFrameGradient.SetGradient(context.buffImpactWidgetContext.backgroundGradient, false);
    }
}
