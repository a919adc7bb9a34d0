using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>A picture of fixed size to draw into, kept where the screen is: in the memory of the graphics card if there is one.</summary>
public sealed class RenderTexture : IDisposable
{
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);

    private readonly SKSurface _surface;
    private SKImage? _image;

    internal RenderTexture(GRRecordingContext? context, int width, int height)
    {
        // the processor copies pictures ten times faster between surfaces of its own colour order
        var info = new SKImageInfo(width, height, context == null ? SKImageInfo.PlatformColorType : SKColorType.Rgba8888, SKAlphaType.Premul);
        _surface = context == null ? SKSurface.Create(info) : SKSurface.Create(context, false, info);
        this.width = width;
        this.height = height;
        sprite = new Sprite(new Vector2(width, height), Show);
    }

    public int width { get; }
    public int height { get; }

    /// <summary>Shows the picture as it is when an image is drawn; after a change that image has to be set dirty.</summary>
    public Sprite sprite { get; }

    public SKCanvas canvas => surface.Canvas;

    internal SKSurface surface
    {
        get
        {
            Forget();
            return _surface;
        }
    }

    public void Discard() => canvas.Clear();

    /// <summary>Replaces this picture by another one, drawn through the filters of a paint.</summary>
    public void Fill(RenderTexture source, SKPaint paint)
    {
        var target = canvas;
        target.Clear();
        source.Show(target, new SKRect(0, 0, width, height), paint);
    }

    public void Dispose()
    {
        Forget();
        _surface.Dispose();
    }

    internal void Draw(SKCanvas target, float alpha)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * byte.MaxValue)) };
        Show(target, new SKRect(0, 0, width, height), paint);
    }

    internal void Fill(SKSurface screen, int screenWidth, int screenHeight)
    {
        var target = canvas;
        target.Save();
        target.Scale((float)width / screenWidth, (float)height / screenHeight);
        // a surface in memory would copy all of itself to be drawn
        using var pixels = screen.PeekPixels();
        if (pixels == null)
        {
            screen.Draw(target, SKPoint.Empty, _sampling, null);
        }
        else
        {
            using var image = SKImage.FromPixels(pixels);
            target.DrawImage(image, SKPoint.Empty, _sampling);
        }
        target.Restore();
    }

    private void Show(SKCanvas target, SKRect rect, SKPaint? paint)
        => target.DrawImage(_image ??= _surface.Snapshot(), rect, _sampling, paint);

    private void Forget()
    {
        _image?.Dispose();
        _image = null;
    }
}
