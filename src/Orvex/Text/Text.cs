using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// Letters of one font with tags for icons, colours, sizes, styles and links. Lines are set by the middle of their
/// capitals, so that icons, digits and words share one middle line.
public sealed class Text : Graphic, ILayoutElement
{
    /// How small a text too long for its room becomes before it breaks into lines.
    private const float SmallestShrink = .85f;

    private readonly List<Letter> _letters = [];
    private readonly List<TextLine> _lines = [];
    private readonly List<TextLink> _links = [];
    private string _text = "";
    private Font _font = Font.Get("OpenSans-SemiBold");
    private float _fontSize = 24;
    private float _tracking;
    private float _lineHeight = 1.2f;
    private Anchor _alignment = Anchor.Center;
    private bool _wraps;
    private bool _shrinks;
    private CornerColors? _corners;
    private Color _shadow = Color.Clear;
    private bool _showsTags;
    private bool _isRead;

    public Text() => raycastTarget = false;

    public string text
    {
        get => _text;
        set => Set(ref _text, value ?? "");
    }

    public Font font
    {
        get => _font;
        set => Set(ref _font, value);
    }

    public float fontSize
    {
        get => _fontSize;
        set => Set(ref _fontSize, value);
    }

    /// Tags are letters like all others, as what a player writes has to be.
    public bool showsTags
    {
        get => _showsTags;
        set => Set(ref _showsTags, value);
    }

    /// Added between letters, in parts of the size.
    public float tracking
    {
        get => _tracking;
        set => Set(ref _tracking, value);
    }

    /// From line to line, in parts of the size.
    public float lineHeight
    {
        get => _lineHeight;
        set => Set(ref _lineHeight, value);
    }

    public Anchor alignment
    {
        get => _alignment;
        set => Set(ref _alignment, value);
    }

    /// Breaks into lines where the rect ends.
    public bool wraps
    {
        get => _wraps;
        set => Set(ref _wraps, value);
    }

    /// Too long for its rect, it first becomes a little smaller, then breaks into lines.
    public bool shrinks
    {
        get => _shrinks;
        set => Set(ref _shrinks, value);
    }

    /// A gradient over the whole text, multiplied with its colour.
    public CornerColors? corners
    {
        get => _corners;
        set => Set(ref _corners, value);
    }

    /// Falls softly a little down; clear for none.
    public Color shadow
    {
        get => _shadow;
        set => Set(ref _shadow, value);
    }

    /// Letters and icons as shown, without tags.
    public int letterCount
    {
        get
        {
            Read();
            return _letters.Count;
        }
    }

    public IReadOnlyList<TextLink> links
    {
        get
        {
            Read();
            return _links;
        }
    }

    /// The room of the text without any line breaks but its own.
    public Vector2 preferredSize => Measure(float.PositiveInfinity);

    /// The room that it takes when lines may be this long.
    public Vector2 Measure(float width)
    {
        Read();
        TextLines.Arrange(_letters, _lines, width / _fontSize, _tracking);
        var longest = 0f;
        foreach (var line in _lines)
            longest = Math.Max(longest, line.width);
        return new Vector2(longest, _lines.Count * _lineHeight) * _fontSize;
    }

    /// Holds until the text changes.
    public void SetLetterColor(int index, Color color)
    {
        Read();
        ref var style = ref CollectionsMarshal.AsSpan(_letters)[index].style;
        style = style with { color = color, gradient = null };
        SetDirty();
    }

    /// Where a letter begins, in the object's own space; behind the last one the text ends.
    public Vector2 PlaceOf(int letter)
    {
        var scale = Fit(rect.size);
        var line = Math.Max(0, _lines.FindLastIndex(line => line.first <= letter));
        var place = Start(line, rect.size, scale);
        if (_letters.Count > 0)
            place.X += _fontSize * scale * (letter < _letters.Count ? _letters[letter].x : _letters[^1].x + _letters[^1].width);
        return rect.rect.min + new Vector2(place.X, rect.size.Y - place.Y);
    }

