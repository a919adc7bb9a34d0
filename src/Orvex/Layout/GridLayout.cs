using System.Numerics;

namespace Orvex;

/// <summary>Sets its children in cells of one size, line by line from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 cellSize { get; set => Set(ref field, value); } = new(100);
    public Vector2 spacing { get; set => Set(ref field, value); }

    /// <summary>0 for as many as fit the width, or as the number of rows asks for.</summary>
    public int columns { get; set => Set(ref field, value); }

    public int rows { get; set => Set(ref field, value); }

    /// <summary>Column by column instead; it needs a number of rows.</summary>
    public bool fillsColumnsFirst { get; set => Set(ref field, value); }

    public override Extent Measure(RectAxis axis)
    {
        var count = items.Count();
        var across = Columns(count);
        var cells = axis == RectAxis.Horizontal ? across : Lines(count, across);
        var size = Length(axis, cells) + padding.Sum(axis);
        // a grid that takes its number of columns from its width may become as narrow as one cell
        var isFree = axis == RectAxis.Horizontal && columns == 0 && rows == 0;
        return new Extent(isFree ? Length(axis, 1) + padding.Sum(axis) : size, size);
    }

    internal override void Arrange(RectAxis axis)
    {
        var count = items.Count();
        if (count == 0)
            return;
        var across = Columns(count);
        var cells = axis == RectAxis.Horizontal ? Math.Min(across, count) : Lines(count, across);
        var room = Layout.Along(rect.size, axis) - padding.Sum(axis);
        var start = AlignedStart(axis, room - Length(axis, cells));
        var cell = Layout.Along(cellSize, axis);
        var index = 0;
        foreach (var item in items)
        {
            var (column, line) = fillsColumnsFirst ? (index / rows, index % rows) : (index % across, index / across);
            var at = axis == RectAxis.Horizontal ? column : line;
            item.Place(axis, start + at * (cell + Layout.Along(spacing, axis)), cell);
            index++;
        }
    }

    internal override float GetGap(RectAxis axis) => Layout.Along(spacing, axis);

    private int Columns(int count)
    {
        if (columns > 0)
            return columns;
        if (rows > 0)
            return Math.Max(1, (count + rows - 1) / rows);
        var room = rect.size.X - padding.Sum(RectAxis.Horizontal) + spacing.X;
        return Math.Max(1, (int)((room + .001f) / (cellSize.X + spacing.X)));
    }

    private int Lines(int count, int across) => fillsColumnsFirst ? Math.Min(rows, count) : (count + across - 1) / across;

    private float Length(RectAxis axis, int cells)
        => cells * Layout.Along(cellSize, axis) + Math.Max(0, cells - 1) * Layout.Along(spacing, axis);
}
