using System.Collections;
using QuarnMobile.Ui.AnimationController;

namespace QuarnMobile.Ui.ActivityMenuComponents;

/// <summary>Plays the menu's animation forward to show and backward to hide it: 0 is its hidden look, 1 the shown one.</summary>
public abstract class AnimatedActivityMenuComponent : CanvasActivityMenuComponent
{
    private PingPongAnimationController? _contentPingPongAnimationController;

    /// <summary>The controller beside it, unless another one is set.</summary>
    public PingPongAnimationController pongAnimationController
    {
        get => _contentPingPongAnimationController ??= GetOrAdd<PingPongAnimationController>();
        set => _contentPingPongAnimationController = value;
    }

    public override void Construct()
    {
        base.Construct();
        pongAnimationController.SetNormalizedTimeWithStop(0);
    }

    protected override IEnumerator ShowProcess()
    {
        pongAnimationController.Play(true);
        return WaitFor(static time => time >= 1);
    }

    protected override void ShowImmediately() => pongAnimationController.SetNormalizedTimeWithStop(1);

    protected override IEnumerator HideProcess()
    {
        pongAnimationController.Play(false);
        return WaitFor(static time => time <= 0);
    }

    protected override void HideImmediately() => pongAnimationController.SetNormalizedTimeWithStop(0);

    /// <summary>Over one frame after the animation was first seen there, so that its last pose is on the screen.</summary>
    private IEnumerator WaitFor(Func<float, bool> isThere)
    {
        bool wasThere;
        do
        {
            wasThere = isThere(pongAnimationController.normalizedTime);
            yield return null;
        }
        while (!wasThere);
    }
}
