using System.Numerics;

namespace Client.Core.Ai.Shots;

/// <summary>The force is that of the cue; the hit position is the spin.</summary>
public readonly record struct HitParameters(float force, Vector2 hitPosition, Vector2 direction);
