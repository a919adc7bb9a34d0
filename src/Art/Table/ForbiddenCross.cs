using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>Says that the ball at the end of the aiming line may not be hit first. Draws around the origin of a canvas in metres.</summary>
public sealed class ForbiddenCross : IDisposable
{
    private readonly SoftPen _pen = new();

    public void Draw(SKCanvas canvas, float ballRadius)
    {
        canvas.SaveInUnits();
        var reach = ballRadius * Units.PerMetre * 0.42f;
        for (var side = -1; side <= 1; side += 2)
        {
            var (from, to) = (new SKPoint(-reach, -reach * side), new SKPoint(reach, reach * side));
            _pen.SoftLine(canvas, from, to, 3, 2.6f, TableCanvas.shade.Fade(0.33f));
            _pen.Line(canvas, from, to, 3.6f, Signal.red);
        }
        canvas.Restore();
    }

    public void Dispose() => _pen.Dispose();
}
