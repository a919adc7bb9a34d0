using SkiaSharp;

namespace Art.Theme;

/// <summary>What can be touched beside the table: buttons, the slider, the wheel.</summary>
/// <param name="corner">32 % of the size for buttons when left out.</param>
public sealed record MatchBody(float corner = 0) : Picture
{
    public override float reach => 34;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner > 0 ? corner : rect.Width * 0.32f);
        using var shadow = path.Moved(2, 0);
        canvas.Shadow(shadow, 8, 20, new SKColor(0xFF01080B).Fade(0.6f));
        using var body = SKShader.CreateLinearGradient(
            rect.Location, new(rect.Left + rect.Width * 0.35f, rect.Bottom),
            [new(0xFF27535F), new(0xFF1A3F4A), new(0xFF112D36)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(path, body);
        canvas.Edge(path, 1.5f, new SKColor(0xFFE4F7F6), 0.34f, 0.1f, 0.04f);
    }
}
