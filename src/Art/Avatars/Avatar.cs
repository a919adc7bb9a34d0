using Art.Theme;
using SkiaSharp;

namespace Art.Avatars;

internal sealed record Avatar(string name, float corner) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var animal = Animals.all[name];
        using var frame = Shapes.Round(rect, corner);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Fill(frame, animal.wall.Lit(7), animal.wall.Darker(3));
        canvas.InBox(rect, box => animal.Paint(box));
        canvas.Restore();
        canvas.Inside(frame, rect.Height * 0.03f, rect.Height * 0.07f, animal.wall.Darker(30).Fade(0.45f));
    }
}
