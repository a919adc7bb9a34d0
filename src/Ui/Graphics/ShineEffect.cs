using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>A band of light over a graphic. To let it pass, a clip moves its offset.</summary>
public sealed class ShineEffect : GraphicEffect
{
    private static readonly float[] _places = [0, .5f, 1];

    private float _shineSize = 90;
    private float _shineOffset;
    private float _shineAngle = 20;
    private Color _shineColor = Color.White.WithAlpha(.55f);

    /// <summary>The width of the band.</summary>
    public float shineSize { get => _shineSize; set => Set(ref _shineSize, value); }

    /// <summary>At -1 and 1 the middle of the band stands on the left and the right edge.</summary>
    public float shineOffset { get => _shineOffset; set => Set(ref _shineOffset, value); }

    /// <summary>In degrees.</summary>
    public float shineAngle { get => _shineAngle; set => Set(ref _shineAngle, value); }

    public Color shineColor { get => _shineColor; set => Set(ref _shineColor, value); }

    protected override void Begin(SKCanvas canvas, Vector2 size) => canvas.SaveLayer();

    protected override void End(SKCanvas canvas, Vector2 size)
    {
        var (sin, cos) = MathF.SinCos(_shineAngle * MathF.PI / 180);
        var half = new SKPoint(cos * _shineSize / 2, sin * _shineSize / 2);
        var center = new SKPoint(size.X / 2 * (1 + _shineOffset), size.Y / 2);
        var edge = (SKColor)_shineColor.WithAlpha(0);
        using var light = SKShader.CreateLinearGradient(center - half, center + half, [edge, (SKColor)_shineColor, edge], _places, SKShaderTileMode.Clamp);
        // only where the graphic itself is
        using var paint = new SKPaint { Shader = light, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawPaint(paint);
        canvas.Restore();
    }
}
