using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>Lava that flows over a graphic.</summary>
public sealed class LavaEffect : GraphicEffect
{
    private const string Lava = """
        uniform float2 size;
        uniform float2 tiling;
        uniform float time;
        uniform float strength;

        half4 main(float2 place)
        {
            float2 at = place / size * tiling * 6;
            for (float i = 1; i < 4; i++)
                at += strength / i * sin(at.yx * i + float2(time, time * .7) + i * 1.7);
            float heat = .5 + .5 * sin(at.x + at.y);
            half3 crust = half3(.36, .07, .04);
            half3 flow = half3(.95, .32, .07);
            half3 glow = half3(1, .8, .3);
            return half4(mix(mix(crust, flow, smoothstep(.15, .6, heat)), glow, smoothstep(.7, 1, heat)), 1);
        }
        """;

    private static readonly SKRuntimeEffect _shaderLava = SKRuntimeEffect.CreateShader(Lava, out _);

    private float _flowSpeed = .6f;
    private float _flowStrength = 1;
    private Vector2 _lavaTiling = Vector2.One;
    private Canvas? _canvas;

    public float flowSpeed { get => _flowSpeed; set => Set(ref _flowSpeed, value); }

    public float flowStrength { get => _flowStrength; set => Set(ref _flowStrength, value); }

    public Vector2 lavaTiling { get => _lavaTiling; set => Set(ref _lavaTiling, value); }

    protected override void OnEnabled()
    {
        _canvas = GetComponentInParent<Canvas>();
        if (_canvas != null)
            _canvas.onWillRender += SetDirty;
    }

    protected override void OnDisabled()
    {
        if (_canvas != null)
            _canvas.onWillRender -= SetDirty;
    }

    protected override void Begin(SKCanvas canvas, Vector2 size) => canvas.SaveLayer();

    protected override void End(SKCanvas canvas, Vector2 size)
    {
        using var uniforms = new SKRuntimeEffectUniforms(_shaderLava)
        {
            ["size"] = new[] { size.X, size.Y },
            ["tiling"] = new[] { _lavaTiling.X, _lavaTiling.Y },
            ["time"] = frame.time * _flowSpeed,
            ["strength"] = _flowStrength,
        };
        using var shader = _shaderLava.ToShader(uniforms);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawRect(SKRect.Create(size.X, size.Y), paint);
        canvas.Restore();
    }
}
