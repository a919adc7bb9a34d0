using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The balls that a player still has to pot, 318 × 46. Balls lie on it by themselves, as <see cref="BallIcon"/>.</summary>
public sealed record BallTray : Picture
{
    public const int Places = 7;
    public const float BallRadius = 17.8f;

    public static readonly SKSize size = new(318, 46);

    public override float reach => 1;

    /// <summary>Middle of a place, counted from the end at the player's picture.</summary>
    public static SKPoint PlaceOf(int index, bool mirrored) =>
        new(mirrored ? size.Width - 24 - 45 * index : 24 + 45 * index, size.Height / 2);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        new MatchWell(rect.Height / 2).Paint(canvas, rect);
        for (var i = 0; i < Places; i++)
        {
            using var dot = Shapes.Circle(rect.Left + PlaceOf(i, false).X, rect.MidY, 3.2f);
            canvas.Fill(dot, SKColors.White.Fade(0.09f));
        }
    }
}
