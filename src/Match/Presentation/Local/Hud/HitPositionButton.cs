using System.Numerics;
using Common.Core.Hud;
using Orvex;

namespace Client.Core.Hud;

/// <summary>Shows on the spin button where the cue will hit the ball.</summary>
public sealed class HitPositionButton : KelvoBehavior
{
    private Billiard _billiard = null!;
    private SpinBallPicture _aim = null!;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _aim = GetOrAdd<SpinBallPicture>();
        _billiard.spinPositionEvents.onSpinPositionChanged += Refresh;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            _billiard.spinPositionEvents.onSpinPositionChanged -= Refresh;
    }

    private void Refresh() => _aim.spin = (Vector2)_billiard.spinPositionModel.spinPosition;
}
