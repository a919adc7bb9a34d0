using SkiaSharp;

namespace Art.Table;

/// <summary>A light in a pocket: called, to be called, or just potted into. Canvas in metres, y up, around the pocket.</summary>
public sealed class PocketGlow : IDisposable
{
    private readonly SKPaint _inside;
    private readonly SKPaint _ring = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    private readonly SKColor _color;

    public PocketGlow(SKColor color)
    {
        _color = color;
        using var light = SKShader.CreateRadialGradient(
            default, 1, [Faded(0.10f), Faded(0.14f), Faded(0.34f), Faded(0.80f)], [0, 0.5f, 0.75f, 1], SKShaderTileMode.Clamp);
        _inside = new SKPaint { IsAntialias = true, Shader = light };
    }

    /// <summary>A called pocket glows from inside.</summary>
    public void Draw(SKCanvas canvas, float radius, float alpha = 1)
    {
        canvas.Save();
        canvas.Scale(radius);
        _inside.Color = SKColors.Black.WithAlpha((byte)(255 * alpha));
        canvas.DrawCircle(0, 0, 1, _inside);
        canvas.Restore();
        Ring(canvas, radius, 2.4f, alpha);
    }

    /// <summary>A ring that leaves the pocket when a ball has fallen.</summary>
    /// <param name="progress">From 0 to 1.</param>
    public void DrawPotLight(SKCanvas canvas, float radius, float progress)
    {
        var alpha = 0.8f * (1 - progress);
        radius *= float.Lerp(1, 1.9f, progress);
        for (var width = 4f; width < 20; width += 5)
            Ring(canvas, radius, width, alpha * 0.16f);
        Ring(canvas, radius, 3, alpha);
    }

    private void Ring(SKCanvas canvas, float radius, float width, float alpha)
    {
        _ring.StrokeWidth = width / Units.PerMetre;
        _ring.Color = Faded(alpha);
        canvas.DrawCircle(0, 0, radius, _ring);
    }

    private SKColor Faded(float alpha) => _color.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    public void Dispose()
    {
        _inside.Dispose();
        _ring.Dispose();
    }
}
