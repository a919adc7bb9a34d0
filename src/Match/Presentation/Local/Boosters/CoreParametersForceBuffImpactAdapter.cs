using System.Numerics;
using Client.Core.Hud;
using Common.Core.Common.Ui;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Components.ControlState;
using Common.Core.Helpers;
using Core.Pool8.Ui.Helpers;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Boosters;

/// <summary>Tells beside the cue ball what a booster adds to the force of the break. Never lies on the aiming line.</summary>
public sealed class CoreParametersForceBuffImpactAdapter : KelvoBehavior
{
    private readonly float _buffWidgetBallRadiusDistanceCoefficient = 6;

    private CoreParametersBuffImpactWidget _buffImpactWidget;
    private LockableWidget _buffImpactLockableWidget;
    private bool _isActive;

    /// <summary>Across the aim, in radii of the ball.</summary>
    public static Vector2 GetOffset(Vector2 direction, float distance) =>
        new Vector2(-direction.Y, direction.X).Normalized() * distance;

    protected override Node Build() => Box(New(out _buffImpactWidget).Active(false).As(out _buffImpactLockableWidget)).Style(ClickThrough);

    protected override void OnStarted()
    {
        Refresh();
        Billiard.instance.controlStateEvents.onControlStateChanged += Refresh;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            Billiard.instance.controlStateEvents.onControlStateChanged -= Refresh;
    }

    protected override void OnLateUpdate()
    {
        _buffImpactWidget.sceneObject.SetActive(_isActive && !Billiard.instance.draggingBallModel.dragging);
        if (!_isActive)
            return;
        var offset = GetOffset((Vector2)Billiard.instance.cueAngleModel.direction, _buffWidgetBallRadiusDistanceCoefficient);
        transform.position = new Vector3(CueBallOnScreen.position + CueBallOnScreen.radius * offset, 0);
    }

    private void Refresh()
    {
        var match = Billiard8Pool.instance;
        var context = CoreParticipantContextFactory.GetCoreParametersForceBuffImpactContext(match.currentPlayerIndex);
        _isActive = context != null && Billiard.instance.controlStateModel.state == State.Controlling
            && CoreParticipantContextFactory.IsForceBuffEffectActive(match.currentPlayerIndex);
        if (context == null)
            return;
        _buffImpactWidget.Prepare(context);
        _buffImpactLockableWidget.SetLocked(!match.IsLocalPlayerTurn());
    }
}
