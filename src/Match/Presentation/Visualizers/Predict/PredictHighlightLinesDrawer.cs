/*
 * Draws glowing lines with pooled AimLine shapes; call Draw between StartDrawing and
 * FinishDrawing. The glow adds its width on both sides of the line's thickness.
 */
using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class PredictHighlightLinesDrawer(Transform root, int layer) : PredictDrawer<AimLine>(root, layer)
{
    public void Draw(float lineThickness, float glowWidth, SKBlendMode blendMode, Color inner, Color outer, Vector2 start, Vector2 end)
    {
        // Leaves before Next, so that an invisible line takes no shape.
        if (glowWidth <= 0 || Vector2.DistanceSquared(start, end) < PredictLinesDrawer.LineLengthThresholdSquared)
            return;
        var line = Next();
        line.blendMode = blendMode;
        line.thickness = lineThickness;
        line.glow = glowWidth;
        line.color = inner;
        line.outerColor = outer;
        line.start = start;
        line.end = end;
    }
}
