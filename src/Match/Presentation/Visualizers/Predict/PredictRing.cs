using System.Numerics;

namespace Common.Core.Visualizers.Predict;

/// <summary>A ball as it will stand at a contact.</summary>
public readonly record struct PredictRing(Vector2 center, float radius, bool fill);
