using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvex;

/// <summary>The parts of the screen that have to be drawn again: a few rectangles of whole pixels.</summary>
internal sealed class Damage
{
    private const int MaxAreas = 6;

    private readonly List<SKRectI> _areas = [];

    public ReadOnlySpan<SKRectI> areas => CollectionsMarshal.AsSpan(_areas);
    public bool isEmpty => _areas.Count == 0;

    public long pixels
    {
        get
        {
            var sum = 0L;
            foreach (var area in _areas)
                sum += Pixels(area);
            return sum;
        }
    }

    public void Clear() => _areas.Clear();

    public void Add(SKRect bounds, SKRectI screen)
    {
        // half a pixel more, for the soft edge of what was drawn
        var area = SKRectI.Ceiling(SKRect.Inflate(bounds, .5f, .5f), true);
        if (area.IntersectsWith(screen))
            Add(SKRectI.Intersect(area, screen));
    }

    private void Add(SKRectI area)
    {
        // two areas become one where that costs few pixels more, or where there are too many
        for (var i = 0; i < _areas.Count; i++)
        {
            var both = SKRectI.Union(_areas[i], area);
            if (Pixels(both) > (Pixels(_areas[i]) + Pixels(area)) * 5 / 4 && _areas.Count < MaxAreas)
                continue;
            _areas.RemoveAt(i);
            Add(both);
            return;
        }
        _areas.Add(area);
    }

    private static long Pixels(SKRectI area) => (long)area.Width * area.Height;
}
