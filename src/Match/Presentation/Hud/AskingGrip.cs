using Orvex;

namespace Common.Core.Hud;

/// <summary>The grip of the pull slider beside it moves when the player doesn't.</summary>
public sealed class AskingGrip : KelvoBehavior
{
    private const float Delay = 3;
    private const float Seconds = 1.6f;
    private const float Way = 4;

    private PullSliderPicture _slider = null!;
    private float _idleTime;

    protected override void OnCreated() => _slider = GetComponent<PullSliderPicture>()!;

    protected override void OnUpdate()
    {
        // the slider is faded out while it can't be used
        var isWaiting = engine.pointer.pressed.Count == 0 && GetComponentInParent<CanvasGroup>() is not { alpha: < 1 };
        _idleTime = isWaiting ? _idleTime + frame.unscaledDeltaTime : 0;
        var asking = MathF.Max(0, _idleTime - Delay) / Seconds;
        // in whole units: each step draws the whole slider anew
        _slider.gripShift = MathF.Round(Way * (1 - MathF.Cos(asking * MathF.Tau)) / 2);
    }
}
