using Common.Core.Common.Ui;
using Common.Core.Components.ControlState;
using Core.Pool8.Ui.Helpers;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Boosters;

/// <summary>Frames the force control that it stands on while its participant's booster adds to the force.</summary>
public sealed class ForceControlFrameEffectsAdapter(bool isOpponent) : KelvoBehavior
{
    private ForceControlBoosterFrameWidget _frameWidget;

    protected override Node Build() => Box(New(out _frameWidget)).Fill();

    protected override void OnStarted()
    {
        Refresh();
        Billiard.instance.controlStateEvents.onControlStateChanged += OnControlStateChanged;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            Billiard.instance.controlStateEvents.onControlStateChanged -= OnControlStateChanged;
    }

    private void OnControlStateChanged()
    {
        if (Billiard.instance.controlStateModel.state == State.Controlling)
            Refresh();
    }

    private void Refresh()
    {
        var match = Billiard8Pool.instance;
        var participantIndex = isOpponent ? match.opponentParticipantIndex : match.playerParticipantIndex;
        var impact = CoreParticipantContextFactory.IsForceBuffEffectActive(participantIndex)
            ? CoreParticipantContextFactory.GetCoreParametersForceBuffImpactContext(participantIndex)
            : null;
        _frameWidget.sceneObject.SetActive(impact != null);
        if (impact != null)
            _frameWidget.Prepare(new() { isEffectActive = true, frameGradient = impact.backgroundGradient });
    }
}
