using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// <summary>Puts laid out letters on a canvas, as many at a time as look alike.</summary>
internal sealed class TextWriter(SKCanvas canvas, List<Letter> letters, float size) : IDisposable
{
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly SKTextBlobBuilder _builder = new();
    private readonly List<ushort> _glyphs = [];
    private readonly List<SKPoint> _places = [];

    /// <summary>The start lies on the middle of the capitals.</summary>
    public void Write(TextLine line, Vector2 start, Color color, SKShader? shader)
    {
        for (var i = line.first; i < line.end;)
        {
            var first = letters[i];
            if (first.icon != null)
            {
                DrawIcon(first, start, color.a);
                i++;
                continue;
            }
            var from = i;
            while (i < line.end && letters[i].icon == null && letters[i].font == first.font && letters[i].style == first.style)
                i++;
            if (first.style.gradient is { } gradient)
            {
                var end = letters[i - 1];
                var half = Font.Capitals * size * first.style.scale / 2;
                using var colors = gradient.CreateShader(new SKRect(
                    start.X + first.x * size, start.Y - half, start.X + (end.x + end.width) * size, start.Y + half));
                Draw(from, i, start, Color.White.WithAlpha(color.a), colors);
            }
            else
            {
                var own = first.style.color is { } tagged ? tagged.WithAlpha(tagged.a * color.a) : color;
                Draw(from, i, start, own, first.style.color == null ? shader : null);
            }
        }
    }

    public void WriteShadow(TextLine line, Vector2 start, Color color)
    {
        for (var i = line.first; i < line.end;)
        {
            var first = letters[i];
            var from = i;
            while (i < line.end && letters[i].icon == null && letters[i].font == first.font && letters[i].style.scale == first.style.scale)
                i++;
            if (i == from)
                i++;
            else
                Draw(from, i, start, color, null);
        }
    }

    public void Dispose()
    {
        _paint.Dispose();
        _builder.Dispose();
    }

    private void Draw(int from, int to, Vector2 start, Color color, SKShader? shader)
    {
        _glyphs.Clear();
        _places.Clear();
        var baseline = start.Y + Font.Capitals * size / 2;
        for (var i = from; i < to; i++)
        {
            if (letters[i].rune == ' ')
                continue;
            _glyphs.Add(letters[i].glyph);
            _places.Add(new SKPoint(start.X + letters[i].x * size, baseline));
        }
        if (_glyphs.Count == 0)
            return;
        using var font = letters[from].font.CreateFont(size * letters[from].style.scale);
        _builder.AddPositionedRun(
            CollectionsMarshal.AsSpan(_glyphs), font,
            CollectionsMarshal.AsSpan(_places));
        using var blob = _builder.Build();
        _paint.ColorF = shader == null ? color : Color.White;
        _paint.Shader = shader;
        // a shader brings colours of its own; the text's multiplies them
        using var tint = shader == null ? null : SKColorFilter.CreateBlendMode((SKColor)color, SKBlendMode.Modulate);
        _paint.ColorFilter = tint;
        canvas.DrawText(blob, 0, 0, _paint);
    }

    private void DrawIcon(in Letter letter, Vector2 start, float alpha)
    {
        _paint.ColorF = Color.White.WithAlpha(alpha);
        _paint.Shader = null;
        _paint.ColorFilter = null;
        var half = letter.icon!.height * letter.style.scale * size / 2;
        var left = start.X + letter.x * size;
        letter.icon.sprite.Draw(
            canvas, new SKRect(left, start.Y - half, left + letter.width * size, start.Y + half), alpha < 1 ? _paint : null);
    }
}
