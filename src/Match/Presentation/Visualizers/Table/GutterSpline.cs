using System.Numerics;

namespace Common.Core.Visualizers.Table;

/// <summary>The way through the gutter, from 0 at its entry to 1 at its end.</summary>
public readonly record struct GutterSpline(Vector3 start, Vector3 end)
{
    public float length => Vector3.Distance(start, end);

    public Vector3 Evaluate(float normalizedPosition) => Vector3.Lerp(start, end, normalizedPosition);
}
