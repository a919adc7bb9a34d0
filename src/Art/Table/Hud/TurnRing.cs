using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>Stands around a player's picture, 104 × 104, and shows the time left. Canvas in interface units.</summary>
public sealed class TurnRing : IDisposable
{
    /// <summary>What is there on every turn, below the picture.</summary>
    public static readonly Picture seat = new Seat();

    public const float Size = 104;

    /// <summary>Of the player's picture.</summary>
    public const float PictureInset = 9;
    public const float PictureCorner = 21;

    private const float Width = 5;
    private const float Corner = 26;

    private static readonly SKRect _place = SKRect.Create(3.3f, 3.3f, 97.4f, 97.4f);

    private readonly SKPath _ring = Shapes.Build(path =>
    {
        // from the top middle on, so that the time can run out from there
        path.MoveTo(_place.MidX, _place.Top);
        path.ArcTo(new(_place.Right, _place.Top), new(_place.Right, _place.Bottom), Corner);
        path.ArcTo(new(_place.Right, _place.Bottom), new(_place.Left, _place.Bottom), Corner);
        path.ArcTo(new(_place.Left, _place.Bottom), new(_place.Left, _place.Top), Corner);
        path.ArcTo(new(_place.Left, _place.Top), new(_place.Right, _place.Top), Corner);
        path.Close();
    });

    private readonly SKPathMeasure _measure;
    private readonly SoftPen _pen = new();

    public TurnRing()
    {
        _measure = new SKPathMeasure(_ring);
        _pen.paint.StrokeCap = SKStrokeCap.Round;
    }

    /// <param name="time">What is left of the turn, from 1 to 0.</param>
    public void Draw(SKCanvas canvas, float time, SKColor color)
    {
        if (time <= 0)
            return;
        using var rest = new SKPathBuilder();
        _measure.GetSegment((1 - time) * _measure.Length, _measure.Length, rest, true);
        using var path = rest.Detach();
        _pen.SoftPath(canvas, path, Width, 7.5f, color.Fade(0.32f));
        _pen.Path(canvas, path, Width, color);
    }

    public void Dispose()
    {
        _measure.Dispose();
        _ring.Dispose();
        _pen.Dispose();
    }

    private sealed record Seat : Picture
    {
        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            using var ring = Shapes.Round(_place with { Location = _place.Location + rect.Location }, Corner);
            canvas.Fill(ring, SKColors.Black.Fade(0.42f));
            canvas.Stroke(ring, Width, SKColors.White.Fade(0.13f));
        }
    }
}
