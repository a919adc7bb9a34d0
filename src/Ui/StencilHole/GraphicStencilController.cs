using System.Numerics;
using Orvex;
using SkiaSharp;

namespace QuarnMobile.Ui.StencilHole;

/// <summary>Cuts the shape of its graphic out of everything that was drawn before it in the same <see cref="CanvasGroup.isLayer"/>.</summary>
public sealed class GraphicStencilController : GraphicEffect
{
    protected override void Begin(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstOut };
        canvas.SaveLayer(paint);
    }
}
