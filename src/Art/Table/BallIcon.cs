/*
 * Shades a ball at the canvas's real pixel size through BallShading, without gloss or light from
 * cloth, and draws the result as an image.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A ball in the interface, its number toward the player.</summary>
public sealed record BallIcon(int number) : Picture
{
    public override unsafe void Paint(SKCanvas canvas, SKRect rect)
    {
        var scale = canvas.Sharpness();
        var size = (int)MathF.Ceiling(rect.Width * scale);
        var pixels = new uint[size * size];
        var ball = new Ball(number, default, Quaternion.Identity);
        new BallShading(ball, rect.Width * scale / 2, onTable: false).Fill(pixels, size, new(rect.Width * scale / 2));
        fixed (uint* start = pixels)
        {
            using var image = SKImage.FromPixelCopy(new SKImageInfo(size, size, SKColorType.Bgra8888), (nint)start);
            // Drawn at size / scale, not at the rectangle's width, so pixels map one to one: 40.6
            // pixels round up to 41.
            canvas.DrawImage(image, SKRect.Create(rect.Left, rect.Top, size / scale, size / scale), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }
}
