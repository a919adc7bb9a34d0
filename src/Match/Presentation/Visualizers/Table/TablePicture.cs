using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Table;

/// <summary>The floor and the table, painted once for a size of the window, and only if somebody looks.</summary>
internal sealed class TablePicture : SceneGraphic
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    /// <summary>The next match is mostly played on the same table.</summary>
    [ThreadStatic]
    private static (TableLayout layout, Cloth cloth, SKImage image)? _last;

    /// <summary>Set before anything is painted.</summary>
    public Cloth cloth { get; set; } = Cloth.classic;

    /// <summary>What it is painted for.</summary>
    public TableLayout layout { get; set => Set(ref field, value); }

    protected override void Draw(SKCanvas canvas)
    {
        if (layout.width == 0)
            return;
        if (_last is not { } last || (last.layout, last.cloth) != (layout, cloth))
        {
            _last?.image.Dispose();
            _last = last = (layout, cloth, TableSurface.Paint(TableShapes.eightBall, layout, cloth));
        }
        canvas.Scale(1 / layout.pixelsPerMetre, -1 / layout.pixelsPerMetre);
        canvas.DrawImage(last.image, -layout.center.X, -layout.center.Y, _sampling);
    }
}
