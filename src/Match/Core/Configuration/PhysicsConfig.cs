namespace Common.Core.Configuration;

/// <summary>How balls roll and bounce. Lengths are in metres, times in seconds.</summary>
public class PhysicsConfig
{
    public float linearDamping;
    public float angularDamping;
    public float angularDampingSpin;

    /// <summary>The struck ball's share of the approach speed.</summary>
    public float ballBallRecoveryFactor;
    public float ballFrozenBallRecoveryFactor;
    public float ballWallRecoveryFactor;
    public float sleepVelocityTreshold;
    public float wallFriction;
    public float timeStep;
    public int maxSubSteps;
    public float maxSpeed;
    public float maxBallRadius;
}
