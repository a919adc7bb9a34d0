using SkiaSharp;

namespace Art.Theme;

/// <summary>A drum seen from the side, in its slot. Its ridges bunch and darken toward both ends.</summary>
public sealed class AimingWheel
{
    private const int Ridges = 56;
    private const int Marked = 7;

    private static readonly SKColor _dark = new(0xFF061A20);
    private static readonly SKColor _ridge = new(0xFF8FAEB2);

    private readonly MatchWell _slot = new();
    private readonly SKPaint _paint = Brush.Paint(SKColors.Black);

    /// <param name="turn">In radians; the front of the drum moves down as it grows.</param>
    public void Draw(SKCanvas canvas, SKRect rect, float turn)
    {
        _slot.Draw(canvas, rect);
        const float step = MathF.PI / Ridges;
        var first = (int)MathF.Ceiling((-MathF.PI / 2 - turn) / step);
        for (var i = first; i * step + turn < MathF.PI / 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * step + turn);
            var marked = i % Marked == 0;
            var width = rect.Width * (marked ? 0.83f : 0.58f);
            var height = MathF.Max(1, rect.Height * step * 0.12f * cos);
            var y = rect.MidY + (rect.Height / 2 - 6) * sin;
            var place = new SKRect(rect.MidX - width / 2, y - height, rect.MidX + width / 2, y + height);
            var light = MathF.Pow(cos, 1.6f);
            var color = _dark.Mix(marked ? Palette.honey : _ridge, light);
            _paint.Color = color.Mix(_dark, 0.35f);
            canvas.DrawRoundRect(place, 2, 2, _paint);
            place.Bottom -= height * 0.7f;
            _paint.Color = color;
            canvas.DrawRoundRect(place, 2, 2, _paint);
        }
    }
}
