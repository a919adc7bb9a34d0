using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>An open white hand, seen from its back.</summary>
sealed record HandPicture : Picture
{
    public override float reach => 12;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        canvas.Save();
        canvas.Translate(rect.Left, rect.Top);
        canvas.Scale(rect.Width / 52);
        using var hand = Shape();
        canvas.Cast(hand, new(2, 4), 3.5f, new SKColor(0, 16, 12, 130));
        canvas.Fill(hand, SKColors.White);
        canvas.Restore();
    }

    static SKPath Shape()
    {
        using var palm = Shapes.Polygon(11, 13, 24, 42, 24, 43, 50, 17, 52);
        using var thumb = Finger(4, 27, 20, 43, 6);
        var joined = palm.Op(thumb, SKPathOp.Union);
        foreach (var (x, top, lean) in new[] { (16f, 7f, 1.5f), (24f, 2.5f, 0.5f), (32f, 3.5f, -0.5f), (39.5f, 9f, -1.5f) })
        {
            using var finger = Finger(x - lean, top + 3, x, 34, 6);
            using var before = joined;
            joined = before.Op(finger, SKPathOp.Union);
        }

        return joined;
    }

    static SKPath Finger(float x, float y, float toX, float toY, float width)
    {
        using var bone = Shapes.Build(path => { path.MoveTo(x, y); path.LineTo(toX, toY); });
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
        return pen.GetFillPath(bone)!;
    }
}
