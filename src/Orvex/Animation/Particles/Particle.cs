using System.Numerics;

namespace Orvex;

/// <summary>Places are relative to the particle system.</summary>
public struct Particle
{
    public Vector2 position;
    public Vector2 velocity;
    public float startLifetime;
    public float remainingLifetime;
    public float size;

    /// <summary>In degrees, and degrees a second.</summary>
    public float rotation;

    public float spin;

    /// <summary>A number of its own from 0 to 1, for whatever should differ from particle to particle.</summary>
    public float seed;

    /// <summary>0 at its birth, 1 at its end.</summary>
    public readonly float age => 1 - remainingLifetime / startLifetime;
}
