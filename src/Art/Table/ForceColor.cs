using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>The colour of force, wherever it is shown.</summary>
public static class ForceColor
{
    private static readonly SKColor _half = new(0xFFFFB435);

    public static SKColor At(float pull) => pull < 0.5f
        ? Palette.cream.Mix(_half, MathF.Max(0, pull) * 2)
        : _half.Mix(Signal.red, MathF.Min(1, pull) * 2 - 1);
}
