/*
 * Lets flows ask for a flying effect without access to those waiting.
 */
namespace Common.FlyingEffects;

public interface IFlyingEffectsSequenceAddable
{
    void AddEffect(FlyingEffectsSequence.EffectContext effectContext);
}
