using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Decorations;

/// <summary>Paints the parts of the screen that the device itself covers, for trying layouts. Fills its canvas.</summary>
public sealed class ScreenCutouts : Graphic
{
    /// <summary>In pixels from the bottom left; those of the device to try.</summary>
    public IReadOnlyList<Rect> cutouts { get; set; } = [];

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { ColorF = color };
        canvas.Scale(size.X / engine.screenSize.X, size.Y / engine.screenSize.Y);
        foreach (var cutout in cutouts)
            canvas.DrawRect(cutout.x, engine.screenSize.Y - cutout.yMax, cutout.width, cutout.height, paint);
    }
}
