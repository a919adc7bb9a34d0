using Orvex;
using SkiaSharp;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>Each pass blurs wider than the one before.</summary>
public sealed class BlurRenderTextureModifier(int iterations = 3, float size = 1) : RenderTextureModifier
{
    public override RenderTexture ModifyTexture(RenderTexture renderTexture)
    {
        var from = renderTexture;
        var to = renderTexturesPool.Get();
        for (var i = 1; i <= iterations; i++)
        {
            // beyond the edge the colours go on, or the picture would get a dark rim
            using var blur = SKImageFilter.CreateBlur(size * i, size * i, SKShaderTileMode.Clamp, null, new SKRect(0, 0, to.width, to.height));
            using var paint = new SKPaint { ImageFilter = blur };
            to.Fill(from, paint);
            (from, to) = (to, from);
        }
        renderTexturesPool.Return(to);
        return from;
    }
}
