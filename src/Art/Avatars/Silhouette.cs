/*
 * Paints a plain head and shoulders in a box of 100; the shoulders are centred at 102, so only
 * their upper part falls inside.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Avatars;

/// <summary>Somebody who hasn't chosen a face yet.</summary>
internal static class Silhouette
{
    public static readonly SKColor wall = Palette.petrol;

    public static void Paint(SKCanvas canvas)
    {
        using var shoulders = Shapes.Oval(50, 102, 38, 34);
        using var head = Shapes.Circle(50, 42, 20);
        canvas.Body(shoulders, Palette.mist);
        canvas.Body(head, Palette.mist);
    }
}
