/*
 * Paints a tall slot with a wooden frame to the right of the table, from the outside in: shadows,
 * frame, dark cloth, shading, then the edge lines. Both shapes come from Slot around one centre,
 * so the frame is equally wide all around.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>The gutter beside the table in which potted balls come to rest.</summary>
internal static class BallReturn
{
    private static readonly Vector2 _center = new(TableLayout.BallReturnRight, 0);
    private static readonly Vector2 _outer = new(28.5f, 433.5f);
    /// <summary>
    /// Half sizes, like _outer, which must be declared before it as static fields are set in order.
    /// The frame is 9 wide.
    /// </summary>
    private static readonly Vector2 _inner = _outer - new Vector2(9);

    public static void Paint(TableCanvas table, TableLook look)
    {
        var (canvas, shade, night) = (table.canvas, TableCanvas.shade, TableCanvas.night);
        using var frame = Slot(_outer);
        canvas.Shadow(frame, 16, 36, night.Fade(0.6f), right: 6);
        canvas.Shadow(frame, 5, 12, night.Fade(0.7f), right: 1);
        table.Fill(frame, new Wood(look.rails, _center, new(_outer, _outer.X), new(_inner, _inner.X)).At);

        using var slot = Slot(_inner);
        // A fifth of the place enlarges the cloth's pattern five times.
        table.Fill(slot, place => look.cloth.At(place * 0.2f) * 0.20f);
        using var depth = SKShader.CreateLinearGradient(
            new(_center.X - _inner.X, 0), new(_center.X + _inner.X, 0),
            [shade.Fade(0.75f), shade.Fade(0.25f), shade.Fade(0.05f), shade.Fade(0.4f)], [0, 0.35f, 0.8f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(slot, depth);
        canvas.Inside(slot, 12, 24, shade.Fade(0.7f));
        canvas.Stroke(slot, 3, night.Fade(0.6f));
        // Narrower than the dark stroke below it, which shows 0.8 on either side.
        canvas.Stroke(slot, 1.4f, TableCanvas.brass.Mix(night, 0.25f));
    }

    private static SKPath Slot(Vector2 half) =>
        Shapes.Round(SKRect.Create(_center.X - half.X, -half.Y, 2 * half.X, 2 * half.Y), half.X);
}
