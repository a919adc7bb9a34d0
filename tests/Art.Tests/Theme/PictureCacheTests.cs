using System.Threading;
using Orvex;
using SkiaSharp;

namespace Art.Theme;

public class PictureCacheTests
{
    private readonly SKBitmap _screen = new(200, 60);

    [Fact]
    public void PaintsOnceForEqualPicturesOfOneSize()
    {
        var painted = new List<SKRect>();
        using var canvas = new SKCanvas(_screen);

        new Field(painted).Draw(canvas, SKRect.Create(10, 10, 40, 20));
        new Field(painted).Draw(canvas, SKRect.Create(90, 30, 40, 20));
        new Field(painted).Draw(canvas, SKRect.Create(10, 10, 50, 20));

        Assert.Equal([SKRect.Create(40, 20), SKRect.Create(50, 20)], painted);
        Assert.Equal(SKColors.Red, _screen.GetPixel(129, 49));
        Assert.Equal(SKColors.Blue, _screen.GetPixel(88, 40));
        Assert.Equal(SKColors.Empty, _screen.GetPixel(85, 40));
    }

    [Fact]
    public void DrawsWhatWasPaintedAheadForNearlyTheSameDensity()
    {
        using var canvas = new SKCanvas(_screen);
        var field = new Field([]);

        field.Prepare(MathF.BitIncrement(1));
        field.Draw(canvas, SKRect.Create(10, 10, 40, 20));

        Assert.Single(field.painted);
    }

    [Fact]
    public void StretchesTheMiddleAndKeepsTheEnds()
    {
        var painted = new List<SKRect>();
        using var canvas = new SKCanvas(_screen);

        new Field(painted, 6).Draw(canvas, SKRect.Create(10, 10, 100, 20));
        new Field(painted, 6).Draw(canvas, SKRect.Create(10, 10, 150, 20));

        Assert.Single(painted);
        Assert.Equal(SKColors.Red, _screen.GetPixel(159, 20));
        Assert.Equal(SKColors.Blue, _screen.GetPixel(161, 20));
        Assert.Equal(SKColors.Empty, _screen.GetPixel(165, 20));
    }

    /// What breathes lies between the screen's pixels: neither its middle nor its ends may show.
    [Theory]
    [InlineData(1.013f, 0)]
    [InlineData(.93f, 0)]
    [InlineData(1, 6)]
    public void AStretchedPictureHasOneSmoothEdge(float scale, float turn)
    {
        using var stretched = Draw(6);
        using var whole = Draw(0);

        for (var x = 0; x < stretched.Width; x++)
            for (var y = 0; y < stretched.Height; y++)
                Assert.InRange(Math.Abs(stretched.GetPixel(x, y).Alpha - whole.GetPixel(x, y).Alpha), 0, 3);

        SKBitmap Draw(float ends)
        {
            var screen = new SKBitmap(200, 60);
            using var canvas = new SKCanvas(screen);
            canvas.Translate(12.3f, 10.4f);
            canvas.Scale(scale);
            canvas.RotateDegrees(turn);
            new Field([], ends).Draw(canvas, SKRect.Create(160, 20), new SKPaint { IsAntialias = true });
            return screen;
        }
    }

    [Fact]
    public void PaintsWithTheScreensOwnPixels()
    {
        var widths = new List<int>();
        // the current engine belongs to its thread, which other tests use after this one
        var thread = new Thread(() =>
        {
            new Engine().SetScreenSize(new(3840, 2160));
            using var canvas = new SKCanvas(_screen);
            new Field([], 0, widths).Draw(canvas, SKRect.Create(10, 10, 40, 20));
        });
        thread.Start();
        thread.Join();

        Assert.Equal([96], widths);
        Assert.Equal(SKColors.Red, _screen.GetPixel(49, 29));
        Assert.Equal(SKColors.Empty, _screen.GetPixel(55, 20));
    }

    [Fact]
    public void DrawsAgainWithoutAllocating()
    {
        using var canvas = new SKCanvas(_screen);
        for (var i = 0; i < 50; i++)
            Draw();

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Draw();

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);

        void Draw()
        {
            Buttons.Draw(canvas, SKRect.Create(10, 10, 150, 40), ButtonKind.Pay);
            Toggle.Draw(canvas, SKRect.Create(10, 10, 80, 40), 0.5f);
            Icons.Icons.Draw(canvas, "close", SKRect.Create(20, 20), SKColors.Red);
            Avatars.Avatars.Draw(canvas, "fox", SKRect.Create(20, 20));
        }
    }

    [Fact]
    public void DrawsNothingInAnEmptyPlace()
    {
        using var canvas = new SKCanvas(_screen);

        new Field([]).Draw(canvas, SKRect.Create(10, 10, 0, 20));

        Assert.Equal(SKColors.Empty, _screen.GetPixel(10, 20));
    }

    /// <summary>Red with a blue edge of 4 outside.</summary>
    private sealed record Field(List<SKRect> painted, float side = 0, List<int>? widths = null) : Picture
    {
        public override float reach => 4;
        public override float ends => side;

        public void Prepare(float density) => Prepare(new(40, 20), density);

        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            painted.Add(rect);
            widths?.Add(canvas.DeviceClipBounds.Width);
            canvas.Clear(SKColors.Blue);
            using var path = Shapes.Round(rect, 0);
            canvas.Fill(path, SKColors.Red);
        }
    }
}
