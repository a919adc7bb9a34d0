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

/// <param name="iterations">Each blurs wider than the one before, by its number times the size.</param>
public sealed class BlurRenderTextureModifier(int iterations = 3, float size = 1) : RenderTextureModifier
{
    /// <summary>One blur that looks like all of them, in a third of the time: the squares of their widths add up.</summary>
    private readonly float _width = size * MathF.Sqrt(Enumerable.Range(1, iterations).Sum(i => i * i));

    public override RenderTexture ModifyTexture(RenderTexture renderTexture)
    {
        var result = renderTexturesPool.Get();
        // beyond the edge the colours go on, or the picture would get a dark rim
        using var blur = SKImageFilter.CreateBlur(_width, _width, SKShaderTileMode.Clamp, null, new SKRect(0, 0, result.width, result.height));
        using var paint = new SKPaint { ImageFilter = blur };
        result.Fill(renderTexture, paint);
        renderTexturesPool.Return(renderTexture);
        return result;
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
