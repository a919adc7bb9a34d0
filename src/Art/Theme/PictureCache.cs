using System.Threading;
using Orvex;
using SkiaSharp;

namespace Art.Theme;

public static class PictureCache
{
    private static readonly Dictionary<Key, Entry> _entries = [];
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);
    private static readonly Lock _lock = new();
    private static long _bytes;
    private static long _uses;

    /// <summary>Pictures are painted with the screen's own pixels, so that they stay sharp.</summary>
    private static float density => Engine.running?.density ?? 1;

    /// <summary>Room for the pictures of all the usual screens, as far as a large window allows.</summary>
    private static float budget => Math.Clamp(340 * density * density, 128, 256) * (1 << 20);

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
            var image = Find(key).GetImage(canvas);
            canvas.Save();
            SetPixels(canvas, rect.Location, density);
            canvas.Translate(-Pixels(picture.reach), -Pixels(picture.reach));
            if (stretched)
                DrawStretched(canvas, image, Pixels(picture.ends) + Pixels(picture.reach), Pixels(rect.Width) + 2 * Pixels(picture.reach), paint);
            else
                canvas.DrawImage(image, 0, 0, _sampling, paint);
            canvas.Restore();
        }
    }

    /// <summary>Lays the canvas on the screen's own pixels, where pictures are sharpest and fastest to draw.</summary>
    private static void SetPixels(SKCanvas canvas, SKPoint origin, float density)
    {
        var matrix = canvas.TotalMatrix;
        if (matrix is { SkewX: 0, SkewY: 0 } && matrix.ScaleX == density && matrix.ScaleY == density)
        {
            var corner = matrix.MapPoint(origin);
            canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y)));
            return;
        }
        canvas.Translate(origin.X, origin.Y);
        canvas.Scale(1 / density);
    }

    private static void DrawStretched(SKCanvas canvas, SKImage image, int end, int width, SKPaint? paint)
    {
        var (right, height) = (image.Width - end, image.Height);
        canvas.DrawImage(image, new SKRect(0, 0, end, height), new SKRect(0, 0, end, height), _sampling, paint);
        canvas.DrawImage(image, new SKRect(end, 0, right, height), new SKRect(end, 0, width - end, height), SKSamplingOptions.Default, paint);
        canvas.DrawImage(image, new SKRect(right, 0, image.Width, height), new SKRect(width - end, 0, width, height), _sampling, paint);
    }

    private static Entry Find(Key key)
    {
        if (!_entries.TryGetValue(key, out var entry))
        {
            entry = new(key);
            _entries.Add(key, entry);
            _bytes += entry.bytes;
            entry.lastUse = ++_uses;
            while (_bytes > budget && _entries.Count > 1)
                Forget(_entries.MinBy(static other => other.Value.lastUse).Key);
        }
        entry.lastUse = ++_uses;
        return entry;
    }

    private static void Forget(Key key)
    {
        _entries.Remove(key, out var entry);
        _bytes -= entry!.bytes;
        entry.Dispose();
    }

    private readonly record struct Key(Picture picture, int width, int height, float density);

    /// <summary>The strokes are noted at once; the pixels, which take far longer, follow when the renderer needs them.</summary>
    private sealed class Entry : IDisposable
    {
        private readonly SKImage _image;
        private readonly Lazy<bool> _painting;

        public Entry(Key key)
        {
            var reach = (int)MathF.Round(key.picture.reach * key.density);
            var info = new SKImageInfo(
                key.width + 2 * reach, key.height + 2 * reach, SKImageInfo.PlatformColorType, key.picture.opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
            using var recorder = new SKPictureRecorder();
            var canvas = recorder.BeginRecording(info.Rect);
            canvas.Translate(reach, reach);
            canvas.Scale(key.density);
            key.picture.Paint(canvas, SKRect.Create(key.width / key.density, key.height / key.density));
            var strokes = recorder.EndRecording();

            // the image of a bitmap that is said not to change shares its pixels
            var bitmap = new SKBitmap(info, SKBitmapAllocFlags.ZeroPixels);
            bitmap.SetImmutable();
            (_image, bytes) = (SKImage.FromBitmap(bitmap), info.BytesSize64);
            _painting = new(() => Paint(strokes, bitmap));
        }

        public long bytes { get; }
        public long lastUse { get; set; }

        public SKImage GetImage(SKCanvas canvas)
        {
            if (_painting.IsValueCreated)
                return _image;
            if (Engine.running is { } engine)
                engine.renderer.PaintFor(canvas, Paint);
            else
                Paint();
            return _image;
        }

        public void Dispose() => _image.Dispose();

        private static bool Paint(SKPicture strokes, SKBitmap bitmap)
        {
            using (strokes)
            using (bitmap)
            using (var pixels = bitmap.PeekPixels())
                Bands.Draw(strokes, pixels, pixels.Rect);
            return true;
        }

        private void Paint() => _ = _painting.Value;
    }
}
