/*
 * Paints a recess in two layers: a fill that is darkest at the top, then a thin edge over it in
 * dark and light.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>Slots and trays, sunk into a body or the floor.</summary>
public sealed record Well(float corner) : Picture
{
    public override float reach => 1;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        // The stops follow the rectangle's height: in one 100 tall, the second colour is reached
        // 12 below the top.
        using (var shader = SKShader.CreateLinearGradient(
            new(0, rect.Top), new(0, rect.Bottom),
            [new(0xFF030F13), new(0xFF061A20), new(0xFF0A232B)], [0, 0.12f, 1], SKShaderTileMode.Clamp))
            canvas.Fill(path, shader);
        canvas.Edge(rect, corner, 1.4f, [SKColors.Black.Fade(0.5f), SKColors.White.Fade(0.16f)], [0, 1]);
    }
}
