using SkiaSharp;

namespace Art.Theme;

/// <summary>The club room behind a menu, in the season's colour.</summary>
/// <param name="lightX">Where the main thing stands, in parts of the size.</param>
public record Room(SKColor color, float lightX = 0.5f, float lightY = 0.35f) : Picture
{
    private static readonly SKColor _lamp = new(0xFFFFDFA6);

    public Room()
        : this(Palette.room)
    {
    }

    public override bool opaque => true;

    /// <summary>Of what shines in it. Honey glows in purple and brown rooms; over green and blue it would look like mud.</summary>
    public SKColor light => Oklch.From(color).hue is > 80 or < -70 ? Palette.lamplight : Palette.honey;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, 0);
        var light = new SKPoint(rect.Left + rect.Width * lightX, rect.Top + rect.Height * lightY);
        canvas.Fill(path, color.Lighter(1), color.Darker(8));
        canvas.Glow(light, rect.Width * 0.48f, color.Lighter(16).Fade(0.4f), 0.72f);
        canvas.Triangles(rect, 300, SKColors.White.Fade(0.017f));
        canvas.Save();
        canvas.ClipPath(path);
        canvas.Glow(new(light.X, rect.Top - rect.Height * 0.06f), rect.Width * 0.42f, _lamp.Fade(0.16f), 0.55f);
        canvas.Restore();
    }
}
