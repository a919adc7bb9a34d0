using SkiaSharp;

namespace Art.Theme;

/// <summary>The cue ball with the cross on which its spin is chosen.</summary>
public sealed record SpinBall : Picture
{
    private static readonly SKColor _ivory = new(0xFFF8F1E2);

    public override void Paint(SKCanvas canvas, SKRect rect) => canvas.InBox(rect, box =>
    {
        using var ball = Shapes.Circle(50, 50, 50);
        using var sphere = SKShader.CreateRadialGradient(
            new(36, 30), 78, [SKColors.White, _ivory, _ivory.Darker(14), _ivory.Darker(42)], [0, 0.34f, 0.72f, 1],
            SKShaderTileMode.Clamp);
        using var cross = Shapes.Svg("M50 19 V81 M19 50 H81 M50 19 A31 31 0 1 1 49.990 19 Z");
        box.Fill(ball, sphere);
        box.Stroke(cross, 1.6f, MatchGrip.ink.Fade(0.35f));
    });
}
