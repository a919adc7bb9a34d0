using System.Numerics;
using SkiaSharp;

namespace Art.Table;

public class BallPainterTests
{
    private const int Middle = 40;
    private const float Zoom = 1000;

    /// <summary>The turns are those that the physics gives to a ball that rolls this way.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 0)]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    [InlineData(0.7f, 0.7f)]
    public void NumberMovesTheWayTheBallRolls(float x, float y)
    {
        var spin = new Vector2(-x, -y);
        var axis = Vector3.Normalize(new(-spin.Y, 0, spin.X));
        var rolled = Quaternion.CreateFromAxisAngle(axis, 0.6f);

        var from = MiddleOfNumber(Paint(8, Quaternion.Identity));
        var to = MiddleOfNumber(Paint(8, rolled));

        Assert.True(Vector2.Dot(Vector2.Normalize(to - from), new(x, y)) > 0.95f, $"it moved by {to - from}");
        Assert.InRange((to - from).Length(), 8, 20);
    }

    [Fact]
    public void BothNumbersReadAlike()
    {
        var front = Paint(7, Quaternion.Identity);
        var back = Paint(7, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI));

        for (var y = 0; y < front.Height; y++)
            for (var x = 0; x < front.Width; x++)
                Assert.InRange(Math.Abs(front.GetPixel(x, y).Red - back.GetPixel(x, y).Red), 0, 2);
    }

    [Fact]
    public void RecordedBallIsAsSharpAsOneDrawnAtOnce()
    {
        var place = new Vector2(Middle + 0.3f, Middle - 0.4f);
        var toScreen = new SKMatrix(Zoom, 0, place.X, 0, -Zoom, place.Y, 0, 0, 1);
        var ball = new Ball(12, default, Quaternion.Identity);
        using var painter = new BallPainter();
        using var atOnce = new SKBitmap(2 * Middle, 2 * Middle);
        using var replayed = new SKBitmap(2 * Middle, 2 * Middle);
        using (var canvas = new SKCanvas(atOnce))
        {
            canvas.SetMatrix(toScreen);
            painter.Draw(canvas, ball, place, Zoom);
        }

        using var recorder = new SKPictureRecorder();
        painter.Draw(recorder.BeginRecording(new(-1, -1, 1, 1)), ball, place, Zoom);
        using (var picture = recorder.EndRecording())
        using (var canvas = new SKCanvas(replayed))
            canvas.DrawPicture(picture, in toScreen);

        Assert.Equal(atOnce.GetPixelSpan(), replayed.GetPixelSpan());
    }

    [Fact]
    public void BallAtRestCostsNoMemory()
    {
        using var painter = new BallPainter();
        using var screen = new SKBitmap(2 * Middle, 2 * Middle);
        using var canvas = new SKCanvas(screen);
        var ball = new Ball(3, default, Quaternion.Identity);
        // what lasts is made by the first two
        painter.Draw(canvas, ball, default, Zoom);
        painter.Draw(canvas, ball, default, Zoom);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            painter.Draw(canvas, ball, default, Zoom);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    private static SKBitmap Paint(int number, Quaternion rotation)
    {
        var screen = new SKBitmap(2 * Middle, 2 * Middle);
        using var canvas = new SKCanvas(screen);
        using var painter = new BallPainter();
        canvas.Translate(Middle, Middle);
        canvas.Scale(Zoom, -Zoom);
        painter.Draw(canvas, new(number, default, rotation), new(Middle), Zoom);
        return screen;
    }

    /// <summary>Of the ivory disc on the black ball, from the ball's middle, y up.</summary>
    private static Vector2 MiddleOfNumber(SKBitmap ball)
    {
        var (sum, count) = (Vector2.Zero, 0);
        for (var y = 0; y < ball.Height; y++)
            for (var x = 0; x < ball.Width; x++)
                if (ball.GetPixel(x, y) is { Red: > 120, Blue: < 235 })
                    (sum, count) = (sum + new Vector2(x + 0.5f - Middle, Middle - y - 0.5f), count + 1);
        return sum / count;
    }
}
