using SkiaSharp;

namespace Orvex;

/// Something that lies on the table and is drawn by a camera.
public abstract class SceneGraphic : Component
{
    public int sortOrder { get; set; }
    public Color color { get; set; } = Color.White;

    /// In scene units on the plane of x and z, relative to the object; z points up.
    protected internal abstract void Draw(SKCanvas canvas);
}
