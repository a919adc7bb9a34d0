using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Predict;

/// <summary>
/// A line or ring of the aiming picture, in metres on the table. It is drawn anew only when something about it changes.
/// </summary>
internal abstract class AimShape : SceneGraphic
{
    private const int GlowSteps = 5;

    private readonly SKPaint _paint = new() { IsAntialias = true, IsStroke = true };
    private float _thickness;
    private float _glow;
    private float _fade = 1;
    private Color _outerColor;
    private SKBlendMode _blendMode = SKBlendMode.SrcOver;

    public float thickness
    {
        get => _thickness;
        set => Set(ref _thickness, value);
    }

    /// <summary>How far light reaches from the edges; its colour goes over into the outer one.</summary>
    public float glow
    {
        get => _glow;
        set => Set(ref _glow, value);
    }

    public Color outerColor
    {
        get => _outerColor;
        set => Set(ref _outerColor, value);
    }

    /// <summary>1 for all of its colour, 0 for nothing.</summary>
    public float fade
    {
        get => _fade;
        set => Set(ref _fade, value);
    }

    public SKBlendMode blendMode
    {
        get => _blendMode;
        set => Set(ref _blendMode, value);
    }

    protected abstract void Trace(SKCanvas canvas, SKPaint paint);

    protected sealed override void Draw(SKCanvas canvas)
    {
        _paint.BlendMode = _blendMode;
        if (_glow <= 0)
        {
            Trace(canvas, _thickness, color);
            return;
        }
        // layers of different width make a soft edge without a blur
        for (var i = 1; i <= GlowSteps; i++)
        {
            var near = i / (float)GlowSteps;
            var layer = Color.Lerp(_outerColor, color, near);
            Trace(canvas, _thickness + 2 * _glow * (1 - near), layer.WithAlpha(layer.a * near / GlowSteps * 2));
        }
    }

    protected override void OnDestroyed() => _paint.Dispose();

    private void Trace(SKCanvas canvas, float width, Color ink)
    {
        _paint.StrokeWidth = width;
        _paint.ColorF = ink.WithAlpha(ink.a * _fade);
        Trace(canvas, _paint);
    }
}
