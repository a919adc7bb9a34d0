/*
 * Walks the text once and appends a letter per rune or icon to the caller's list, with the style
 * in force at that point. Read offers a bracketed stretch to ReadTag, and what that refuses passes
 * through Add as plain text. Opening tags push the style before them on a stack, from which
 * closing tags restore it. A style tag sends its own tags back through Read, on the same stack.
 * Links are kept as ranges of letter indexes, not of text positions.
 */
using System.Globalization;
using System.Text;

namespace Orvex;

/// <summary>Turns a text with tags into letters. What is no known tag is text. Without tags it allocates nothing.</summary>
internal struct RichText(TextAssets assets, Font font, List<Letter> letters, List<TextLink> links)
{
    /// <summary>
    /// Outermost first, each with the style to return to when it closes.
    /// </summary>
    private List<(string tag, LetterStyle before)>? _open;
    private LetterStyle _style = new(1, null, null, false);
    private string? _link;
    private int _linkStart;

    public void Read(ReadOnlySpan<char> text, bool readsTags = true)
    {
        while (text.Length > 0)
        {
            // Only an accepted tag is skipped whole. After a refused one just the '<' becomes a
            // letter, and reading goes on right behind it.
            if (readsTags && text[0] == '<' && text.IndexOf('>') is > 0 and var end && ReadTag(text[1..end]))
            {
                text = text[(end + 1)..];
                continue;
            }
            // A lone surrogate decodes to the replacement character with length 1, so the loop
            // still moves on.
            Rune.DecodeFromUtf16(text, out var rune, out var length);
            Add(rune.Value);
            text = text[length..];
        }
    }

    private readonly void Add(int rune)
    {
        // A Windows line end thus gives one letter, the '\n' at which TextLines parts paragraphs.
        if (rune == '\r')
            return;
        // letters that no font has show as the box of the text's own
        var found = font;
        if (!font.TryGetGlyph(rune, out var glyph) && rune >= ' ' && SpareFonts.Find(rune) is { } other)
            (found = other).TryGetGlyph(rune, out glyph);
        // Control characters such as '\n' stay in the list but take no room.
        var width = rune < ' ' ? 0 : found.Width(glyph) * _style.scale;
        letters.Add(new Letter { rune = rune, font = found, glyph = glyph, style = _style, width = width });
    }

    private bool ReadTag(ReadOnlySpan<char> tag)
    {
        if (tag.StartsWith("/"))
            return Close(tag[1..].ToString());
        var split = tag.IndexOfAny('=', ' ');
        var name = split < 0 ? tag : tag[..split];
        var value = split < 0 ? "" : tag[(split + 1)..].Trim().Trim('"').ToString();
        switch (name)
        {
            case "sprite":
                return AddIcon(value);
            case "br":
                Add('\n');
                return true;
            case "color":
                return ParseColor(value) is { } color && Open(name, _style with { color = color, gradient = null });
            case "gradient":
                return assets.gradients.TryGetValue(value, out var gradient) && Open(name, _style with { gradient = gradient });
            case "size":
                // Replaces the outer scale rather than multiplying it: 50% inside 80% gives .5.
                return ParsePercent(value) is { } scale && Open(name, _style with { scale = scale });
            case "nobr":
                return Open(name, _style with { isUnbroken = true });
            case "material":
                // Changes nothing, but is opened so that its closing tag finds a match and isn't
                // shown either.
                return Open(name, _style);
            case "link":
                (_link, _linkStart) = (value, letters.Count);
                return Open(name, _style);
            case "style":
                if (!assets.styles.TryGetValue(value, out var tags))
                    return false;
                // Opened before its tags are read, so that closing the style also drops all that
                // they opened.
                Open(name, _style);
                Read(tags);
                return true;
            default:
                return false;
        }
    }

    private bool Open(ReadOnlySpan<char> tag, LetterStyle style)
    {
        (_open ??= []).Add((tag.ToString(), _style));
        _style = style;
        return true;
    }

    private bool Close(string tag)
    {
        // The innermost tag of that name closes, and with it those opened inside it: if color was
        // opened within size, closing size ends both. Without a match the closing tag stays
        // visible as text.
        var index = _open?.FindLastIndex(open => open.tag == tag) ?? -1;
        if (index < 0)
            return false;
        _style = _open![index].before;
        _open.RemoveRange(index, _open.Count - index);
        if (tag == "link" && _link != null)
            links.Add(new TextLink(_link, _linkStart, letters.Count - _linkStart));
        return true;
    }

    private readonly bool AddIcon(string value)
    {
        var name = value.StartsWith("name=") ? value[5..].Trim('"') : value;
        if (!assets.icons.TryGetValue(name, out var icon))
            return false;
        // Height comes from the icon, width from the sprite's proportions: 64 by 32 at height 1.25
        // and scale 1 is 2.5 wide.
        var size = icon.sprite.size;
        letters.Add(new Letter
        {
            icon = icon, font = font, style = _style, width = icon.height * _style.scale * size.X / size.Y,
        });
        return true;
    }

    private static float? ParsePercent(string value)
        => value.EndsWith('%') && float.TryParse(value.AsSpan(0, value.Length - 1), CultureInfo.InvariantCulture, out var percent)
            ? percent / 100 : null;

    private static Color? ParseColor(string value)
    {
        // Eight digits carry alpha in the last two: #FF000080 gives FF0000 with 128 / 255. Lengths
        // other than six or eight digits give null.
        if (value.StartsWith('#') && uint.TryParse(value.AsSpan(1), NumberStyles.HexNumber, null, out var hex))
            return value.Length == 9 ? Color.Hex(hex >> 8, (hex & 255) / 255f) : value.Length == 7 ? Color.Hex(hex) : null;
        return value switch
        {
            "white" => Color.White,
            "black" => Color.Black,
            "red" => Color.Hex(0xFF0000),
            "green" => Color.Hex(0x008000),
            "blue" => Color.Hex(0x0000FF),
            "yellow" => Color.Hex(0xFFFF00),
            _ => null,
        };
    }
}
