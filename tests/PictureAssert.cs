using System.Runtime.CompilerServices;
using SkiaSharp;

/// Compares what is drawn with a picture that someone has looked at and kept beside the test. When they differ, or there
/// is none yet, the new one is written beside it; if it is right, drop the ".new" from its name.
internal static class PictureAssert
{
    /// Soft edges and letters may come out a little different on other machines; whole areas may not.
    private const int Cell = 8;

    /// The pictures were kept on Linux; other systems have other edges on their letters.
    private static readonly float _tolerance = OperatingSystem.IsLinux() ? 12 : 40;

    /// As an engine does when the first is made; by then other tests would be in the middle of painting.
    [ModuleInitializer]
    internal static void PrepareSkia() => SKGraphics.Init();

    public static void Looks(string name, SKSurface surface, [CallerFilePath] string test = "")
    {
        var file = Path.Combine(Path.GetDirectoryName(test)!, "Pictures", name + ".png");
        using var image = surface.Snapshot();
        using var drawn = SKBitmap.FromImage(image);
        using var kept = File.Exists(file) ? SKBitmap.Decode(file) : null;
        var difference = kept == null ? float.MaxValue : LargestDifference(drawn, kept);
        if (difference <= _tolerance)
            return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var newFile = Path.ChangeExtension(file, ".new.png");
        using (var data = image.Encode())
        using (var stream = File.Create(newFile))
            data.SaveTo(stream);
        Assert.Fail(kept == null ? $"No picture to compare with yet; look at {newFile}" : $"It looks different now: {newFile}");
    }

    /// Of the mean colours of small cells.
    public static float LargestDifference(SKBitmap drawn, SKBitmap kept, int cell = Cell)
    {
        if (drawn.Width != kept.Width || drawn.Height != kept.Height)
            return float.MaxValue;
        var size = new SKSizeI(drawn.Width / cell, drawn.Height / cell);
        using var small = drawn.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var smallKept = kept.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        var largest = 0;
        for (var y = 0; y < size.Height; y++)
        {
            for (var x = 0; x < size.Width; x++)
            {
                var (a, b) = (small.GetPixel(x, y), smallKept.GetPixel(x, y));
                largest = Math.Max(largest, Math.Max(Math.Abs(a.Red - b.Red), Math.Max(Math.Abs(a.Green - b.Green), Math.Abs(a.Blue - b.Blue))));
            }
        }
        return largest;
    }
}
