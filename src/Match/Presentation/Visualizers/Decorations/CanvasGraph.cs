using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Bars side by side, each as high as its value says; 1 fills the rect.</summary>
public sealed class CanvasGraph : Graphic
{
    private float[] _values = [];

    public void SetValues(float[] values)
    {
        _values = [.. values];
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { ColorF = color };
        var width = size.X / _values.Length;
        for (var i = 0; i < _values.Length; i++)
            canvas.DrawRect(i * width, size.Y * (1 - _values[i]), width, size.Y * _values[i], paint);
    }
}
