/*
 * Paints the raised panel behind a control in three layers: a cast shadow, a slanting dark
 * gradient, and a light edge on top that fades downwards.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>What can be touched has a body.</summary>
/// <param name="corner">Nothing: that of a button, in proportion to its size.</param>
public sealed record Body(float? corner = null) : Picture
{
    static readonly SKColor _edge = new(0xFFE4F7F6);

    public override float reach => 40;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // Only the width counts when no corner is given: a panel 100 wide gets a radius of 32,
        // whatever its height.
        var radius = corner ?? rect.Width * 0.32f;
        using var path = Shapes.Round(rect, radius);
        canvas.Cast(path, new(2, 8), 10, new SKColor(0xFF01080B).Fade(0.60f));
        using (var shader = SKShader.CreateLinearGradient(
            new(rect.Left, rect.Top), new(rect.Left + rect.Width * 0.35f, rect.Bottom),
            [new(0xFF27535F), new(0xFF1A3F4A), new(0xFF112D36)], [0, 0.45f, 1], SKShaderTileMode.Clamp))
            canvas.Fill(path, shader);
        canvas.Edge(rect, radius, 1.5f, [_edge.Fade(0.34f), _edge.Fade(0.10f), _edge.Fade(0.04f)], [0, 0.3f, 1]);
    }
}
