using SkiaSharp;

namespace Art.Theme;

/// <summary>Progress from 0 to 1, in heights of 12, 20, 24 and 36.</summary>
public sealed class Bar(SKColor color, bool onPaper = false)
{
    private const float Inset = 3;

    private readonly Hollow _groove = new(18, onPaper);
    private readonly BarFill _fill = new(color);

    public void Draw(SKCanvas canvas, SKRect rect, float part)
    {
        _groove.Draw(canvas, rect);
        DrawFill(canvas, Fill(rect, part));
    }

    /// <summary>The fill alone, for bars whose fill is an object of its own.</summary>
    public void DrawFill(SKCanvas canvas, SKRect fill)
    {
        if (fill.Width <= 0)
            return;
        if (fill.Width >= fill.Height)
        {
            _fill.Draw(canvas, fill);
            return;
        }
        // the first bit of a fill comes out of the groove's round end
        canvas.Save();
        canvas.ClipRect(fill);
        _fill.Draw(canvas, SKRect.Create(fill.Left, fill.Top, fill.Height, fill.Height));
        canvas.Restore();
    }

    /// <summary>Where the fill lies: text over a bar changes its colour at its end.</summary>
    public static SKRect Fill(SKRect rect, float part)
    {
        var inner = SKRect.Inflate(rect, -Inset, -Inset);
        return SKRect.Create(inner.Left, inner.Top, inner.Width * Math.Clamp(part, 0, 1), inner.Height);
    }
}
