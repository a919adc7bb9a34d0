using Art.Theme;
using SkiaSharp;

namespace Art.Avatars;

/// <summary>An animal from the chest up, without a wall behind it: one that talks to the player.</summary>
/// <param name="closedEyes">1 for a wink, 2 for a blink.</param>
public sealed record Figure(string name, int closedEyes = 0) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        canvas.Save();
        canvas.ClipRect(rect);
        canvas.InBox(rect, box => Animals.all[name].Paint(box, closedEyes));
        canvas.Restore();
    }
}
