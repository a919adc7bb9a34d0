using Art.Theme;
using SkiaSharp;

namespace Art.Icons;

/// <summary>A thing painted in a box of 100, with its own drop shadow.</summary>
public abstract record Icon : Picture
{
    /// <summary>Of the shadow, in the box of 100.</summary>
    private const float Reach = 12;

    public sealed override float GetReach(SKSize size) => Reach * MathF.Min(size.Width, size.Height) / 100;

    public sealed override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var filter = SKImageFilter.CreateDropShadow(0, 3, 3.4f, 3.4f, Palette.shade.Fade(0.42f));
        using var shadow = new SKPaint { ImageFilter = filter };
        canvas.InBox(rect, box =>
        {
            // else each thing of a heap would take a layer as large as the whole picture
            box.SaveLayer(SKRect.Inflate(SKRect.Create(100, 100), Reach, Reach), shadow);
            Paint(box);
            box.Restore();
        });
    }

    /// <summary>Paints it several times into a box of 100, the last on top.</summary>
    internal void PaintHeap(SKCanvas canvas, params (float x, float y, float size, float turn)[] places)
    {
        foreach (var (x, y, size, turn) in places)
        {
            canvas.Save();
            canvas.RotateDegrees(turn, x, y);
            Paint(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));
            canvas.Restore();
        }
    }

    protected abstract void Paint(SKCanvas canvas);
}
