/*
 * Paints the handle from back to front: a cast shadow, an ivory gradient, a light edge, and two
 * chevrons that point down.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The ivory handle of the pull slider, 60 × 42: the brightest thing on the screen when it is to be pulled.</summary>
public sealed record Grip : Picture
{
    public static readonly SKSize size = new(60, 42);

    static readonly SKColor _icon = new(0xFF33414C);

    public override float reach => 26;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var path = Shapes.Round(rect, 16);
        canvas.Cast(path, new(1, 6), 6, SKColors.Black.Fade(0.55f));
        canvas.Fill(path, new SKColor(0xFFFBF6EA), new SKColor(0xFFD9CFBA));
        canvas.Edge(rect, 16, 1.5f, [SKColors.White.Fade(0.9f), SKColors.White.Fade(0.3f)], [0, 1]);
        for (var i = 0; i < 2; i++)
        {
            // The chevrons begin at 7 above the middle and at the middle itself. As each is 6
            // high, the pair spans −7 to 6 and sits nearly centred.
            var top = rect.MidY - 7 + 7 * i;
            using var chevron = Shapes.Build(icon =>
            {
                icon.MoveTo(rect.MidX - 6, top);
                icon.LineTo(rect.MidX, top + 6);
                icon.LineTo(rect.MidX + 6, top);
            });
            canvas.Stroke(chevron, 2.4f, _icon);
        }
    }
}
