using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>The lamp dims behind a message: a shade over the play field, full along its middle line.</summary>
public sealed record MessageShade : Picture
{
    /// <summary>Of the whole shade for one line of text, and for two.</summary>
    public static readonly SKSize size = new(1393, 380);
    public static readonly SKSize tallSize = new(1393, 450);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var scale = canvas.Sharpness();
        var (width, height) = ((int)MathF.Ceiling(rect.Width * scale), (int)MathF.Ceiling(rect.Height * scale));
        using var shade = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8));
        var alphas = shade.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            var down = Cosine(MathF.Abs((2 * y + 1f) / height - 1));
            for (var x = 0; x < width; x++)
            {
                var across = 0.25f + 0.75f * Cosine((MathF.Abs((2 * x + 1f) / width - 1) - 0.32f) / 0.51f);
                alphas[y * width + x] = (byte)(255 * 0.66f * down * across + LinearLight.Grain(x, y));
            }
        }

        using var image = SKImage.FromBitmap(shade);
        using var paint = new SKPaint { Color = new SKColor(0xFF02110F) };
        canvas.DrawImage(image, rect, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private static float Cosine(float away) => MathF.Cos(MathF.PI / 2 * Math.Clamp(away, 0, 1));
}
