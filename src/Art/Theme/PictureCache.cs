using System.Threading;
using Orvex;
using SkiaSharp;

namespace Art.Theme;

public static class PictureCache
{
    private const long Budget = 192 << 20;

    private static readonly Dictionary<Key, Entry> _entries = [];
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);
    private static readonly Lock _lock = new();
    private static long _bytes;
    private static long _uses;

    /// <summary>Pictures are painted with the screen's own pixels, so that they stay sharp.</summary>
    private static float density => Engine.running?.density ?? 1;

    internal static void Draw(SKCanvas canvas, Picture picture, SKRect rect, SKPaint? paint)
    {
        var stretched = picture.ends > 0 && rect.Width > 2 * picture.ends + 1;
        var density = PictureCache.density;
        int Pixels(float units) => (int)MathF.Round(units * density);
        // whatever the ends are rounded to, one pixel is left between them
        var width = stretched ? 2 * Pixels(picture.ends) + 1 : Pixels(rect.Width);
        var key = new Key(picture, width, Pixels(rect.Height), density);
        if (key.width <= 0 || key.height <= 0)
            return;

        // drawing stays inside the lock: a picture thrown out by another thread would be gone
        lock (_lock)
        {
            var image = Find(key);
            var reach = Pixels(picture.reach);
            if (!stretched)
            {
                // pixel for pixel, even if the rectangle ends between two of them
                canvas.DrawImage(image, SKRect.Create(
                    rect.Left - reach / density, rect.Top - reach / density, image.Width / density, image.Height / density), _sampling, paint);
                return;
            }
            var end = Pixels(picture.ends) + reach;
            var middle = SKRectI.Create(end, 0, image.Width - 2 * end, image.Height);
            canvas.Save();
            canvas.Translate(rect.Left, rect.Top);
            canvas.Scale(1 / density);
            canvas.DrawImageNinePatch(
                image, middle, new(-reach, -reach, Pixels(rect.Width) + reach, key.height + reach), SKFilterMode.Linear, paint);
            canvas.Restore();
        }
    }

    private static SKImage Find(Key key)
    {
        if (!_entries.TryGetValue(key, out var entry))
        {
            entry = new(Paint(key));
            _entries.Add(key, entry);
            _bytes += entry.bytes;
            entry.lastUse = ++_uses;
            while (_bytes > Budget && _entries.Count > 1)
                Forget(_entries.MinBy(static other => other.Value.lastUse).Key);
        }
        entry.lastUse = ++_uses;
        return entry.image;
    }

    private static SKImage Paint(Key key)
    {
        var reach = (int)MathF.Round(key.picture.reach * key.density);
        using var surface = SKSurface.Create(new SKImageInfo(
            key.width + 2 * reach, key.height + 2 * reach, SKImageInfo.PlatformColorType,
            key.picture.opaque ? SKAlphaType.Opaque : SKAlphaType.Premul));
        surface.Canvas.Translate(reach, reach);
        surface.Canvas.Scale(key.density);
        key.picture.Paint(surface.Canvas, SKRect.Create(key.width / key.density, key.height / key.density));
        return surface.Snapshot();
    }

    private static void Forget(Key key)
    {
        _entries.Remove(key, out var entry);
        _bytes -= entry!.bytes;
        entry.image.Dispose();
    }

    private readonly record struct Key(Picture picture, int width, int height, float density);

    private sealed class Entry(SKImage image)
    {
        public readonly SKImage image = image;
        public readonly long bytes = 4L * image.Width * image.Height;
        public long lastUse;
    }
}
