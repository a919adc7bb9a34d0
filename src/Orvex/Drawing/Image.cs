using System.Numerics;
using SkiaSharp;

namespace Orvex;

public enum ImageFill { Whole, Tiled, Radial, Horizontal, Vertical }

/// <summary>Shows a sprite, tinted by its colour; without a sprite it is a plain rectangle.</summary>
public sealed class Image : Graphic
{
    public Sprite? sprite { get; set => Set(ref field, value); }

    public ImageFill fill { get; set => Set(ref field, value); }

    /// <summary>The share that shows of a radial, horizontal or vertical fill.</summary>
    public float fillAmount { get; set => Set(ref field, float.Clamp(value, 0, 1)); } = 1;

    /// <summary>Where a radial fill begins, in degrees from the right, against the clock.</summary>
    public float fillStart { get; set => Set(ref field, value); } = 90;

    public bool fillsClockwise { get; set => Set(ref field, value); } = true;

    /// <summary>As large as fits the rect without being stretched.</summary>
    public bool keepsAspect { get; set => Set(ref field, value); }

    public void SetNativeSize()
    {
        if (sprite != null)
            rect.SetSize(sprite.size);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        using var paint = new SKPaint { IsAntialias = true, ColorF = color };
        if (sprite == null)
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

        if (fill == ImageFill.Tiled)
        {
            canvas.ClipRect(area);
            for (var y = 0f; y < size.Y; y += sprite.size.Y)
                for (var x = 0f; x < size.X; x += sprite.size.X)
                    sprite.Draw(canvas, SKRect.Create(x, y, sprite.size.X, sprite.size.Y), plain);
            return;
        }
        if (keepsAspect)
            area = area.AspectFit(new SKSize(sprite.size.X, sprite.size.Y));
        Clip(canvas, area);
        sprite.Draw(canvas, area, plain);
    }

    private protected override void DrawMesh(SKCanvas canvas, Vector2 size, Mesh mesh)
    {
        if (sprite == null && fill == ImageFill.Whole)
        {
            using var plain = new SKPaint { ColorF = color };
            mesh.Draw(canvas, rect.rect, size, plain, SKBlendMode.Modulate);
            return;
        }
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
        switch (fill)
        {
            case ImageFill.Horizontal:
                canvas.ClipRect(area with { Right = area.Left + area.Width * fillAmount });
                break;
            case ImageFill.Vertical:
                canvas.ClipRect(area with { Top = area.Bottom - area.Height * fillAmount });
                break;
            case ImageFill.Radial when fillAmount < 1:
                var reach = area.Width + area.Height;
                using (var outline = new SKPathBuilder())
                {
                    outline.MoveTo(area.MidX, area.MidY);
                    outline.ArcTo(
                        SKRect.Create(area.MidX - reach, area.MidY - reach, 2 * reach, 2 * reach),
                        -fillStart, 360 * fillAmount * (fillsClockwise ? 1 : -1), false);
                    outline.Close();
                    using var path = outline.Detach();
                    canvas.ClipPath(path, antialias: true);
                }
                break;
        }
    }
}
