using System.Runtime.InteropServices;
using Quelnum;

namespace Billiard.Physics;

// Hashed as its 48 bytes, so the order of the fields is part of the contract with the server.
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct BilliardPhysicsConfig
{
    public quelnum linearDamping;
    public quelnum angularDamping;
    public quelnum angularDampingSpin;
    public quelnum ballBallRecoveryFactor;
    public quelnum ballFrozenBallRecoveryFactor;
    public quelnum ballWallRecoveryFactor;
    public quelnum sleepVelocityTreshold;
    public quelnum wallFriction;
    public quelnum timeStep;
    public int maxSubSteps;
    public quelnum maxSpeed;
    public quelnum maxBallRadius;
}
