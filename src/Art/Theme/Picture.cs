using Orvex;
using SkiaSharp;

namespace Art.Theme;

/// <summary>
/// Something painted once for each size and then kept. Two pictures with equal properties are the same picture,
/// so a widget may hold its own or make one anew.
/// </summary>
public abstract record Picture
{
    /// <summary>How far the painting reaches over its rectangle, for shadows and glows.</summary>
    public virtual float reach => 0;

    /// <summary>The same at a certain size, for what grows with the picture.</summary>
    public virtual float GetReach(SKSize size) => reach;

    /// <summary>Length of the left and right ends; what lies between them is the same all along and gets stretched.
    /// 0 when the middle differs.</summary>
    public virtual float ends => 0;

    /// <summary>The share of the screen's pixels that it needs: soft light looks the same with fewer of them.</summary>
    public virtual float detail => 1;

    /// <summary>Covers its whole rectangle, which is faster to draw.</summary>
    public virtual bool opaque => false;

    public void Draw(SKCanvas canvas, SKRect rect, SKPaint? paint = null) => PictureCache.Draw(canvas, this, rect, paint);

    /// <summary>Paints and keeps it before somebody looks, on any thread.</summary>
    /// <param name="density">The screen's pixels to a unit.</param>
    protected void Prepare(SKSize size, float density) => PictureCache.Prepare(this, size, density);

    /// <summary>For images and icons within texts. The size matters only where none is given.</summary>
    public Sprite ToSprite(float width = 100, float height = 100) => new(new(width, height), Draw);

    /// <summary>Paints afresh, without the kept picture, on any thread. Pictures within it are painted the same way.</summary>
    public abstract void Paint(SKCanvas canvas, SKRect rect);
}
