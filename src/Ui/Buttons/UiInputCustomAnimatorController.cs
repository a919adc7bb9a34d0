using QuarnMobile.Ui.AnimationController;

namespace Common.Ui.Buttons;

/// <summary>Runs an animation to where the element stands between released and pressed.</summary>
public sealed class UiInputCustomAnimatorController : BasePressedViewController
{
    private SimpleAnimationController? _animationController;

    /// <summary>The controller beside it, unless another is set.</summary>
    public SimpleAnimationController animationController
    {
        get => _animationController ??= GetOrAdd<SimpleAnimationController>();
        set => _animationController = value;
    }

    public void SetAnimationTime(float normalizedValue) => animationController.SetNormalizedTimeWithStop(normalizedValue);

    protected override void Apply(float normalizedValue) => SetAnimationTime(normalizedValue);
}
