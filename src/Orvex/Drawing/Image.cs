using System.Numerics;
using SkiaSharp;

namespace Orvex;

public enum ImageFill { Whole, Tiled, Radial, Horizontal, Vertical }

/// Shows a sprite, tinted by its colour; without a sprite it is a plain rectangle.
public sealed class Image : Graphic
{
    private Sprite? _sprite;
    private ImageFill _fill;
    private float _fillAmount = 1;
    private float _fillStart = 90;
    private bool _fillsClockwise = true;
    private bool _keepsAspect;

    public Sprite? sprite
    {
        get => _sprite;
        set => Set(ref _sprite, value);
    }

    public ImageFill fill
    {
        get => _fill;
        set => Set(ref _fill, value);
    }

    /// The share that shows of a radial, horizontal or vertical fill.
    public float fillAmount
    {
        get => _fillAmount;
        set => Set(ref _fillAmount, float.Clamp(value, 0, 1));
    }

    /// Where a radial fill begins, in degrees from the right, against the clock.
    public float fillStart
    {
        get => _fillStart;
        set => Set(ref _fillStart, value);
    }

    public bool fillsClockwise
    {
        get => _fillsClockwise;
        set => Set(ref _fillsClockwise, value);
    }

    /// As large as fits the rect without being stretched.
    public bool keepsAspect
    {
        get => _keepsAspect;
        set => Set(ref _keepsAspect, value);
    }

    public void SetNativeSize()
    {
        if (_sprite != null)
            rect.SetSize(_sprite.size);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        using var paint = new SKPaint { IsAntialias = true, ColorF = color };
        if (_sprite == null)
        {
            Clip(canvas, area);
            canvas.DrawRect(area, paint);
            return;
        }
        // the paint's alpha fades the picture, its filter tints it
        paint.ColorF = Color.White.WithAlpha(color.a);
        using var tint = color.WithAlpha(1) == Color.White
            ? null : SKColorFilter.CreateBlendMode((SKColor)color.WithAlpha(1), SKBlendMode.Modulate);
        paint.ColorFilter = tint;
        var plain = color == Color.White ? null : paint;

        if (_fill == ImageFill.Tiled)
        {
            canvas.ClipRect(area);
            for (var y = 0f; y < size.Y; y += _sprite.size.Y)
                for (var x = 0f; x < size.X; x += _sprite.size.X)
                    _sprite.Draw(canvas, SKRect.Create(x, y, _sprite.size.X, _sprite.size.Y), plain);
            return;
        }
        if (_keepsAspect)
            area = area.AspectFit(new SKSize(_sprite.size.X, _sprite.size.Y));
        Clip(canvas, area);
        _sprite.Draw(canvas, area, plain);
    }

    private protected override void DrawMesh(SKCanvas canvas, Vector2 size, Mesh mesh)
    {
        using var recorder = new SKPictureRecorder();
        var area = new SKRect(0, 0, size.X, size.Y);
        Draw(recorder.BeginRecording(area), size);
        using var picture = recorder.EndRecording();
        using var shader = picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear, area);
        using var paint = new SKPaint { Shader = shader };
        mesh.Draw(canvas, rect.rect, size, paint, SKBlendMode.Modulate);
    }

    private void Clip(SKCanvas canvas, SKRect area)
    {
        switch (_fill)
        {
            case ImageFill.Horizontal:
                canvas.ClipRect(area with { Right = area.Left + area.Width * _fillAmount });
                break;
            case ImageFill.Vertical:
                canvas.ClipRect(area with { Top = area.Bottom - area.Height * _fillAmount });
                break;
            case ImageFill.Radial when _fillAmount < 1:
                var reach = area.Width + area.Height;
                using (var outline = new SKPathBuilder())
                {
                    outline.MoveTo(area.MidX, area.MidY);
                    outline.ArcTo(
                        SKRect.Create(area.MidX - reach, area.MidY - reach, 2 * reach, 2 * reach),
                        -_fillStart, 360 * _fillAmount * (_fillsClockwise ? 1 : -1), false);
                    outline.Close();
                    using var path = outline.Detach();
                    canvas.ClipPath(path, antialias: true);
                }
                break;
        }
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        SetDirty();
    }
}
