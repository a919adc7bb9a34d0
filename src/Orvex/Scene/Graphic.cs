using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Something drawn on a canvas.</summary>
public abstract class Graphic : Visual
{
    private static readonly SKPaint _light = new() { Color = SKColors.White.WithAlpha(16), BlendMode = SKBlendMode.SrcATop };

    /// <summary>Whether a pointer hits this graphic or passes through it.</summary>
    public bool raycastTarget { get; set; } = true;

    /// <summary>The mouse rests on the button that this is the face of.</summary>
    internal bool isLit { get; set => Set(ref field, value); }

    private protected sealed override Vector2 drawnSize => rect.size;

    // in pixels, so that pictures can be laid exactly on those of the screen
    private protected sealed override float recordedScale => engine.renderer.density;

    /// <summary>Origin at the top left of the rect, y down, in interface units.</summary>
    protected abstract void Draw(SKCanvas canvas, Vector2 size);

    /// <summary>Under the mouse: a little lighter.</summary>
    protected virtual void DrawLit(SKCanvas canvas, Vector2 size)
    {
        canvas.SaveLayer();
        canvas.Save();
        Draw(canvas, size);
        canvas.Restore();
        canvas.DrawRect(0, 0, size.X, size.Y, _light);
        canvas.Restore();
    }

    private protected sealed override void DrawSelf(SKCanvas canvas)
    {
        Mesh? mesh = null;
        foreach (var component in sceneObject.components)
        {
            if (component is not IMeshEffect effect || !component.enabled)
                continue;
            if (mesh == null)
                (mesh = new Mesh()).AddRect(rect.rect);
            effect.ModifyMesh(mesh);
        }
        if (mesh != null)
            DrawMesh(canvas, rect.size, mesh);
        else if (isLit)
            DrawLit(canvas, rect.size);
        else
            Draw(canvas, rect.size);
    }

    /// <summary>Most graphics are no mesh: theirs lies over them as coloured glass, as far as their rect goes.</summary>
    private protected virtual void DrawMesh(SKCanvas canvas, Vector2 size, Mesh mesh)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Modulate };
        canvas.SaveLayer();
        canvas.Save();
        Draw(canvas, size);
        canvas.Restore();
        mesh.Draw(canvas, rect.rect, size, paint, SKBlendMode.Dst);
        canvas.Restore();
    }
}
