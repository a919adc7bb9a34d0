/*
 * Draws plain lines with pooled AimLine shapes, between StartDrawing and FinishDrawing. The blend
 * mode holds for the lines drawn after it is set and lasts across frames until it is changed or
 * reset.
 */
using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class PredictLinesDrawer(Transform root, int layer) : PredictDrawer<AimLine>(root, layer)
{
    /// <summary>
    /// The square of 0.001, so lines shorter than a millimetre are skipped without taking a root.
    /// </summary>
    public const float LineLengthThresholdSquared = 1e-6f;

    private SKBlendMode _blendMode = SKBlendMode.SrcOver;

    public void SetBlendMode(SKBlendMode blendMode) => _blendMode = blendMode;

    public void ResetBlendMode() => _blendMode = SKBlendMode.SrcOver;

    public void Draw(float thickness, Color color, Vector2 start, Vector2 end)
    {
        if (thickness <= 0 || Vector2.DistanceSquared(start, end) < LineLengthThresholdSquared)
            return;
        var line = Next();
        line.blendMode = _blendMode;
        line.thickness = thickness;
        line.color = color;
        line.start = start;
        line.end = end;
    }
}
