using Art.Theme;
using SkiaSharp;

namespace Art.Episodes;

/// <summary>The wooden triangle around ten balls, on cloth. Its sizes are in widths of a ball.</summary>
public sealed record BallRack(SKColor cloth) : Picture
{
    public const float RowHeight = .866f;
    public const float Width = 3 + 2 * Rim;
    public const float Height = 3 * RowHeight + 2 * Rim;

    /// <summary>From the middle of an outer ball to the outside of the wood.</summary>
    private const float Rim = .78f;

    public override float reach => 40;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var ball = rect.Width / Width;
        using var wood = Outline(Rim * ball);
        using var inside = Outline(.56f * ball);
        canvas.Shadow(wood, 10, 28, Palette.shade.Fade(.5f));
        canvas.Fill(wood, Palette.walnut.Lit(18), Palette.walnut, Palette.walnut.Shaded(6));
        canvas.Inside(wood, ball / 40, ball / 30, Palette.cream.Fade(.5f));
        canvas.Fill(inside, cloth.Lighter(8), cloth);
        canvas.Inside(inside, ball / 16, ball / 6, Palette.shade.Fade(.7f));

        SKPath Outline(float around) => Shapes.Triangle(rect.MidX, rect.MidY - around / 2, 3 * ball + 3.464f * around, around);
    }
}
