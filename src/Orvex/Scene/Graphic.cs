using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Something drawn on a canvas.
public abstract class Graphic : Component
{
    private Color _color = Color.White;

    public Color color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            _color = value;
            SetDirty();
        }
    }

    /// Whether a pointer hits this graphic or passes through it.
    public bool raycastTarget { get; set; } = true;

    /// Set when the picture of this graphic itself has to be drawn anew; whoever draws it clears it.
    public bool isDirty { get; internal set; } = true;

    public void SetDirty()
    {
        isDirty = true;
        sceneObject?.SetDrawingDirty();
    }

    /// Origin at the top left of the rect, y down, in interface units.
    protected internal abstract void Draw(SKCanvas canvas, Vector2 size);
}
