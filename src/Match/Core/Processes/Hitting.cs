using Common.Core.Components.ControlState;
using Hit = Common.Core.Components.Hit;

namespace Common.Pool.Core.Processes.Hitting;

/// <summary>Applies a requested hit once the cue's stroke on the screen has reached the ball.</summary>
public sealed class Hitting(IModel controlStateModel, Hit.IModel hitModel, Hit.IController hitController)
{
    /// <summary>Whoever handles the applied hit must leave the state Hitting before the next tick.</summary>
    public void Tick(float deltaTime, int matchStateId)
    {
        if (controlStateModel.state != State.Hitting)
            return;
        if (hitModel.hitContext == null)
            throw new InvalidOperationException("Hit context not set");

        if (hitModel.currentHitDelay > 0)
            hitController.SetHitDelay(hitModel.currentHitDelay - deltaTime);
        else
            hitController.ApplyHit(matchStateId);
    }
}
