using System.Numerics;

namespace Common.Core.Visualizers.Predict;

/// <summary>Stands where the cue ball would hit a ball that must not be hit first.</summary>
public readonly record struct BreakMark(bool active, Vector2 center, float size);
