/*
 * Paints a still life of a bar wall, a pool table, hanging lamps, balls and a cue on a card that
 * is rounded only at the top. Paint clips to the card, then moves the origin to the middle of the
 * top edge and scales so that 480 units fill the height. The private painters work in those units
 * and cover one another from far to near, so their order is the depth of the scene. Those that
 * span the width get half of it as an argument.
 */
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
    private const float LampSpacing = 370;
    /// <summary>
    /// The wall ends and the cloth begins at this height; the wooden rail is laid across that seam.
    /// </summary>
    private const float Rail = 164;

    private static readonly SKColor _cloth = new(0xFF259B7C);

    /// <summary>From far to near.</summary>
    private static readonly (int number, float x, float y, float radius, float blur)[] _balls =
    [
        (10, -250, 206, 33, 4.5f), (6, 392, 208, 33, 4.5f), (15, -700, 210, 34, 4.4f), (5, -95, 216, 36, 4), (2, 730, 224, 40, 3.8f),
        (4, -500, 228, 41, 3.6f), (1, 275, 242, 46, 3), (11, 505, 282, 62, 2), (0, -215, 326, 78, .6f), (8, 85, 324, 104, 0),
    ];

    /// <summary>
    /// Paint widens its rectangle by this at the left, top and right, but not at the bottom.
    /// </summary>
    public override float reach => 1;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        // or the paper below would gleam through at the corners
        rect = new(rect.Left - reach, rect.Top - reach, rect.Right + reach, rect.Bottom);
        // The card goes on below the rectangle by one corner radius, so the clip cuts its lower
        // corners off and the bottom edge stays straight.
        using var card = Round(new(rect.Left, rect.Top, rect.Right, rect.Bottom + Corner.LargeCard), Corner.LargeCard);
        // Half the visible width in painted units: a rectangle of 800 by 400 gives 800 / 400 * 480
        // / 2 = 480.
        var half = rect.Width / rect.Height * Height / 2;
        canvas.Save();
        canvas.ClipRect(rect);
        canvas.ClipPath(card, antialias: true);
        canvas.Save();
        canvas.Translate(rect.MidX, rect.Top);
        canvas.Scale(rect.Height / Height);
        PaintWall(canvas, half);
        PaintTable(canvas, half);
        // Five lamps, at -740, -370, 0, 370 and 740. They follow the table because their beams
        // reach down over the cloth to 330.
        for (var x = -2 * LampSpacing; x <= 2 * LampSpacing; x += LampSpacing)
            PaintLamp(canvas, x);
        foreach (var (number, x, y, radius, blur) in _balls)
            new ClubBall(number, number == 8 ? new(-.16f, -.06f, 1) : new Vector3(x / 900, .1f, 1), number * 7 - 48, _cloth).Draw(canvas, new(x, y), radius, blur);
        PaintCue(canvas);
        canvas.Restore();
        // The scale is undone by now but the clip is not, so the rim keeps its width at any card
        // size and stays within the card.
        canvas.Inside(card, 1.5f, 0, SKColors.White.Fade(.2f));
        canvas.Restore();
    }

    /// <summary>The bar with its bottles and lights, far out of focus.</summary>
    private static void PaintWall(SKCanvas canvas, float half)
    {
        SKColor[] glass = [honey, fern, coral, brass, cherry];
        using var wall = Round(new(-half, 0, half, Rail + 1), 0);
        using var shelf = Round(new(-half - 20, 118, half + 20, 125), 0);
        canvas.Fill(wall, new SKColor(0xFF170C09), new SKColor(0xFF3A1D11));
        canvas.Shadow(shelf, 0, 9, brass.Fade(.3f));
        // With half at 480, i runs from -14 to 14. Sines of i stand in for chance, so each repaint
        // gives the same bottles. They sway 7 at most around steps of 34, so bottles 20 wide don't
        // overlap.
        for (var i = -(int)half / 34; i <= half / 34; i++)
        {
            var (x, top) = (i * 34 + 7 * MathF.Sin(i * 5), 74 + 9 * MathF.Sin(i * 2.4f));
            using var bottle = Polygon(2, x - 10, 118, x - 10, top, x - 3, top - 8, x - 3, top - 26, x + 3, top - 26, x + 3, top - 8, x + 10, top, x + 10, 118);
            using var spark = Circle(x + 4, top + 14 + 12 * MathF.Cos(i * 3.1f), 9 + 4 * MathF.Cos(i * 1.7f));
            // The square keeps the index from going negative left of the middle: i = -3 gives 27 %
            // 7 % 5 = 1, fern.
            canvas.Shadow(bottle, 0, 9, glass[i * i * 3 % 7 % glass.Length].Darker(8).Fade(.26f));
            if (MathF.Sin(i * 4.3f) > .25f)
                canvas.Shadow(spark, 0, 3, honey.Fade(.34f));
        }
    }

    private static void PaintLamp(SKCanvas canvas, float x)
    {
        var light = honey.Mix(ivory, .2f);
        // The beam widens from 132 to 430, more than the spacing of the lamps, so neighbours
        // overlap low down. The gradient has faded to nothing at 330, which hides the lower edge.
        using var beam = Polygon(0, x - 66, 68, x + 66, 68, x + 215, 330, x - 215, 330);
        using var haze = SKShader.CreateLinearGradient(new(0, 68), new(0, 330), [light.Fade(.34f), light.Fade(.1f), light.Fade(0)], [0, .4f, 1], SKShaderTileMode.Clamp);
        using var blur = SKImageFilter.CreateBlur(1.4f, 1.4f);
        using var hazeBlur = SKImageFilter.CreateBlur(12, 4);
        using var paint = new SKPaint { Shader = haze, ImageFilter = hazeBlur };
        using var soft = new SKPaint { ImageFilter = blur };
        canvas.DrawPath(beam, paint);
        // The layer blurs the finished lamp as a whole when it is restored; its bounds leave room
        // around the lamp for the blur.
        canvas.SaveLayer(SKRect.Create(x - 100, -20, 200, 120), soft);
        Lamp.Paint(canvas, SKRect.Create(x - 80, 4, 160, 80));
        canvas.Restore();
        canvas.Glow(new(x, 82), 110, light.Lit(8).Fade(.6f), .3f);
    }

    private static void PaintTable(SKCanvas canvas, float half)
    {
        // Drawn after the cloth, from 150 to 172, to cover the cloth's far edge. It runs 20 past
        // both sides so that its blurred ends stay out of sight.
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
        // The origin is the front of the tip and the cue runs back along negative x. Turned by -11
        // degrees it points at the middle of the cue ball, about 21 units short of its edge.
        canvas.Translate(-312, 344);
        canvas.RotateDegrees(-11);
        using var shaft = Polygon(0, -44, -13, -44, 13, -1200, 37, -1200, -37);
        using var ferrule = Polygon(0, -10, -12.5f, -10, 12.5f, -45, 13, -45, -13);
        using var tip = Round(new(-14, -12.5f, 0, 12.5f), 6);
        var maple = new SKColor(0xFFE2B877);
        // Shadow first, then tip, ferrule and shaft: each part overlaps the one before, so no gap
        // shows at the joints.
        canvas.Shadow(shaft, 58, 26, _cloth.ToShadow().Fade(.6f));
        canvas.Fill(tip, azure.Lit(10), azure, azure.Shaded(16));
        canvas.Fill(ferrule, SKColors.White, ivory, dune.Shaded(14));
        canvas.Fill(shaft, maple, maple.Lit(12), maple.Shaded(4), maple.Shaded(30));
        canvas.Restore();
    }
}
