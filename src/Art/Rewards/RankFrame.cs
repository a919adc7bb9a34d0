/*
 * Paints a frame around an avatar from a single number, the rank. From rank 3 on a wreath of rays
 * goes down first, then the plain avatar frame in the rank's metal, then one stone per rank on
 * top.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Rewards;

/// <summary>The avatar's frame of a rank in the cue collection: the higher, the more stones and the richer the rim.</summary>
public sealed record RankFrame(int rank) : Picture
{
    /// <summary>
    /// Indexed by rank, so a rank outside 0 to 5 throws. Rank 0 has no stones, and its second
    /// colour is not used.
    /// </summary>
    private static readonly (SKColor metal, SKColor stone)[] _materials =
    [
        (Palette.sand, Palette.sand), (Palette.walnut.Lighter(8), Palette.cream), (Palette.steel.Lighter(6), Palette.azure),
        (Palette.brass, Palette.cherry), (Palette.azure.Lighter(6), Palette.cream), (Palette.violet.Lighter(6), Palette.honey),
    ];

    public override float reach => 40;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var (metal, stone) = _materials[rank];
        if (rank >= 3)
            canvas.InBox(rect, box =>
            {
                // Rank 3 gets 16 rays at a radius of 56, rank 5 gets 24 at 58; the hole keeps them
                // off the avatar.
                using var rays = Star(50, 50, 53 + rank, 1.5f, 4 * rank + 4, 0.85f);
                using var hole = Circle(50, 50, 48);
                using var rim = rays.Op(hole, SKPathOp.Difference);
                box.Fill(rim, metal.Lit(4), metal.Shaded(14));
            });
        new AvatarFrame(metal).Paint(canvas, rect);
        canvas.InBox(rect, box =>
        {
            for (var i = 0; i < rank; i++)
            {
                // The angle counts from straight down, and the row is centred there: three stones
                // sit at -0.36, 0 and 0.36. Neighbours are 16.8 apart, so settings 15 wide do not
                // touch.
                var (sin, cos) = MathF.SinCos((i - (rank - 1) / 2f) * 0.36f);
                using var setting = Circle(50 + 47 * sin, 50 + 47 * cos, 7.5f);
                using var jewel = Circle(50 + 47 * sin, 50 + 47 * cos, 5);
                box.Fill(setting, metal.Lit(10), metal.Shaded(12));
                box.Fill(jewel, stone.Lit(14), stone.Shaded(8));
                box.Gleam(48.5f + 47 * sin, 48 + 47 * cos, 3.4f, 1.8f, -30);
            }
        });
    }
}
