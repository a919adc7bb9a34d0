using System.Threading.Tasks;
using SkiaSharp;

namespace Orvex;

/// <summary>Where the processor draws, a large area is cut into bands, one for each core.</summary>
public static class Bands
{
    /// <summary>For less, waking another core costs more than it saves.</summary>
    private const int PixelsOfABand = 50_000;

    public static void Draw(SKPicture picture, SKPixmap pixels, SKRectI area)
    {
        var count = Count(area);
        Parallel.For(0, count, band =>
        {
            using var surface = SKSurface.Create(pixels);
            surface.Canvas.ClipRect(area with { Top = area.Top + area.Height * band / count, Bottom = area.Top + area.Height * (band + 1) / count });
            surface.Canvas.DrawPicture(picture);
        });
    }

    /// <param name="origin">Of the surface, where the layers and the area count.</param>
    /// <param name="drawOver">What lies over all layers.</param>
    internal static void Redraw(
        SKSurface surface, SKPointI origin, SKRectI area, Color background, ReadOnlySpan<Layer> layers, Action<SKCanvas>? drawOver = null)
    {
        var own = SKRectI.Create(area.Location - new SKSizeI(origin), area.Size);
        var canvas = surface.Canvas;
        canvas.Save();
        canvas.ClipRect(own);
        // also tells the surface that its snapshot is out of date
        canvas.Clear(background);
        using var recorder = Count(area) > 1 && surface.Context == null ? new SKPictureRecorder() : null;
        var target = recorder?.BeginRecording(own) ?? canvas;
        target.Translate(-origin.X, -origin.Y);
        foreach (var layer in layers)
            layer.Draw(target, area);
        drawOver?.Invoke(target);
        canvas.Restore();
        if (recorder == null)
            return;
        using var picture = recorder.EndRecording();
        using var pixels = surface.PeekPixels();
        Draw(picture, pixels, own);
    }

    private static int Count(SKRectI area) => Math.Clamp(area.Width * area.Height / PixelsOfABand, 1, Environment.ProcessorCount);
}
