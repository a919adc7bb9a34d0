using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Threading.Tasks;
using SkiaSharp;

namespace Art.Table;

/// <summary>Colours in linear light, where they can be added and multiplied. A stored value's square is near enough.</summary>
static class LinearLight
{
    public static Vector3 Of(uint rgb)
    {
        var color = new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;
        return color * color;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static uint Pack(Vector4 premultiplied)
    {
        var bytes = Vector128.ConvertToInt32((premultiplied * 255 + new Vector4(0.5f)).AsVector128());
        return (uint)(bytes[2] | bytes[1] << 8 | bytes[0] << 16 | bytes[3] << 24);
    }

    /// <summary>
    /// Computes a picture pixel by pixel on all cores: linear colours with their cover, and the grain that keeps dark
    /// gradients from banding. What it calls should be optimised from the start: a table is done before the runtime gets round to that.
    /// </summary>
    public static unsafe SKImage Paint(SKSizeI size, Func<Vector2, Vector4> colorAt)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888));
        var pixels = (uint*)bitmap.GetPixels();
        var width = size.Width;
        Parallel.For(0, size.Height, [MethodImpl(MethodImplOptions.AggressiveOptimization)] (y) =>
        {
            for (var x = 0; x < width; x++)
            {
                var color = colorAt(new(x + 0.5f, y + 0.5f));
                var cover = color.W;
                color = Vector4.SquareRoot(Vector4.Clamp(color, Vector4.Zero, Vector4.One));
                color += new Vector4((Grain(x, y) - 0.5f) / 255);
                color.W = 1;
                pixels[y * width + x] = Pack(Vector4.Clamp(color, Vector4.Zero, Vector4.One) * cover);
            }
        });
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>The same value between 0 and 1 for the same place, otherwise without any order.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Grain(int x, int y)
    {
        var hash = (uint)x * 0x9E3779B1 ^ (uint)y * 0x85EBCA77;
        hash = (hash ^ hash >> 15) * 0x2C1B3C6D;
        hash = (hash ^ hash >> 12) * 0x297A2D39;
        return (hash >> 8) / (float)(1 << 24);
    }
}
