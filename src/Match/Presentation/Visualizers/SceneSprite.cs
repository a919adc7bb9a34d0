using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers;

/// <summary>A flat picture on the table, one unit long and wide before its object's scale.</summary>
public sealed class SceneSprite : SceneGraphic
{
    private readonly SKPaint _paint = new();
    private Sprite? _sprite;

    public Sprite? sprite
    {
        get => _sprite;
        set => Set(ref _sprite, value);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_sprite == null)
            return;
        _paint.ColorF = Color.White.WithAlpha(color.a);
        using var tint = color.WithAlpha(1) == Color.White
            ? null : SKColorFilter.CreateBlendMode((SKColor)color.WithAlpha(1), SKBlendMode.Modulate);
        _paint.ColorFilter = tint;
        // drawn at its own size, for which it is painted sharp
        var size = _sprite.size;
        canvas.Scale(1 / size.X, -1 / size.Y);
        _sprite.Draw(canvas, SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y), _paint);
    }

    protected override void OnDestroyed() => _paint.Dispose();
}
