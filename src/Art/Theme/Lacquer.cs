using SkiaSharp;

namespace Art.Theme;

/// <summary>The one material of all things: lit from the top left, shaded from below, in a box of 100.</summary>
public static class Lacquer
{
    /// <param name="thick">How far a flat thing shows its lower edge.</param>
    public static void Body(this SKCanvas canvas, SKPath path, SKColor color, float thick = 0)
    {
        if (thick > 0)
            canvas.Thickness(path, color, thick);
        canvas.Fill(path, color.Lit(5), color, color.Darker(5));
        canvas.Inside(path, -4, 7, color.Darker(20).Fade(0.7f));
        canvas.Inside(path, 2.4f, 2.6f, color.Lit(19).Fade(0.95f), 0.8f);
    }

    /// <summary>The thickness of a flat thing: its own shape, lower and darker.</summary>
    public static void Thickness(this SKCanvas canvas, SKPath path, SKColor color, float thick)
    {
        // one path: drawn one by one, their soft edges would add up to a jagged one
        using var lower = Shapes.Build(builder =>
        {
            for (var down = thick; down > 0; down -= 0.5f)
                builder.AddPath(path, 0, down);
        });
        canvas.Fill(lower, color.Shaded(24));
    }

    /// <summary>Something pressed into a body.</summary>
    public static void Sunk(this SKCanvas canvas, SKPath path, SKColor color)
    {
        using var lower = path.Moved(0, 1.2f);
        canvas.Fill(lower, color.Lit(24).Fade(0.7f));
        canvas.Fill(path, color.Darker(5), color);
        canvas.Inside(path, 2.5f, 4, color.Darker(22).Fade(0.75f));
    }

    /// <summary>The lamp mirrored once, at the top left of something round.</summary>
    public static void Gleam(this SKCanvas canvas, float x, float y, float length, float width, float turn, float strength = 0.75f)
    {
        using var path = Shapes.Round(new(x - length / 2, y - width / 2, x + length / 2, y + width / 2), width / 2.6f);
        using var turned = path.Turned(turn, x, y);
        canvas.Fill(turned, SKColors.White.Fade(strength));
    }

    /// <summary>Draws in a box of 100 that fits into the rectangle.</summary>
    public static void InBox(this SKCanvas canvas, SKRect rect, Action<SKCanvas> paint)
    {
        var side = MathF.Min(rect.Width, rect.Height);
        canvas.Save();
        canvas.Translate(rect.MidX - side / 2, rect.MidY - side / 2);
        canvas.Scale(side / 100);
        paint(canvas);
        canvas.Restore();
    }
}
