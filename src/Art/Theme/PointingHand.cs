using SkiaSharp;

namespace Art.Theme;

/// <summary>A referee's white glove. The tip of its finger is the middle of the top edge.</summary>
public sealed record PointingHand : Picture
{
    public override float reach => 40;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        canvas.Save();
        canvas.Translate(rect.MidX, rect.Top);
        canvas.Scale(rect.Height / 100);
        using var thumb = Shapes.Polygon(7, -29, 47, -18, 38, 6, 62, -4, 79);
        using var glove = Shapes.Build(hand =>
        {
            hand.AddRoundRect(new SKRect(-8, 0, 8, 60), 8, 8);
            hand.AddRoundRect(new SKRect(6, 27, 21, 60), 7.5f, 7.5f);
            hand.AddRoundRect(new SKRect(19, 31, 33, 62), 7, 7);
            hand.AddRoundRect(new SKRect(31, 37, 44, 66), 6.5f, 6.5f);
            hand.AddRoundRect(new SKRect(-8, 44, 44, 88), 18, 18);
        });
        using var whole = glove.Op(thumb, SKPathOp.Union);
        using var cuff = Shapes.Round(new SKRect(-5, 83, 41, 100), 6);
        canvas.Shadow(whole, 6, 12, Palette.shade.Fade(.55f));
        canvas.Fill(whole, SKColors.White, Palette.ivory, Palette.dune);
        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(7, 34), (20, 37), (32, 43)])
        {
            using var fold = Shapes.Round(new SKRect(x - 1, top, x + 1, 54), 1);
            canvas.Fill(fold, Palette.dune.Darker(8));
        }
        canvas.Shadow(cuff, 3, 6, Palette.shade.Fade(.4f));
        canvas.Fill(cuff, Palette.coral.Lighter(6), Palette.coral, Palette.coral.Darker(8));
        canvas.Restore();
    }
}
