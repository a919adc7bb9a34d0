using SkiaSharp;

namespace Art.Theme;

/// <summary>96 × 52.</summary>
public static class Toggle
{
    private static readonly Hollow _off = new(26);
    private static readonly ToggleGroove _on = new();
    private static readonly CueBall _knob = new();
    private static readonly CueBall _lockedKnob = new(true);

    /// <param name="on">0 to 1, so that the knob can roll over.</param>
    public static void Draw(SKCanvas canvas, SKRect rect, float on, bool enabled = true)
    {
        _off.Draw(canvas, rect);
        if (on > 0)
        {
            // the fern groove opens behind the knob
            canvas.Save();
            canvas.ClipRect(new(rect.Left, rect.Top, on >= 1 ? rect.Right : Knob(rect, on).MidX, rect.Bottom + 2));
            _on.Draw(canvas, rect);
            canvas.Restore();
        }
        (enabled ? _knob : _lockedKnob).Draw(canvas, Knob(rect, on));
    }

    private static SKRect Knob(SKRect rect, float on)
    {
        var inner = SKRect.Inflate(rect, -5, -5);
        return SKRect.Create(inner.Left + (inner.Width - inner.Height) * on, inner.Top, inner.Height, inner.Height);
    }
}
