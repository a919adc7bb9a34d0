using System.Numerics;
using Art.Clubs;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Start;

/// <summary>The shot that ends a game, seen from the rail: the upper part of the lobby's card.</summary>
public sealed record LobbyPicture : Picture
{
    /// <summary>It is painted for this height, around the middle of its width.</summary>
    private const float Height = 480;
    private const float Rail = 150;

    private static readonly SKColor _cloth = new(0xFF259B7C);

    /// <summary>From far to near.</summary>
    private static readonly (int number, float x, float y, float radius, float blur)[] _balls =
    [
        (10, -250, 196, 33, 4.5f), (6, 395, 198, 33, 4.5f), (5, -95, 206, 36, 4), (4, -500, 218, 41, 3.6f),
        (1, 275, 232, 46, 3), (11, 500, 272, 62, 2), (0, -215, 318, 78, .6f), (8, 85, 318, 104, 0),
    ];

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var card = Round(new(rect.Left, rect.Top, rect.Right, rect.Bottom + Corner.LargeCard), Corner.LargeCard);
        var half = rect.Width / rect.Height * Height / 2;
        canvas.Save();
        canvas.ClipRect(rect);
        canvas.ClipPath(card, antialias: true);
        canvas.Save();
        canvas.Translate(rect.MidX, rect.Top);
        canvas.Scale(rect.Height / Height);
        PaintWall(canvas, half);
        PaintTable(canvas, half);
        foreach (var (number, x, y, radius, blur) in _balls)
            new ClubBall(number, number == 8 ? new(-.16f, -.06f, 1) : new Vector3(x / 900, .1f, 1), number * 7 - 48, _cloth).Draw(canvas, new(x, y), radius, blur);
        PaintCue(canvas);
        canvas.Restore();
        canvas.Inside(card, 1.5f, 0, SKColors.White.Fade(.2f));
        canvas.Restore();
    }

    private static void PaintWall(SKCanvas canvas, float half)
    {
        var light = honey.Lit(10);
        using var wall = Round(new(-half, 0, half, Rail + 1), 0);
        canvas.Fill(wall, new SKColor(0xFF24130E), new SKColor(0xFF3D2014));
        // the lights of the bar, far out of focus
        for (var i = -9; i <= 9; i++)
        {
            using var spot = Circle(i * 71 + 23 * MathF.Sin(i * 5), 100 + 26 * MathF.Sin(i * 2.4f), 13 + 7 * MathF.Cos(i * 1.7f));
            canvas.Shadow(spot, 0, 7, (i % 3 == 0 ? coral : honey).Fade(.22f));
        }
        for (var x = -330; x <= 330; x += 330)
        {
            canvas.Glow(new(x, 84), 250, light.Fade(.42f), .5f);
            Lamp.Paint(canvas, SKRect.Create(x - 72, 14, 144, 72));
        }
    }

    private static void PaintTable(SKCanvas canvas, float half)
    {
        using var rail = Round(new(-half - 20, Rail - 14, half + 20, Rail + 8), 0);
        using var shine = Round(new(-half - 20, Rail - 14, half + 20, Rail - 9), 0);
        ClubPicture.PaintCloth(canvas, new(-half, Rail, half, Height), _cloth);
        canvas.Shadow(rail, 0, 5, walnut.Darker(6));
        canvas.Shadow(shine, 0, 5, walnut.Lit(16));
        canvas.Glow(new(0, 350), 520, honey.Lit(14).Fade(.16f), .3f);
    }

    private static void PaintCue(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(-312, 336);
        canvas.RotateDegrees(-11);
        using var shaft = Polygon(0, -44, -13, -44, 13, -620, 25, -620, -25);
        using var ferrule = Polygon(0, -10, -12.5f, -10, 12.5f, -45, 13, -45, -13);
        using var tip = Round(new(-14, -12.5f, 0, 12.5f), 6);
        var maple = new SKColor(0xFFE2B877);
        canvas.Shadow(shaft, 58, 26, _cloth.ToShadow().Fade(.6f));
        canvas.Fill(tip, azure.Lit(10), azure, azure.Shaded(16));
        canvas.Fill(ferrule, SKColors.White, ivory, dune.Shaded(14));
        canvas.Fill(shaft, maple, maple.Lit(12), maple.Shaded(4), maple.Shaded(30));
        canvas.Restore();
    }
}
