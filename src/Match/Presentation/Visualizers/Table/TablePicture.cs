using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Table;

/// <summary>The floor and the table, painted once for a size of the window.</summary>
internal sealed class TablePicture : SceneGraphic
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    private SKImage? _image;

    /// <summary>What it was painted for.</summary>
    public TableLayout layout { get; private set; }

    public void Paint(TableShape shape, TableLayout newLayout)
    {
        _image?.Dispose();
        _image = TableSurface.Paint(shape, newLayout);
        layout = newLayout;
        SetDirty();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_image == null)
            return;
        canvas.Scale(1 / layout.pixelsPerMetre, -1 / layout.pixelsPerMetre);
        canvas.DrawImage(_image, -layout.center.X, -layout.center.Y, _sampling);
    }

    protected override void OnDestroyed() => _image?.Dispose();
}
