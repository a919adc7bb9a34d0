using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// <summary>
/// Letters of one font with tags for icons, colours, sizes, styles and links. Lines are set by the middle of their
/// capitals, so that icons, digits and words share one middle line.
/// </summary>
public sealed class Text : Graphic, ILayoutElement
{
    /// <summary>How small a text too long for its room becomes before it breaks into lines.</summary>
    private const float SmallestShrink = .85f;

    /// <summary>How small it becomes before a line ends inside a word.</summary>
    private const float SmallestForWord = .7f;

    private const float Tolerance = .01f;

    private readonly List<Letter> _letters = [];
    private readonly List<TextLine> _lines = [];
    private readonly List<TextLink> _links = [];
    private bool _isRead;

    public Text() => raycastTarget = false;

    public string text { get; set => SetText(ref field, value ?? ""); } = "";

    public Font font { get; set => SetText(ref field, value); } = Font.Get("OpenSans-SemiBold");

    public float fontSize { get; set => SetText(ref field, value); } = 24;

    /// <summary>Tags are letters like all others, as what a player writes has to be. Its words don't change lines to look better.</summary>
    public bool showsTags { get; set => SetText(ref field, value); }

    /// <summary>Added between letters, in parts of the size.</summary>
    public float tracking { get; set => SetText(ref field, value); }

    /// <summary>From line to line, in parts of the size.</summary>
    public float lineHeight { get; set => SetText(ref field, value); } = 1.2f;

    public Anchor alignment { get; set => SetText(ref field, value); } = Anchor.Center;

    /// <summary>Breaks into lines where the rect ends.</summary>
    public bool wraps { get; set => SetText(ref field, value); }

    /// <summary>A text that wraps asks for no more than this.</summary>
    public float mostWidth { get; set => SetText(ref field, value); } = float.PositiveInfinity;

    /// <summary>Too long for its rect, it first becomes a little smaller, then breaks into lines.</summary>
    public bool shrinks { get; set => SetText(ref field, value); }

    /// <summary>A gradient over the whole text, multiplied with its colour.</summary>
    public CornerColors? corners { get; set => SetText(ref field, value); }

    /// <summary>Another colour up to an edge in the object's own space, even inside a letter.</summary>
    public (float edge, Color color)? leftPart { get; set => Set(ref field, value); }

    /// <summary>Falls softly a little down; clear for none.</summary>
    public Color shadow { get; set => SetText(ref field, value); } = Color.Clear;

    /// <summary>Letters and icons as shown, without tags.</summary>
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

    /// <summary>The room of the text without any line breaks but its own.</summary>
    public Vector2 preferredSize => Measure(float.PositiveInfinity);

    /// <summary>The room that it takes when lines may be this long.</summary>
    public Vector2 Measure(float width)
    {
        Read();
        TextLines.Arrange(_letters, _lines, width / fontSize, tracking, evens: !showsTags);
        var longest = 0f;
        foreach (var line in _lines)
            longest = Math.Max(longest, line.width);
        return new Vector2(longest, _lines.Count * lineHeight) * fontSize;
    }

    /// <summary>The width below which a line has to end inside a word.</summary>
    public float longestWord
    {
        get
        {
            Read();
            return TextLines.MeasureLongestWord(CollectionsMarshal.AsSpan(_letters), tracking) * fontSize;
        }
    }

    /// <summary>Holds until the text changes.</summary>
    public void SetLetterColor(int index, Color color)
    {
        Read();
        ref var style = ref CollectionsMarshal.AsSpan(_letters)[index].style;
        style = style with { color = color, gradient = null };
        SetDirty();
    }

    /// <summary>Where a letter begins, in the object's own space; behind the last one the text ends.</summary>
    public Vector2 PlaceOf(int letter)
    {
        var scale = Fit(rect.size);
        var line = Math.Max(0, _lines.FindLastIndex(line => line.first <= letter));
        var place = Start(line, rect.size, scale);
        if (_lines.Count > 0)
            place.X += fontSize * scale * GetStart(_lines[line], letter);
        return rect.rect.min + new Vector2(place.X, rect.size.Y - place.Y);
    }

    /// <summary>The letter that begins nearest, first by its line; behind the last one the text ends.</summary>
    public int FindPlace(Vector2 screenPoint)
    {
        if (letterCount == 0)
            return 0;
        var scale = Fit(rect.size);
        var point = FromTopLeft(screenPoint);
        var (line, start) = _lines.Select((line, index) => (line, start: Start(index, rect.size, scale))).MinBy(near => MathF.Abs(point.Y - near.start.Y));
        var x = (point.X - start.X) / (fontSize * scale);
        return Enumerable.Range(line.first, line.end - line.first + 1).MinBy(letter => MathF.Abs(x - GetStart(line, letter)));
    }

