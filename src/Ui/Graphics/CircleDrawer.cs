using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>A disc or a part of one, as large as fits, with a gradient from its middle to its rim.</summary>
public sealed class CircleDrawer : Graphic
{
    private Color _middleColor = Color.White;
    private Color _radiusColor = Color.White;
    private Vector2 _anglesRange = new(0, 360);
    private float _outlineThickness;
    private bool _renderOutline;
    private Color _outlineColor = Color.White;

    public Color middleColor { get => _middleColor; set => Set(ref _middleColor, value); }
    public Color radiusColor { get => _radiusColor; set => Set(ref _radiusColor, value); }

    /// <summary>Where the part begins and ends: in degrees from the top, with the clock.</summary>
    public Vector2 anglesRange { get => _anglesRange; set => Set(ref _anglesRange, value); }

    /// <summary>The disc leaves room for its outline, even where none is drawn.</summary>
    public float outlineThickness { get => _outlineThickness; set => Set(ref _outlineThickness, value); }

    public bool renderOutline { get => _renderOutline; set => Set(ref _renderOutline, value); }
    public Color outlineColor { get => _outlineColor; set => Set(ref _outlineColor, value); }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var center = new SKPoint(size.X / 2, size.Y / 2);
        var radius = Math.Min(size.X, size.Y) / 2;
        var inside = radius - _outlineThickness;
        var start = _anglesRange.X - 90;
        var sweep = _anglesRange.Y - _anglesRange.X;
        if (inside > 0)
        {
            using var fill = SKShader.CreateRadialGradient(center, inside, [(SKColor)_middleColor, (SKColor)_radiusColor], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = fill };
            canvas.DrawArc(Around(inside), start, sweep, true, paint);
        }
        // a stroke without width would still be a pixel wide
        if (!_renderOutline || _outlineThickness <= 0)
            return;
        using var outline = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = _outlineThickness, ColorF = _outlineColor };
        canvas.DrawArc(Around(radius - _outlineThickness / 2), start, sweep, false, outline);

        SKRect Around(float distance) => new(center.X - distance, center.Y - distance, center.X + distance, center.Y + distance);
    }
}
