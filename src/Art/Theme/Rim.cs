using SkiaSharp;

namespace Art.Theme;

/// <summary>The only outline in the house: around premium rewards, and around what the player has yet to fill in.</summary>
public sealed record Rim(SKColor color, float corner = Corner.Card) : Picture
{
    private const float Width = 4;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(SKRect.Inflate(rect, -Width / 2, -Width / 2), corner - Width / 2);
        canvas.Stroke(path, Width, color);
    }
}
