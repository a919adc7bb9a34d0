using System.Numerics;

namespace Common.Core.Visualizers.Predict;

/// <param name="start">On the table.</param>
/// <param name="end">On the table.</param>
/// <param name="fillPercent">The part that the force covers; 1 or more for all of it.</param>
/// <param name="strength">Less for what the player needs less.</param>
public readonly record struct PredictLine(Vector2 start, Vector2 end, float fillPercent, float strength = 1)
{
    /// <summary>Where the force ends.</summary>
    public Vector2 filledEnd => start + (end - start) * Math.Clamp(fillPercent, 0, 1);
}
