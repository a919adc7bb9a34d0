using System.Numerics;
using Common.Core.Hud;
using Orvex;

namespace Client.Core.Hud;

/// <summary>Shows on the spin button where the cue will hit the ball. The button is there while the player can choose that.</summary>
public sealed class HitPositionButton : KelvoBehavior
{
    private Billiard _billiard = null!;
    private SpinBallPicture _aim = null!;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _aim = GetOrAdd<SpinBallPicture>();
        _billiard.spinPositionEvents.onSpinPositionChanged += RefreshAim;
        _billiard.controlStateEvents.onControlStateChanged += RefreshVisibility;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += RefreshVisibility;
        RefreshVisibility();
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard.spinPositionEvents.onSpinPositionChanged -= RefreshAim;
        _billiard.controlStateEvents.onControlStateChanged -= RefreshVisibility;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= RefreshVisibility;
    }

    private void RefreshAim() => _aim.spin = (Vector2)_billiard.spinPositionModel.spinPosition;

    private void RefreshVisibility() => sceneObject.SetActive(_billiard.isControlEnabled);
}
