using Art.Table;
using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers.Table;

/// <summary>The floor and the table, painted once for a size of the window, and only if somebody looks.</summary>
internal sealed class TablePicture : SceneGraphic
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    private SKImage? _image;
    private TableLayout _layout;

    /// <summary>Set before anything is painted.</summary>
    public Cloth cloth { get; set; } = Cloth.classic;

    /// <summary>What it is painted for.</summary>
    public TableLayout layout
    {
        get => _layout;
        set
        {
            if (_layout == value)
                return;
            _layout = value;
            _image?.Dispose();
            _image = null;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_layout.width == 0)
            return;
        _image ??= TableSurface.Paint(TableShapes.eightBall, _layout, cloth);
        canvas.Scale(1 / _layout.pixelsPerMetre, -1 / _layout.pixelsPerMetre);
        canvas.DrawImage(_image, -_layout.center.X, -_layout.center.Y, _sampling);
    }

    protected override void OnDestroyed() => _image?.Dispose();
}
