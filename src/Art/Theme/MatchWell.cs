/*
 * Paints a dark recess as a gradient floor, a faint light towards the lower edge and a shadow
 * inside the upper one.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>Slots and trays in the match screen.</summary>
public sealed record MatchWell(float corner = 20) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // Limits the corner to half the shorter side: 30 × 60 gets 15 instead of 20.
        using var path = Shapes.Round(rect, MathF.Min(corner, MathF.Min(rect.Width, rect.Height) / 2));
        using var depth = SKShader.CreateLinearGradient(
            rect.Location, new(rect.Left, rect.Bottom),
            [new(0xFF030F13), new(0xFF061A20), new(0xFF0A232B)], [0, 0.12f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(path, depth);
        canvas.Edge(path, 1.4f, SKColors.White, 0, 0.02f, 0.16f);
        canvas.Inside(path, 1.4f, 1, SKColors.Black.Fade(0.5f));
    }
}
