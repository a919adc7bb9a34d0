/*
 * Plays an effect as one animation clip, on a controller that the subclass must assign before
 * Play; rewinding first lets a reused instance start over.
 */
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Visualizers.Effects;

/// <summary>An effect that is one clip.</summary>
public abstract class BilliardPotEffect : BilliardEffect
{
    protected SimpleAnimationController _animation = null!;

    protected override bool IsPlaying() => _animation.isPlaying;

    protected override void PlayInternal()
    {
        _animation.SetNormalizedTimeWithStop(0);
        _animation.Play(1);
    }
}
