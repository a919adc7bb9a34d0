/*
 * Lets a consumer check for waiting effects and take them in order.
 */
namespace Common.FlyingEffects;

public interface IFlyingEffectsSequenceConsumable
{
    bool hasEffectsToShow { get; }

    /// <summary>The oldest one.</summary>
    FlyingEffectsSequence.EffectContext ConsumeEffect();
}
