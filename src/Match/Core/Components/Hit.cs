/*
 * Holds one shot between the request and the strike. SetHit stores it, starts the delay at
 * cueHitDelay and raises onHitRequested; SetHitDelay lets outside code update the delay; ApplyHit
 * takes the shot out and hands it to onHitApplied. No timer runs here, and ApplyHit doesn't check
 * that the delay has run out, so the caller decides when to strike.
 */
using Common.Core.Pool8;

namespace Common.Core.Components.Hit;

public interface IModel
{
    /// <summary>The shot that waits for the cue's stroke.</summary>
    HitContext? hitContext { get; }
    float currentHitDelay { get; }
    float cueHitDelay { get; }
}

public interface IController
{
    void SetHit(HitContext hitContext);
    void SetHitDelay(float newHitDelay);
    void ApplyHit(int matchStateId);
}

public interface IEvents
{
    event Action<HitContext>? onHitApplied;
    event Action? onHitRequested;
}

public sealed class Component(float cueHitDelay) : IModel, IController, IEvents
{
    public event Action<HitContext>? onHitApplied;
    public event Action? onHitRequested;

    public HitContext? hitContext { get; private set; }
    public float currentHitDelay { get; private set; }
    public float cueHitDelay { get; } = cueHitDelay;

    /// <summary>
    /// A shot still waiting is replaced without notice, and the delay starts over.
    /// </summary>
    public void SetHit(HitContext hitContext)
    {
        this.hitContext = hitContext;
        currentHitDelay = cueHitDelay;
        onHitRequested?.Invoke();
    }

    public void SetHitDelay(float newHitDelay) => currentHitDelay = newHitDelay;

    public void ApplyHit(int matchStateId)
    {
        // Throws when no shot is waiting, so one SetHit allows one ApplyHit.
        var hit = hitContext ?? throw new InvalidOperationException("Hit context not set");
        // Cleared before the event, so a listener may set the next shot without having it wiped
        // afterwards.
        hitContext = null;
        currentHitDelay = 0;
        PvpLogger.Warning(
            $"Hit. stateId: {matchStateId}\n" +
            $"hitForce: {hit.force:f9}\n" +
            $"hitDirection: {hit.hitDirection.x:f9} | {hit.hitDirection.y:f9}\n" +
            $"hitSpin: {hit.spin.x:f9} | {hit.spin.y:f9}\n" +
            $"hitForce raw: {hit.force.rawValue}\n " +
            $"hitDirection raw: {hit.hitDirection.x.rawValue} | {hit.hitDirection.y.rawValue}\n" +
            $"hitSpin raw: {hit.spin.x.rawValue} | {hit.spin.y.rawValue}");
        onHitApplied?.Invoke(hit);
    }
}