    public TextLink? FindLink(Vector2 screenPoint)
    {
        if (links.Count == 0)
            return null;
        var scale = Fit(rect.size);
        var point = FromTopLeft(screenPoint);
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            var start = Start(i, rect.size, scale);
            if (MathF.Abs(point.Y - start.Y) > fontSize * scale * lineHeight / 2)
                continue;
            for (var at = line.first; at < line.end; at++)
            {
                var x = (point.X - start.X) / (fontSize * scale) - _letters[at].x;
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
            return new Extent(0, wraps ? MeasureHeight(rect.size.X, FitWidth(rect.size.X)) : preferredSize.Y);
        var width = Measure(wraps ? mostWidth : float.PositiveInfinity).X;
        return new Extent(wraps ? 0 : shrinks ? width * SmallestShrink : width, width);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var scale = Fit(size);
        using var writer = new TextWriter(canvas, _letters, fontSize * scale);
        using var shader = corners?.CreateShader(Bounds(size, scale));
        if (shadow.a > 0)
        {
            // two fainter ones, one below the other, look like a soft one and cost far less
            var depth = fontSize * scale * .06f;
            for (var i = 0; i < _lines.Count; i++)
            {
                var start = Start(i, size, scale);
                writer.WriteShadow(_lines[i], start + new Vector2(0, depth * 1.3f), shadow.WithAlpha(shadow.a * .45f));
                writer.WriteShadow(_lines[i], start + new Vector2(0, depth * .7f), shadow.WithAlpha(shadow.a * .6f));
            }
        }
        if (leftPart is not { } left)
        {
            Write(color);
            return;
        }
        var edge = left.edge - rect.rect.min.X;
        foreach (var (from, to, part) in new[] { (float.MinValue, edge, left.color), (edge, float.MaxValue, color) })
        {
            canvas.Save();
            canvas.ClipRect(new SKRect(from, float.MinValue, to, float.MaxValue), SKClipOperation.Intersect, antialias: true);
            Write(part);
            canvas.Restore();
        }

        void Write(Color color)
        {
            for (var i = 0; i < _lines.Count; i++)
                writer.Write(_lines[i], Start(i, size, scale), color, shader);
        }
    }

    private void Read()
    {
        if (_isRead)
            return;
        _isRead = true;
        _letters.Clear();
        _links.Clear();
        new RichText(engine.textAssets, font, _letters, _links).Read(text, !showsTags);
    }

    /// <summary>Arranges the lines and answers by how much the text shrinks.</summary>
    private float Fit(Vector2 size)
    {
        if (!shrinks)
        {
            Measure(wraps ? size.X + Tolerance : float.PositiveInfinity);
            return 1;
        }
        if (!wraps)
        {
            var scale = Math.Min(1, size.X / Math.Max(preferredSize.X, 1));
            if (scale >= SmallestShrink)
                return scale;
            Measure(size.X / SmallestShrink);
            return SmallestShrink;
        }
        for (var scale = FitWidth(size.X); ; scale -= .05f)
            if (MeasureHeight(size.X, scale) <= size.Y + Tolerance || scale <= SmallestShrink + Tolerance)
                return scale;
    }

    /// <summary>The scale that saves all line breaks, or else those inside words.</summary>
    private float FitWidth(float width)
    {
        if (!shrinks)
            return 1;
        var unbroken = width / Math.Max(preferredSize.X, 1);
        return Math.Clamp(unbroken >= SmallestShrink ? unbroken : width / Math.Max(longestWord, 1), SmallestForWord, 1);
    }

    private float MeasureHeight(float width, float scale) => Measure(width / scale + Tolerance).Y * scale;

    /// <summary>In the object's own space; y runs down.</summary>
    private Vector2 FromTopLeft(Vector2 screenPoint)
    {
        var local = rect.ScreenToLocal(screenPoint) - rect.rect.min;
        return new Vector2(local.X, rect.size.Y - local.Y);
    }

    /// <summary>Within its line. The blank or break after a line has no place of its own.</summary>
    private float GetStart(TextLine line, int letter) =>
        letter < line.end ? _letters[letter].x : line.end > line.first ? _letters[line.end - 1].x + _letters[line.end - 1].width : 0;

    /// <summary>Of all lines; y runs down.</summary>
    private SKRect Bounds(Vector2 size, float scale)
    {
        var em = fontSize * scale;
        var bounds = SKRect.Empty;
        for (var i = 0; i < _lines.Count; i++)
        {
            var start = Start(i, size, scale);
            var line = SKRect.Create(start.X, start.Y - Font.Capitals * em / 2, _lines[i].width * em, Font.Capitals * em);
            bounds = i == 0 ? line : SKRect.Union(bounds, line);
        }
        return bounds;
    }

    /// <summary>The left end of a line on the middle of its capitals; y runs down.</summary>
    private Vector2 Start(int line, Vector2 size, float scale)
    {
        var em = fontSize * scale;
        var anchor = alignment.ToVector();
        var top = (size.Y - _lines.Count * lineHeight * em) * (1 - anchor.Y);
        var width = _lines.Count == 0 ? 0 : _lines[line].width * em;
        return new Vector2((size.X - width) * anchor.X, top + (line + .5f) * lineHeight * em);
    }

    private void SetText<T>(ref T field, T value)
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
