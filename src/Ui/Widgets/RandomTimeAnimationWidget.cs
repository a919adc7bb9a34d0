using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Ui.Widgets;

/// <summary>Plays an animation again and again, with a pause of changing length after each play.</summary>
public sealed class RandomTimeAnimationWidget : KelvoBehavior
{
    private SimpleAnimationController? _animationController;
    private float _waitTimer;

    /// <summary>The controller beside it, unless another is set.</summary>
    public SimpleAnimationController animationController
    {
        get => _animationController ??= GetOrAdd<SimpleAnimationController>();
        set => _animationController = value;
    }

    public float pauseTime { get; set; }

    /// <summary>The most that is added to the pause.</summary>
    public float pauseDeviation { get; set; }
    public bool startOnAwake { get; set; }

    public void UpdateWaitTimer() => _waitTimer = pauseTime + engine.random.Range(0, pauseDeviation);

    protected override void OnStarted()
    {
        if (startOnAwake)
            _waitTimer = 0;
        else
            UpdateWaitTimer();
        animationController.SetNormalizedTimeWithStop(1);
    }

    protected override void OnUpdate()
    {
        if (animationController.normalizedTime < 1)
            return;
        _waitTimer -= frame.deltaTime;
        if (_waitTimer > 0)
            return;
        animationController.SetNormalizedTimeWithStop(0);
        animationController.Play(1);
        UpdateWaitTimer();
    }
}
