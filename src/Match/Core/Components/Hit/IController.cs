/*
 * Drives a shot in order: set it, update its delay, apply it.
 */
namespace Common.Core.Components.Hit;

public interface IController
{
    void SetHit(HitContext hitContext);
    void SetHitDelay(float newHitDelay);
    void ApplyHit(int matchStateId);
}
