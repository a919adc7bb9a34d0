using SkiaSharp;

namespace Orvex;

/// <summary>How a shape is drawn: filled, or with a thickness as a line. Corner colours, if any, go over its bounds.</summary>
public readonly record struct ShapeStyle(
    float thickness = 0, SKBlendMode blendMode = SKBlendMode.SrcOver, CornerColors? corners = null)
{
    public ShapeStyle() : this(0) { }

    internal void Draw(SKCanvas canvas, Shape shape, Color color, SKRect bounds)
    {
        using var shader = corners?.CreateShader(bounds);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            ColorF = color,
            BlendMode = blendMode,
            IsStroke = thickness > 0 || shape is Line,
            StrokeWidth = thickness,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
            Shader = shader,
        };
        shape.Draw(canvas, paint);
    }
}
