/*
 * Renders a cue into an image pixel by pixel: Render works out the tapered outline and its soft
 * edges, and CueShading gives the colour inside. CuePainter calls Render as well, with a margin,
 * for its texture.
 */
using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>A whole cue lying along x, its tip at the left, the light on its upper side.</summary>
public sealed record CuePicture(CueLook look) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var scale = canvas.Sharpness();
        using var image = Render(look, rect.Width * scale, rect.Height * scale, 0);
        canvas.DrawImage(image, rect, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <param name="margin">Clear pixels all around.</param>
    internal static SKImage Render(CueLook look, float length, float width, int margin)
    {
        var shading = new CueShading(look);
        var size = new SKSizeI((int)MathF.Ceiling(length) + 2 * margin, (int)MathF.Ceiling(width) + 2 * margin);
        var middle = size.Height / 2f;
        return LinearLight.Paint(size, pixel =>
        {
            var along = (pixel.X - margin) / length;
            // Half the cue's width here in pixels: width / 2 at the butt, and 4.3 / 9.2 or about
            // 0.47 of that at the tip.
            var half = CueShading.HalfWidth(Math.Clamp(along, 0, 1)) / CueShading.Butt * width / 2;
            var across = pixel.Y - middle;
            // Fades over one pixel at the sides and at both ends; a pixel centred on an edge gets
            // 0.5.
            var cover = Math.Clamp(half - MathF.Abs(across) + 0.5f, 0, 1)
                * Math.Clamp(MathF.Min(along, 1 - along) * length + 0.5f, 0, 1);
            return cover == 0 ? default : new Vector4(shading.At(along, across / half, 1 / half), cover);
        });
    }
}
