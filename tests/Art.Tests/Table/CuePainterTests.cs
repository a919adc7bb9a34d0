using System.Numerics;
using SkiaSharp;

namespace Art.Table;

public class CuePainterTests
{
    private static readonly TableLayout _layout = new(2400, 1080);

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    [InlineData(100)]
    [InlineData(180)]
    [InlineData(240)]
    [InlineData(300)]
    public void TheSideTowardTheLampIsLit(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var shot = new Vector2(cos, sin);
        using var screen = Paint(default, shot);

        var across = new Vector2(-sin, cos) * 3 / Units.PerMetre;
        if (Vector2.Dot(across, new(-3.0f, 3.8f)) < 0)
            across = -across;
        var place = shot * -0.2f;

        Assert.True(Brightness(screen, place + across) > Brightness(screen, place - across) + 20);
    }

    [Fact]
    public void SinksIntoTheDarkBeyondTheRail()
    {
        using var screen = Paint(new(-0.5f, 0), Vector2.UnitX);

        Assert.Equal(255, At(screen, new(-1.40f, 0)).Alpha);
        Assert.InRange(At(screen, new(-1.85f, 0)).Alpha, 20, 240);
        Assert.True(Brightness(screen, new(-1.24f, 0)) < Brightness(screen, new(-1.0f, 0)));
    }

    private static SKBitmap Paint(Vector2 tip, Vector2 shot)
    {
        var screen = new SKBitmap(_layout.width, _layout.height);
        using var canvas = new SKCanvas(screen);
        using var cue = new CuePainter(CueLook.club, MatchScene.table, _layout);
        canvas.SetMatrix(_layout.fromMetres);
        canvas.Translate(tip.X, tip.Y);
        canvas.RotateRadians(MathF.Atan2(shot.Y, shot.X));
        cue.Draw(canvas, tip, shot);
        return screen;
    }

    private static SKColor At(SKBitmap screen, Vector2 metres)
    {
        var place = _layout.fromMetres.MapPoint(metres.X, metres.Y);
        return screen.GetPixel((int)place.X, (int)place.Y);
    }

    private static int Brightness(SKBitmap screen, Vector2 metres)
    {
        var color = At(screen, metres);
        return color.Red + color.Green + color.Blue;
    }
}
