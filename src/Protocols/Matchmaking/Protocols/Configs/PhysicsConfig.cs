/*
 * Holds the tuning of the ball simulation, from damping to speed limits. The values are integers
 * whose scale is not stated here.
 */
namespace Common.Matchmaking.Protocols.Configs;

public sealed class PhysicsConfig
{
    public uint linearDamping;
    public uint angularDamping;
    public uint angularDampingSpin;
    public uint ballBallRecoveryFactor;
    public uint ballWallRecoveryFactor;
    public uint sleepVelocityTreshold;
    public uint wallFriction;
    public uint timeStep;
    public int maxSubSteps;
    public uint maxSpeed;
    public uint maxBallRadius;
}
