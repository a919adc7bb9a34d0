using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>Strokes with soft surroundings, laid from a few lines of different widths: sharp at any size and without blur.</summary>
internal sealed class SoftPen : IDisposable
{
    private const float Step = 1.2f;

    public SKPaint paint { get; } = new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Butt, StrokeJoin = SKStrokeJoin.Round,
    };

    public void Line(SKCanvas canvas, SKPoint from, SKPoint to, float width, SKColor color)
    {
        (paint.StrokeWidth, paint.Color) = (width, color);
        canvas.DrawLine(from, to, paint);
    }

    public void Ring(SKCanvas canvas, float radius, float width, SKColor color)
    {
        (paint.StrokeWidth, paint.Color) = (width, color);
        canvas.DrawCircle(0, 0, radius, paint);
    }

    public void Path(SKCanvas canvas, SKPath path, float width, SKColor color)
    {
        (paint.StrokeWidth, paint.Color) = (width, color);
        canvas.DrawPath(path, paint);
    }

    /// <param name="reach">How far the softness goes beyond the line; the colour's strength is that next to it.</param>
    public void SoftLine(SKCanvas canvas, SKPoint from, SKPoint to, float width, float reach, SKColor color)
    {
        var layers = Layers(reach);
        for (var i = 1; i <= layers; i++)
            Line(canvas, from, to, width + Halo(reach, i, layers), color.Fade(1f / layers));
    }

    public void SoftRing(SKCanvas canvas, float radius, float width, float reach, SKColor color)
    {
        var layers = Layers(reach);
        for (var i = 1; i <= layers; i++)
            Ring(canvas, radius, width + Halo(reach, i, layers), color.Fade(1f / layers));
    }

    public void SoftPath(SKCanvas canvas, SKPath path, float width, float reach, SKColor color)
    {
        var layers = Layers(reach);
        for (var i = 1; i <= layers; i++)
            Path(canvas, path, width + Halo(reach, i, layers), color.Fade(1f / layers));
    }

    /// <summary>Narrow layers lie closer together: the softness fades quickly first, then slowly.</summary>
    private static float Halo(float reach, int layer, int layers) => 2 * reach * MathF.Pow((float)layer / layers, 1.5f);

    private static int Layers(float reach) => (int)MathF.Ceiling(reach / Step);

    public void Dispose() => paint.Dispose();
}
