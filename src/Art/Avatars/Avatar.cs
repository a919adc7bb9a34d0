/*
 * Paints an animal on a wall of its own colour, clipped to a rounded frame; a name that
 * Animals.all lacks gets Animals.guest.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Avatars;

internal sealed record Avatar(string name, float corner) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var animal = Animals.all.GetValueOrDefault(name, Animals.guest);
        var wall = animal.wall;
        using var frame = Shapes.Round(rect, corner);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Fill(frame, wall.Lit(7), wall.Darker(3));
        canvas.InBox(rect, box => animal.Paint(box));
        canvas.Restore();
        // After Restore, so the rounded clip no longer applies and the rim lies over the animal.
        canvas.Inside(frame, rect.Height * 0.03f, rect.Height * 0.07f, wall.Darker(30).Fade(0.45f));
    }
}
