/*
 * Redraws a texture through a colour matrix for brightness, contrast and saturation, and gives the
 * used one back to the pool.
 */
using Orvex;
using SkiaSharp;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>1 leaves each of them as it is.</summary>
public sealed class SaturationRenderTextureModifier(float brightness = 1, float contrast = 1, float saturation = 1) : RenderTextureModifier
{
    public override RenderTexture ModifyTexture(RenderTexture renderTexture)
    {
        using var filter = SKColorFilter.CreateColorMatrix(CreateMatrix());
        using var paint = new SKPaint { ColorFilter = filter };
        var result = renderTexturesPool.Get();
        result.Fill(renderTexture, paint);
        // Only after Fill has read it, since the pool may then lend it out again.
        renderTexturesPool.Return(renderTexture);
        return result;
    }

    private float[] CreateMatrix()
    {
        var scale = brightness * contrast;
        // Keeps middle grey in place: contrast 0.5 gives 0.5 * 0.5 + 0.25 = 0.5.
        var shift = (1 - contrast) / 2;
        // The weights add up to 1, so greys keep their tint; at saturation 0 all three colour rows
        // become equal.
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
