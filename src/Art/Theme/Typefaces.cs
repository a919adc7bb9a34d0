using SkiaSharp;

namespace Art.Theme;

/// <summary>The cuts that pictures themselves write with: digits on balls.</summary>
public static class Typefaces
{
    /// <summary>Finds a cut by the name that a <see cref="TextStyle"/> gives.</summary>
    public static Func<string, SKTypeface> source { get; set; } = _ => SKTypeface.Default;

    /// <summary>Writes around a point, by the height of the capitals.</summary>
    public static void Write(this SKCanvas canvas, string text, SKPoint middle, TextStyle style, SKColor color)
    {
        using var font = new SKFont(source(style.face), style.size) { Subpixel = true, Hinting = SKFontHinting.None };
        using var paint = Brush.Paint(color);
        canvas.DrawText(text, middle.X, middle.Y + style.baseline, SKTextAlign.Center, font, paint);
    }
}
