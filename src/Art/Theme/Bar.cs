using SkiaSharp;

namespace Art.Theme;

/// <summary>The coloured part of a bar, in a groove of 12, 20, 24 or 36.</summary>
public sealed class Bar(SKColor color)
{
    private readonly BarFill _fill = new(color);

    public void Draw(SKCanvas canvas, SKRect rect)
    {
        if (rect.Width <= 0)
            return;
        if (rect.Width >= rect.Height)
        {
            _fill.Draw(canvas, rect);
            return;
        }
        // the first bit of a fill is round in front, and comes out of the groove's round end
        using var end = Shapes.Circle(rect.Left + rect.Height / 2, rect.MidY, rect.Height / 2);
        canvas.Save();
        canvas.ClipPath(end, antialias: true);
        _fill.Draw(canvas, SKRect.Create(rect.Right - rect.Height, rect.Top, rect.Height, rect.Height));
        canvas.Restore();
    }
}
