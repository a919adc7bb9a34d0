using System.Threading;
using Orvex;
using SkiaSharp;

namespace Art.Theme;

public static class PictureCache
{
    /// <summary>Pixels left clear around a picture: whatever moves it off the screen's pixels finds a soft edge there.</summary>
    private const int Rim = 2;

    /// <summary>Pixels kept of a middle that is the same all along. Repeating them is far faster than stretching one of them.</summary>
    private const int Middle = 64;

    private static readonly Dictionary<Key, Entry> _entries = [];
    private static readonly SKSamplingOptions _sampling = new(SKFilterMode.Linear);
    private static readonly Lock _lock = new();
    private static long _bytes;
    private static long _uses;

    /// <summary>Pictures are painted with the screen's own pixels, so that they stay sharp.</summary>
    private static float density => Engine.running?.renderer.density ?? 1;

    /// <summary>Room for the pictures of all the usual screens, as far as a large window allows.</summary>
    private static float budget => Math.Clamp(340 * MathF.Pow(Engine.running?.density ?? 1, 2), 128, 256) * (1 << 20);

    internal static void Draw(SKCanvas canvas, Picture picture, SKRect rect, SKPaint? paint)
    {
        var key = CreateKey(picture, rect.Size, density);
        if (key.isEmpty)
            return;

        // drawing stays inside the lock: a picture thrown out by another thread would be gone
        lock (_lock)
        {
            var entry = Find(key);
            entry.PaintFor(canvas);
            canvas.Save();
            SetPixels(canvas, rect.Location, key.density);
            canvas.Translate(-key.margin, -key.margin);
            if (key.isStretched)
                DrawStretched(canvas, entry.images, (int)MathF.Round(rect.Width * key.density) + 2 * key.margin, paint);
            else
                canvas.DrawImage(entry.images[0], 0, 0, _sampling, paint);
            canvas.Restore();
        }
    }

    /// <summary>Nobody who draws waits for it, unless the picture is needed before it's ready.</summary>
    internal static void Prepare(Picture picture, SKSize size, float density)
    {
        var key = CreateKey(picture, size, density);
        if (key.isEmpty)
            return;
        lock (_lock)
        {
            if (_entries.TryGetValue(key, out var kept))
            {
                kept.lastUse = ++_uses;
                return;
            }
        }
        var entry = new Entry(key);
        entry.Paint();
        lock (_lock)
        {
            if (!_entries.ContainsKey(key))
                Keep(entry);
            else
                entry.Dispose();
        }
    }

