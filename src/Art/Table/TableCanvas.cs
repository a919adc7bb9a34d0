using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Art.Table;

/// <summary>
/// A canvas in interface units from the table's centre, y down, for what is painted once for a window. Its areas can
/// also be computed pixel by pixel.
/// </summary>
internal sealed class TableCanvas
{
    public static readonly SKColor shade = new(0xFF00100C);
    public static readonly SKColor night = new(0xFF03090C);
    public static readonly SKColor brass = new(0xFFD9AE69);

    private readonly TableLayout _layout;

    public TableCanvas(SKCanvas canvas, TableLayout layout)
    {
        this.canvas = canvas;
        _layout = layout;
        canvas.SetMatrix(layout.fromUnits);
    }

    public SKCanvas canvas { get; }

    /// <summary>Fills an area with linear colours found by their place on the table.</summary>
    public void Fill(SKRect area, Func<Vector2, Vector3> colorAt)
    {
        var pixels = SKRectI.Intersect(
            SKRectI.Ceiling(_layout.fromUnits.MapRect(area), true), new(0, 0, _layout.width, _layout.height));
        if (pixels.IsEmpty)
            return;
        Vector2 corner = new SKPoint(pixels.Left - _layout.center.X, pixels.Top - _layout.center.Y);
        var density = _layout.density;
        using var image = LinearLight.Paint(pixels.Size, [MethodImpl(MethodImplOptions.AggressiveOptimization)] (pixel) => new(colorAt((corner + pixel) / density), 1));
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, pixels.Left, pixels.Top, SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>Fills a path the same way.</summary>
    public void Fill(SKPath path, Func<Vector2, Vector3> colorAt)
    {
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        Fill(path.TightBounds, colorAt);
        canvas.Restore();
    }
}
