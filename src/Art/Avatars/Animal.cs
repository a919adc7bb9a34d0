using Art.Theme;
using SkiaSharp;

namespace Art.Avatars;

/// <summary>What one animal has of its own; the shapes are shared.</summary>
/// <param name="wall">Colour behind it.</param>
/// <param name="lining">Inside of the ears.</param>
/// <param name="snout">Nose and mouth.</param>
/// <param name="head">Outline of the head, where it isn't the usual round one.</param>
/// <param name="behind">Painted before the head: a mane.</param>
/// <param name="markings">Painted on the head and cut off at its edge.</param>
internal sealed record Animal(
    SKColor wall, SKColor fur, Action<SKCanvas, SKColor, SKColor> ears, SKColor lining, Action<SKCanvas> snout, SKColor coat,
    SKColor tie, string head = Animal.RoundHead, Action<SKCanvas>? behind = null, Action<SKCanvas>? markings = null, float eyes = 1)
{
    private const string RoundHead = "M50 17 C72 17 87 32 87 52 C87 72 72 84.500 50 84.500 C28 84.500 13 72 13 52 C13 32 28 17 50 17 Z";

    /// <param name="closedEyes">1 for a wink, 2 for a blink.</param>
    public void Paint(SKCanvas canvas, int closedEyes = 0)
    {
        using var outline = Shapes.Svg(head);
        PaintClothes(canvas);
        behind?.Invoke(canvas);
        ears(canvas, fur, lining);
        canvas.Shadow(outline, 1.5f, 3, Palette.shade.Fade(0.3f));
        canvas.Body(outline, fur);
        if (markings != null)
        {
            canvas.Save();
            canvas.ClipPath(outline, antialias: true);
            markings(canvas);
            canvas.Restore();
        }
        if (eyes > 0)
            PaintEyes(canvas, closedEyes);
        snout(canvas);
    }

    private void PaintEyes(SKCanvas canvas, int closedEyes)
    {
        foreach (var x in new[] { 35f, 65f })
        {
            if (closedEyes-- > 0)
            {
                using var lid = Shapes.Svg(FormattableString.Invariant($"M{x - 5} 52 Q{x} 56.500 {x + 5} 52"));
                canvas.Stroke(lid, 2.4f, Parts.dark);
                continue;
            }
            using var eye = Shapes.Oval(x, 51.5f, 4.1f * eyes, 5.1f * eyes);
            using var light = Shapes.Circle(x + 1.3f * eyes, 49.6f, 1.8f * eyes);
            canvas.Fill(eye, Parts.dark);
            canvas.Fill(light, SKColors.White);
        }
    }

    private void PaintClothes(SKCanvas canvas)
    {
        using var shoulders = Shapes.Oval(50, 112, 46, 31);
        using var shirt = Shapes.Polygon(1, 36, 80, 64, 80, 55, 104, 45, 104);
        canvas.Body(shoulders, coat);
        canvas.Fill(shirt, Palette.cream);
        foreach (var side in new[] { 0, 180 })
        {
            using var wing = Shapes.Polygon(1.5f, 33, 85, 49, 90.5f, 49, 96.5f, 33, 102);
            using var turned = wing.Turned(side, 50, 93.5f);
            canvas.Body(turned, tie);
        }
        using var knot = Shapes.Circle(50, 93.5f, 4.6f);
        canvas.Body(knot, tie);
    }
}
