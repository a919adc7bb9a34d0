/*
 * Draws plain and glowing rings with the same pooled AimRing shapes, between StartDrawing and
 * FinishDrawing.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Predict;

internal sealed class PredictRingsDrawer(Transform root, int layer) : PredictDrawer<AimRing>(root, layer)
{
    public void Draw(float thickness, Color color, Vector2 center, float radius)
    {
        if (thickness > 0)
            DrawNext(thickness, 0, color, color, center, radius);
    }

    /// <summary>Light around a ring, from the inner colour to the outer one.</summary>
    public void DrawGlow(float width, Color inner, Color outer, Vector2 center, float radius)
        => DrawNext(0, width, inner, outer, center, radius);

    /// <summary>
    /// Sets both thickness and glow each time, because a reused shape may have been the other kind
    /// before. A glow of 0.01 without thickness becomes strokes 0.016, 0.012, 0.008, 0.004 and 0
    /// wide.
    /// </summary>
    private void DrawNext(float thickness, float glow, Color inner, Color outer, Vector2 center, float radius)
    {
        var ring = Next();
        ring.thickness = thickness;
        ring.glow = glow;
        ring.color = inner;
        ring.outerColor = outer;
        ring.center = center;
        ring.radius = radius;
    }
}
