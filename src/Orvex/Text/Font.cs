using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvex;

/// <summary>One cut of a typeface, named like its file. Sizes and widths are in parts of the letter size.</summary>
public sealed class Font
{
    /// <summary>Height of the capitals, by whose middle lines are set.</summary>
    public const float Capitals = .714f;

    private const float MeasuredSize = 1000;

    private static readonly ConcurrentDictionary<string, Font> _all = new();

    private readonly SKFont _font;
    private readonly ConcurrentDictionary<ushort, float> _widths = new();

    internal Font(SKTypeface typeface)
    {
        this.typeface = typeface;
        _font = CreateFont(MeasuredSize);
    }

    public SKTypeface typeface { get; }

    public static Font Get(string name) => _all.GetOrAdd(name, static name =>
    {
        using var stream = typeof(Font).Assembly.GetManifestResourceStream(name)
            ?? throw new ArgumentException($"There is no font {name}");
        return new Font(SKTypeface.FromStream(stream));
    });

    public bool HasCharacters(string text) => text.EnumerateRunes().All(letter => TryGetGlyph(letter.Value, out _));

    internal bool TryGetGlyph(int letter, out ushort glyph)
    {
        // a shared SKFont must not be asked by two threads at once
        lock (_font)
            glyph = _font.GetGlyph(letter);
        return glyph != 0;
    }

    internal float Width(ushort glyph) => _widths.GetOrAdd(glyph, static (glyph, font) =>
    {
        lock (font)
            return font.GetGlyphWidths([glyph])[0] / MeasuredSize;
    }, _font);

    internal SKFont CreateFont(float size)
        => new(typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
}