    private static Key CreateKey(Picture picture, SKSize size, float density)
    {
        density *= picture.detail;
        var isStretched = picture.ends > 0 && size.Width > 2 * picture.ends + 1;
        return new Key(picture, isStretched ? 2 * Pixels(picture.ends) + Middle : Pixels(size.Width), Pixels(size.Height), density, isStretched);

        int Pixels(float units) => (int)MathF.Round(units * density);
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

    /// <param name="images">The left end, the middle and the right end.</param>
    private static void DrawStretched(SKCanvas canvas, SKImage[] images, int width, SKPaint? paint)
    {
        var (end, height) = (images[0].Width, images[0].Height);
        // smoothed edges would show where the parts meet
        var isSmooth = paint?.IsAntialias == true;
        paint?.IsAntialias = false;
        canvas.DrawImage(images[0], 0, 0, _sampling, paint);
        var x = end;
        for (; x + Middle <= width - end; x += Middle)
            canvas.DrawImage(images[1], x, 0, _sampling, paint);
        if (x < width - end)
            canvas.DrawImage(images[1], new SKRect(0, 0, width - end - x, height), new SKRect(x, 0, width - end, height), _sampling, paint);
        canvas.DrawImage(images[2], width - end, 0, _sampling, paint);
        paint?.IsAntialias = isSmooth;
    }

    private static Entry Find(Key key)
    {
        if (!_entries.TryGetValue(key, out var entry))
            Keep(entry = new(key));
        entry.lastUse = ++_uses;
        return entry;
    }

    private static void Keep(Entry entry)
    {
        _entries.Add(entry.key, entry);
        _bytes += entry.bytes;
        entry.lastUse = ++_uses;
        while (_bytes > budget && _entries.Count > 1)
            Forget(_entries.MinBy(static other => other.Value.lastUse).Key);
    }

    private static void Forget(Key key)
    {
        _entries.Remove(key, out var entry);
        _bytes -= entry!.bytes;
        entry.Dispose();
    }

    private readonly record struct Key(Picture picture, int width, int height, float density, bool isStretched)
    {
        public bool isEmpty => width <= 0 || height <= 0;

        /// <summary>A density worked out ahead may differ from the screen's in its last digits.</summary>
        public bool Equals(Key other) => MathF.Abs(density - other.density) < .0001f
            && (picture, width, height, isStretched) == (other.picture, other.width, other.height, other.isStretched);

        public override int GetHashCode() => HashCode.Combine(picture, width, height, isStretched);

        /// <summary>What the picture takes on each side of its size, in pixels.</summary>
        public int margin => (int)MathF.Round(picture.GetReach(new(width / density, height / density)) * density) + (picture.opaque ? 0 : Rim);
    }

    /// <summary>Its images can be used at once; their pixels follow when the renderer needs them.</summary>
    private sealed class Entry : IDisposable
    {
        private readonly Lazy<bool> _painting;

        public Entry(Key key)
        {
            this.key = key;
            var margin = key.margin;
            var info = new SKImageInfo(
                key.width + 2 * margin, key.height + 2 * margin, SKImageInfo.PlatformColorType, key.picture.opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
            // images of a bitmap that is said not to change share its pixels
            var bitmap = new SKBitmap(info, SKBitmapAllocFlags.ZeroPixels);
            bitmap.SetImmutable();
            bytes = info.BytesSize64;
            var end = (info.Width - Middle) / 2;
            images = key.isStretched
                ? [Cut(bitmap, 0, end), Cut(bitmap, end, end + Middle), Cut(bitmap, end + Middle, info.Width)]
                : [SKImage.FromBitmap(bitmap)];
            _painting = new(() => Paint(key, bitmap));
        }

        public Key key { get; }

        /// <summary>The whole picture, or the three parts of a stretched one.</summary>
        public SKImage[] images { get; }

        public long bytes { get; }
        public long lastUse { get; set; }

        public void PaintFor(SKCanvas canvas)
        {
            if (_painting.IsValueCreated)
                return;
            if (Engine.running is { } engine)
                engine.renderer.PaintFor(canvas, Paint);
            else
                Paint();
        }

        public void Paint() => _ = _painting.Value;

        public void Dispose() => Array.ForEach(images, static image => image.Dispose());

        private static SKImage Cut(SKBitmap bitmap, int left, int right)
        {
            using var part = new SKBitmap();
            bitmap.ExtractSubset(part, new SKRectI(left, 0, right, bitmap.Height));
            return SKImage.FromBitmap(part);
        }

        private static bool Paint(Key key, SKBitmap bitmap)
        {
            var (picture, area) = (key.picture, bitmap.Info.Rect);
            using var recorder = new SKPictureRecorder();
            var canvas = recorder.BeginRecording(area);
            if (!picture.opaque)
                canvas.ClipRect(SKRect.Inflate(area, -Rim, -Rim));
            canvas.Translate(key.margin, key.margin);
            canvas.Scale(key.density);
            picture.Paint(canvas, SKRect.Create(key.width / key.density, key.height / key.density));
            using (var strokes = recorder.EndRecording())
            using (bitmap)
            using (var pixels = bitmap.PeekPixels())
                Bands.Draw(strokes, pixels, pixels.Rect);
            return true;
        }
    }
}
