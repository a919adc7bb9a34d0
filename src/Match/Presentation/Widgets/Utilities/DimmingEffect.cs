using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Multiplies saturation and value of all colours of its graphic.</summary>
public sealed class DimmingEffect : GraphicEffect
{
    private const string Dimming = """
        uniform float saturation;
        uniform float brightness;

        half4 main(half4 color)
        {
            half value = max(color.r, max(color.g, color.b));
            return half4(mix(half3(value), color.rgb, half(saturation)) * half(brightness), color.a);
        }
        """;

    private static readonly SKRuntimeEffect _shader = SKRuntimeEffect.CreateColorFilter(Dimming, out _);

    private float _saturation = 1;
    private float _brightness = 1;

    public void SetUp(float saturation, float brightness)
    {
        Set(ref _saturation, saturation);
        Set(ref _brightness, brightness);
    }

    protected override void Begin(SKCanvas canvas, Vector2 size)
    {
        using var uniforms = new SKRuntimeEffectUniforms(_shader) { ["saturation"] = _saturation, ["brightness"] = _brightness };
        using var filter = _shader.ToColorFilter(uniforms);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
    }
}
