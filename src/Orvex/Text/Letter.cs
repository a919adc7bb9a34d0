namespace Orvex;

/// <summary>What the tags around a letter say about it.</summary>
internal record struct LetterStyle(float scale, Color? color, CornerColors? gradient, bool isUnbroken);

/// <summary>A letter or icon, and its place once the text is laid out. Widths are in parts of the text's size.</summary>
internal struct Letter
{
    public int rune;
    public LetterStyle style;
    public Font font;
    public ushort glyph;
    public TextIcon? icon;
    public float width;
    public float x;
}
