using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A light in a pocket: called, to be called, or just potted into. Canvas in metres, y up, around the pocket.</summary>
public sealed class PocketGlow : IDisposable
{
    private readonly SKPaint _inside;
    private readonly SoftPen _pen = new();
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
        _inside.Color = SKColors.Black.Fade(alpha);
        canvas.DrawCircle(0, 0, 1, _inside);
        canvas.Restore();
        canvas.SaveInUnits();
        _pen.Ring(canvas, radius * Units.PerMetre, 2.4f, Faded(alpha));
        canvas.Restore();
    }

    /// <summary>A ring that leaves the pocket when a ball has fallen.</summary>
    /// <param name="progress">From 0 to 1.</param>
    public void DrawPotLight(SKCanvas canvas, float radius, float progress)
    {
        var color = Faded(0.8f * (1 - progress));
        canvas.SaveInUnits();
        radius *= Units.PerMetre * float.Lerp(1, 1.9f, progress);
        _pen.SoftRing(canvas, radius, 3, 8, color.Fade(0.5f));
        _pen.Ring(canvas, radius, 3, color);
        canvas.Restore();
    }

    private SKColor Faded(float alpha) => _color.Fade(alpha);

    public void Dispose()
    {
        _inside.Dispose();
        _pen.Dispose();
    }
}
