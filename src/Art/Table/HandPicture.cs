/*
 * Draws a white hand with a shadow from one path, which Shape assembles around the origin out of a
 * round palm and five fingers.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>An open white hand that reaches for something at its upper left.</summary>
public sealed record HandPicture : Picture
{
    public override float reach => 12;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        canvas.Save();
        canvas.Translate(rect.MidX, rect.MidY);
        // The width alone sets the scale, so the hand keeps its proportions in any rectangle; a
        // width of 104 doubles it.
        canvas.Scale(rect.Width / 52);
        using var hand = Shape();
        canvas.Shadow(hand, 4, 7, new SKColor(0, 16, 12, 130), right: 2);
        canvas.Fill(hand, SKColors.White);
        canvas.Restore();
    }

    private static SKPath Shape() => Shapes.Build(hand =>
    {
        hand.AddCircle(7.2f, 10.6f, 13.8f);
        AddFinger(hand, -18.4f, 6, -2, 17.5f);
        AddFinger(hand, -14.4f, -14.4f, -2.2f, 9);
        AddFinger(hand, -9.2f, -21.2f, 3, 5);
        AddFinger(hand, -1, -21.6f, 10, 3);
        AddFinger(hand, 8.4f, -18.6f, 17, 6);
    });

    private static void AddFinger(SKPathBuilder hand, float x, float y, float toX, float toY)
    {
        using var bone = Shapes.Build(path => { path.MoveTo(x, y); path.LineTo(toX, toY); });
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 5.6f, StrokeCap = SKStrokeCap.Round };
        // A bare line has no area to fill, so its stroke is converted to an outline first. The
        // round caps carry the finger 2.8 beyond both ends.
        using var finger = pen.GetFillPath(bone);
        hand.AddPath(finger);
    }
}
