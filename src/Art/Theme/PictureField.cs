using SkiaSharp;

namespace Art.Theme;

/// <summary>The coloured ground behind a thing to own: with rays for epic and premium goods, else the house pattern.</summary>
public sealed record PictureField(SKColor color, bool rays, float corner = 18) : Picture
{
    public PictureField(Rarity rarity, float corner = 18)
        : this(Palette.Of(rarity), rarity >= Rarity.Epic, corner)
    {
    }

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, corner);
        var middle = new SKPoint(rect.MidX, rect.Top + rect.Height * 0.52f);
        canvas.Fill(path, color.Lit(10), color.Darker(6));
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        if (rays)
            Rays.Paint(canvas, middle, rect.Height * 1.25f, SKColors.White.Fade(0.3f), 12);
        else
            canvas.Triangles(rect, MathF.Max(83, MathF.Min(rect.Width, rect.Height) * 0.27f), SKColors.White.Fade(0.1f));
        canvas.Glow(middle, rect.Height * 0.7f, SKColors.White.Fade(0.2f));
        canvas.Glow(middle, rect.Width * 0.52f, color.Lit(26).Fade(0.75f));
        canvas.Restore();
        canvas.Inside(path, 3, 8, color.Darker(24).Fade(0.55f));
    }
}
