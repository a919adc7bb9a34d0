/*
 * Turns the palette's Skia colours into engine colours, once for the shared ones, which Inked
 * compares by equality to choose its gold.
 */
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

public static class Colors
{
    internal static readonly Color Cream = Palette.cream.ToColor();
    internal static readonly Color Mist = Palette.mist.ToColor();
    internal static readonly Color Ink = Palette.ink.ToColor();
    internal static readonly Color SecondInk = Palette.secondInk.ToColor();
    internal static readonly Color Gold = Palette.brass.ToColor();
    internal static readonly Color DeepGold = Palette.brass.Darker(22).ToColor();

    /// <summary>
    /// The mask drops the packed alpha, which is passed apart as a share: 0x80FF0000 becomes
    /// 0xFF0000 with about .5.
    /// </summary>
    public static Color ToColor(this SKColor color) => Color.Hex((uint)color & 0xFFFFFF, color.Alpha / 255f);

    /// <summary>For a picture that is painted from one colour.</summary>
    public static SKColor Middle(this Gradient gradient) => (SKColor)gradient.Evaluate(.5f);
}
