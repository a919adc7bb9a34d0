using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Something drawn on a canvas.
public abstract class Graphic : Visual
{
    /// Whether a pointer hits this graphic or passes through it.
    public bool raycastTarget { get; set; } = true;

    private protected sealed override Vector2 drawnSize => rect.size;

    /// Origin at the top left of the rect, y down, in interface units.
    protected abstract void Draw(SKCanvas canvas, Vector2 size);

    private protected sealed override void DrawSelf(SKCanvas canvas) => Draw(canvas, rect.size);
}
