namespace Common.Core.Configuration;

/// <summary>In seconds.</summary>
public class HitAnimationTimingsConfig
{
    /// <summary>How long the aiming lines stay after a shot.</summary>
    public float predictAfterHitDelay;

    /// <summary>How long the cue's stroke takes to reach the ball.</summary>
    public float cueHitDelay;
}
