using System.Numerics;

namespace Orvex;

/// Places are relative to the particle system.
public struct Particle
{
    public Vector2 position;
    public Vector2 velocity;
    public float startLifetime;
    public float remainingLifetime;
    public float size;

    /// In degrees, and degrees a second.
    public float rotation;

    public float spin;

    /// A number of its own from 0 to 1, for whatever should differ from particle to particle.
    public float seed;

    /// 0 at its birth, 1 at its end.
    public readonly float age => 1 - remainingLifetime / startLifetime;
}
