/*
 * Supplies the circular stroke for AimShape; the stroke is centred on the radius, so half of its
 * thickness lies outside the circle and half inside.
 */
using System.Numerics;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

internal sealed class AimRing : AimShape
{
    private Vector2 _center;
    private float _radius;

    public Vector2 center
    {
        get => _center;
        set => Set(ref _center, value);
    }

    public float radius
    {
        get => _radius;
        set => Set(ref _radius, value);
    }

    protected override void Trace(SKCanvas canvas, SKPaint paint) => canvas.DrawCircle(_center.X, _center.Y, _radius, paint);
}
