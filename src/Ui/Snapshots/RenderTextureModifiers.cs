using Orvex;
using SkiaSharp;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>One step on the way from the screen to the background of a dialog.</summary>
public abstract class RenderTextureModifier
{
    private IRenderTexturesPool _renderTexturesPool = null!;

    protected IRenderTexturesPool renderTexturesPool => _renderTexturesPool;

    public virtual void Construct(IRenderTexturesPool renderTexturesPool) => _renderTexturesPool = renderTexturesPool;

    /// <summary>Uses up the texture: it is the result itself or goes back to the pool.</summary>
    public abstract RenderTexture ModifyTexture(RenderTexture renderTexture);
}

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

/// <summary>1 leaves each of them as it is.</summary>
public sealed class SaturationRenderTextureModifier(float brightness = 1, float contrast = 1, float saturation = 1) : RenderTextureModifier
{
    public override RenderTexture ModifyTexture(RenderTexture renderTexture)
    {
        using var filter = SKColorFilter.CreateColorMatrix(CreateMatrix());
        using var paint = new SKPaint { ColorFilter = filter };
        var result = renderTexturesPool.Get();
        result.Fill(renderTexture, paint);
        renderTexturesPool.Return(renderTexture);
        return result;
    }

    private float[] CreateMatrix()
    {
        var scale = brightness * contrast;
        var shift = (1 - contrast) / 2;
        var (r, g, b) = (.2126f * (1 - saturation) * scale, .7152f * (1 - saturation) * scale, .0722f * (1 - saturation) * scale);
        var own = saturation * scale;
        return
        [
            r + own, g, b, 0, shift,
            r, g + own, b, 0, shift,
            r, g, b + own, 0, shift,
            0, 0, 0, 1, 0,
        ];
    }
}
