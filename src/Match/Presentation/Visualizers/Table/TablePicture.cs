using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Table;

/// <summary>The floor and the table, painted once for a size of the window, and only if somebody looks.</summary>
internal sealed class TablePicture : SceneGraphic
{
    /// <summary>Set before anything is painted.</summary>
    public TableLook look { get; set; } = TableLook.classic;

    /// <summary>What it is painted for.</summary>
    public TableLayout layout { get; set => Set(ref field, value); }

    protected override void Draw(SKCanvas canvas)
    {
        if (layout.width == 0)
            return;
        var density = engine.density;
        canvas.Scale(density / layout.pixelsPerMetre, -density / layout.pixelsPerMetre);
        new TableSurface(TableShapes.eightBall, layout, look)
            .Draw(canvas, SKRect.Create(-layout.center.X / density, -layout.center.Y / density, layout.width / density, layout.height / density));
    }
}
