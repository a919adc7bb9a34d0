using System.Numerics;
using Orvex;
using SkiaSharp;

namespace Common.Ui.Graphics;

/// <summary>A band of light over what its object shows. To let it pass, a clip moves its offset.</summary>
public abstract class BaseShineEffect(float size) : GraphicEffect
{
    private float _shineSize = size;
    private float _shineSmooth = 1;
    private float _shineOffset;
    private float _shineAngle = 20;
    private Color _shineColor = Color.White.WithAlpha(.55f);

    /// <summary>The width of the band.</summary>
    public float shineSize { get => _shineSize; set => Set(ref _shineSize, value); }

    /// <summary>From 0, sharp edges, to 1, light that fades from the band's middle on.</summary>
    public float shineSmooth { get => _shineSmooth; set => Set(ref _shineSmooth, value); }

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
        var place = GetPlace(size);
        var center = new SKPoint(place.MidX + place.Width / 2 * _shineOffset, place.MidY);
        var (edge, light) = ((SKColor)_shineColor.WithAlpha(0), (SKColor)_shineColor);
        var fade = Math.Clamp(_shineSmooth, .01f, 1) / 2;
        using var shader = SKShader.CreateLinearGradient(
            center - half, center + half, [edge, light, light, edge], [0, fade, 1 - fade, 1], SKShaderTileMode.Clamp);
        // only where the object itself is drawn, and not on its shadow
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawRect(place, paint);
        canvas.Restore();
    }

    protected abstract SKRect GetPlace(Vector2 size);
}

/// <summary>Light over a graphic of the interface.</summary>
public sealed class ShineEffect() : BaseShineEffect(90)
{
    protected override SKRect GetPlace(Vector2 size) => SKRect.Create(size.X, size.Y);
}

/// <summary>Light over a sprite in the scene, which is one unit long and wide before its object's scale.</summary>
public sealed class ShineSprite() : BaseShineEffect(.3f)
{
    protected override SKRect GetPlace(Vector2 size) => SKRect.Create(-.5f, -.5f, 1, 1);
}
