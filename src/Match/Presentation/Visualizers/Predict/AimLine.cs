/*
 * Supplies the straight stroke for AimShape, which calls Trace once for a plain line and five
 * times, with different widths, for a glowing one.
 */
using System.Numerics;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class AimLine : AimShape
{
    private Vector2 _start;
    private Vector2 _end;

    public Vector2 start
    {
        get => _start;
        set => Set(ref _start, value);
    }

    public Vector2 end
    {
        get => _end;
        set => Set(ref _end, value);
    }

    protected override void Trace(SKCanvas canvas, SKPaint paint) => canvas.DrawLine(_start.X, _start.Y, _end.X, _end.Y, paint);
}
