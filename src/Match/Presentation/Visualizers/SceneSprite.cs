using Orvex;
using SkiaSharp;

namespace Common.Core.Visualizers;

/// <summary>A flat picture on the table, one unit long and wide before its object's scale.</summary>
public sealed class SceneSprite : SceneGraphic
{
    private static readonly SKRect _area = new(-0.5f, -0.5f, 0.5f, 0.5f);

    private readonly SKPaint _paint = new();
    private Sprite? _sprite;

    public Sprite? sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        _paint.ColorF = Color.White.WithAlpha(color.a);
        using var tint = color.WithAlpha(1) == Color.White
            ? null : SKColorFilter.CreateBlendMode((SKColor)color.WithAlpha(1), SKBlendMode.Modulate);
        _paint.ColorFilter = tint;
        canvas.Scale(1, -1);
        _sprite?.Draw(canvas, _area, _paint);
    }

    protected override void OnDestroyed() => _paint.Dispose();
}
