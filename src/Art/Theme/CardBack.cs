/*
 * Paints paper, a coloured field, a brass line and a racked ball on top of each other, back to
 * front. Paint sizes the card's layers by its width, while PaintRack works in the box of 100 that
 * InBox sets up.
 */
using SkiaSharp;

namespace Art.Theme;

/// <summary>A good's card before it is turned over.</summary>
/// <param name="sign">On the ball in its middle.</param>
public sealed record CardBack(SKColor color, string sign = "8") : Picture
{
    private const float UsualWidth = 260;

    public override float reach => new Paper().reach;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // A card 130 wide gets 0.5, which halves insets, corners and line width alike.
        var scale = rect.Width / UsualWidth;
        var field = SKRect.Inflate(rect, -10 * scale, -10 * scale);
        new Paper(Corner.Card * scale).Paint(canvas, rect);
        // 18 is the card's corner of 28 minus the inset of 10, so both curves run parallel.
        new PictureField(color.Darker(12), false, 18 * scale).Paint(canvas, field);
        using var line = Shapes.Round(SKRect.Inflate(field, -12 * scale, -12 * scale), 9 * scale);
        canvas.Stroke(line, 3 * scale, Palette.brass.Fade(0.85f));
        canvas.InBox(SKRect.Inflate(field, -22 * scale, 0), PaintRack);
    }

    private void PaintRack(SKCanvas canvas)
    {
        using var rack = Shapes.Triangle(50, 40, 108, 10);
        using var inside = Shapes.Triangle(50, 43.5f, 83, 5);
        canvas.Shadow(rack, 4, 9, Palette.shade.Fade(0.45f));
        canvas.Body(rack, Palette.brass, 2);
        canvas.Sunk(inside, color.Darker(22));
        new BallMark(Palette.Ball(8), sign).Paint(canvas, SKRect.Create(27, 32.5f, 46, 46));
    }
}