    public TextLink? FindLink(Vector2 screenPoint)
    {
        if (links.Count == 0)
            return null;
        var scale = Fit(rect.size);
        var local = rect.ScreenToLocal(screenPoint) - rect.rect.min;
        var point = new Vector2(local.X, rect.size.Y - local.Y);
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            var start = Start(i, rect.size, scale);
            if (MathF.Abs(point.Y - start.Y) > _fontSize * scale * _lineHeight / 2)
                continue;
            for (var at = line.first; at < line.end; at++)
            {
                var x = (point.X - start.X) / (_fontSize * scale) - _letters[at].x;
                if (x < 0 || x > _letters[at].width)
                    continue;
                foreach (var link in _links)
                    if (at >= link.first && at < link.first + link.length)
                        return link;
            }
        }
        return null;
    }

    Extent ILayoutElement.Measure(RectAxis axis)
    {
        if (axis == RectAxis.Vertical)
            return new Extent(0, _wraps ? Measure(rect.size.X + .01f).Y : preferredSize.Y);
        var width = preferredSize.X;
        return new Extent(_wraps ? 0 : _shrinks ? width * SmallestShrink : width, width);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var scale = Fit(size);
        using var writer = new TextWriter(canvas, _letters, _fontSize * scale);
        using var shader = _corners?.CreateShader(Bounds(size, scale));
        if (_shadow.a > 0)
        {
            // two fainter ones, one below the other, look like a soft one and cost far less
            var depth = _fontSize * scale * .06f;
            for (var i = 0; i < _lines.Count; i++)
            {
                var start = Start(i, size, scale);
                writer.WriteShadow(_lines[i], start + new Vector2(0, depth * 1.3f), _shadow.WithAlpha(_shadow.a * .45f));
                writer.WriteShadow(_lines[i], start + new Vector2(0, depth * .7f), _shadow.WithAlpha(_shadow.a * .6f));
            }
        }
        for (var i = 0; i < _lines.Count; i++)
            writer.Write(_lines[i], Start(i, size, scale), color, shader);
    }

    private void Read()
    {
        if (_isRead)
            return;
        _isRead = true;
        _letters.Clear();
        _links.Clear();
        new RichText(engine.textAssets, _font, _letters, _links).Read(_text, !_showsTags);
    }

    /// Arranges the lines and answers by how much the text shrinks.
    private float Fit(Vector2 size)
    {
        const float Tolerance = .01f;
        if (!_shrinks)
        {
            Measure(_wraps ? size.X + Tolerance : float.PositiveInfinity);
            return 1;
        }
        if (!_wraps)
        {
            var scale = Math.Min(1, size.X / Math.Max(preferredSize.X, 1));
            if (scale >= SmallestShrink)
                return scale;
            Measure(size.X / SmallestShrink);
            return SmallestShrink;
        }
        for (var scale = 1f; ; scale -= .05f)
            if (Measure(size.X / scale + Tolerance).Y * scale <= size.Y + Tolerance || scale <= SmallestShrink + Tolerance)
                return scale;
    }

    /// Of all lines; y runs down.
    private SKRect Bounds(Vector2 size, float scale)
    {
        var em = _fontSize * scale;
        var bounds = SKRect.Empty;
        for (var i = 0; i < _lines.Count; i++)
        {
            var start = Start(i, size, scale);
            var line = SKRect.Create(start.X, start.Y - Font.Capitals * em / 2, _lines[i].width * em, Font.Capitals * em);
            bounds = i == 0 ? line : SKRect.Union(bounds, line);
        }
        return bounds;
    }

    /// The left end of a line on the middle of its capitals; y runs down.
    private Vector2 Start(int line, Vector2 size, float scale)
    {
        var em = _fontSize * scale;
        var anchor = _alignment.ToVector();
        var top = (size.Y - _lines.Count * _lineHeight * em) * (1 - anchor.Y);
        var width = _lines.Count == 0 ? 0 : _lines[line].width * em;
        return new Vector2((size.X - width) * anchor.X, top + (line + .5f) * _lineHeight * em);
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _isRead = false;
        SetDirty();
        if (sceneObject != null)
            rect.SetLayoutDirty();
    }
}
