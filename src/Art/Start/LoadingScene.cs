/*
 * Paints the loading picture in up to four layers, chosen by flags, so that a film can show them
 * one at a time. Paint moves the origin to the middle of the upper edge and scales the height to
 * 1080 units; the helpers then draw in these units, with x running to both sides of 0. The order
 * is fixed: table, light, balls, name, each over the ones before. The room is the exception, as it
 * is painted in the units of the rect before the canvas is changed.
 */
using System.Numerics;
using Art.Clubs;
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Palette;
using static Art.Theme.Shapes;

namespace Art.Start;

/// <summary>A table under its lamp, racked for the break, and the game's name in the light.</summary>
/// <param name="layers">The film brings them in one by one.</param>
public sealed record LoadingScene(LoadingScene.Layers layers = LoadingScene.Layers.All) : Picture
{
    private const string Name = "Lamplight";

    /// <summary>It is painted for this height, around the middle of its width.</summary>
    private const float Height = 1080;

    /// <summary>
    /// Upper edges of the rail and of the cushion, measured down from the top of the picture.
    /// </summary>
    private const float Rail = 590;
    private const float Cushion = 622;

    internal static readonly SKColor cloth = new(0xFF1F9577);
    /// <summary>
    /// From the far row to the near one, which is also the order of painting, so that nearer balls
    /// cover those behind them.
    /// </summary>
    private static readonly int[][] _rack = [[11, 2, 13, 4, 5], [6, 10, 3, 14], [9, 8, 7], [12, 15], [1]];

    [Flags]
    public enum Layers
    {
        Table = 1,
        Light = 2,
        Balls = 4,
        Name = 8,
        All = Table | Light | Balls | Name,
    }

    /// <summary>
    /// The room behind the table comes with that layer alone; without it, whatever lies below has
    /// to show through.
    /// </summary>
    public override bool opaque => layers.HasFlag(Layers.Table);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        if (layers.HasFlag(Layers.Table))
            new Room(room.Darker(3), lightY: .3f).Paint(canvas, rect);
        // Half the visible width in painted units: 960 for a rect of 1920 by 1080. A wider rect
        // shows more table at the sides instead of stretching it.
        var half = rect.Width / rect.Height * Height / 2;
        canvas.Save();
        // The clip cuts what runs past the rect, such as the lamp's cord and the outer diamonds.
        canvas.ClipRect(rect);
        canvas.Translate(rect.MidX, rect.Top);
        canvas.Scale(rect.Height / Height);
        if (layers.HasFlag(Layers.Table))
            PaintTable(canvas, half);
        if (layers.HasFlag(Layers.Light))
            PaintLight(canvas);
        if (layers.HasFlag(Layers.Balls))
            PaintBalls(canvas);
        if (layers.HasFlag(Layers.Name))
            PaintName(canvas);
        canvas.Restore();
    }

    private static void PaintTable(SKCanvas canvas, float half)
    {
        using var rail = Round(new(-half, Rail, half, Cushion), 0);
        using var cushion = Round(new(-half, Cushion, half, Cushion + 22), 0);
        using var bed = Round(new(-half, Cushion, half, Height), 0);
        using var table = Round(new(-half, Rail, half, Height), 0);
        canvas.Fill(rail, walnut.Lit(8), walnut.Darker(6), walnut.Darker(18));
        // Eight marks, evenly to both sides of the middle (-180, 180 and so on). With a half width
        // of 960 the outermost two are cut off.
        for (var x = -1260; x <= 1260; x += 360)
        {
            using var diamond = Oval(x, Rail + 15, 9, 3.5f);
            canvas.Fill(diamond, cream.Fade(.8f));
        }
        canvas.Fill(bed, cloth.Darker(14), cloth, cloth.Darker(4), cloth.Darker(16));
        // The shadow belongs on the bed, so it has to come after the bed and before the cushion.
        canvas.Shadow(cushion, 12, 16, shade.Fade(.6f));
        canvas.Fill(cushion, cloth.Darker(2), cloth.Darker(12));
        // The matrix flattens the circle to an ellipse around (0, 790), 1150 to each side and
        // about 518 up and down. It is nearly clear in the middle and darkens towards the rim, so
        // the table fades away from the lamp.
        using var dusk = SKShader.CreateRadialGradient(
            default, 1150, [shade.Fade(0), shade.Fade(.08f), shade.Fade(.82f)], [0, .35f, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(1, .45f, 0, 790));
        canvas.Fill(table, dusk);
    }

    private static void PaintLight(SKCanvas canvas)
    {
        var light = honey.Lit(14);
        using var fade = SKShader.CreateLinearGradient(
            new(0, 200), new(0, 900), [SKColors.White, SKColors.White.Fade(.38f), SKColors.Transparent], SKShaderTileMode.Clamp);
        using var fading = Brush.Paint(SKColors.Black);
        fading.Shader = fade;
        // DstIn keeps what is already there in proportion to the alpha of the gradient: all at y =
        // 200, 38 percent at 550, nothing at 900. The layer below confines this to the cones;
        // without it the mask would wipe out the table as well.
        fading.BlendMode = SKBlendMode.DstIn;
        // wider and wider cones give the beam a soft edge, at a fraction of the cost of a blur;
        // they fade together, since the dithering of a gradient each would add up to a hatching
        canvas.SaveLayer();
        for (var spread = 0; spread < 12; spread++)
        {
            using var cone = Polygon(0, -150, 200, 150, 200, 560 + spread * 22, 900, -560 - spread * 22, 900);
            // Where all twelve cones overlap, the faint fills add up to about 35 percent (1 -
            // 0.965 to the power of 12); at the outermost edge a single one is left.
            canvas.Fill(cone, light.Fade(.035f));
        }
        canvas.DrawPaint(fading);
        canvas.Restore();
        canvas.Glow(new(0, 215), 330, light.Fade(.55f), .45f);
        // Drawn after the beam, so the lamp covers its upper end. At this size the cord begins at
        // y = -4.4, just above the picture, and seems to hang from beyond it.
        Lamp.Paint(canvas, SKRect.Create(-170, 50, 340, 170));
    }

    private static void PaintBalls(SKCanvas canvas)
    {
        for (var row = 0; row < _rack.Length; row++)
        {
            // Balls grow from 38 in the far row to 48 in the near one, as if seen in perspective.
            // Within a row the middles are 2.02 radii apart, which leaves a hair's breadth between
            // them, and each row is centred on x = 0.
            var radius = 38 + row * 2.5f;
            foreach (var (place, number) in _rack[row].Index())
                new ClubBall(number, new Vector3(place * .3f - .5f, .25f, 1), number * 9 - 60, cloth)
                    .Draw(canvas, new((place - (_rack[row].Length - 1) / 2f) * radius * 2.02f, 655 + row * 24), radius, 1.6f - row * .3f);
        }
        new ClubBall(8, new Vector3(-.25f, 0, 1), 12, cloth).Draw(canvas, new(470, 800), 84, 0);
        new ClubBall(0, Vector3.UnitZ, 0, cloth).Draw(canvas, new(-420, 835), 100, 0);
    }

    private static void PaintName(SKCanvas canvas)
    {
        using var font = new SKFont(TextStyle.display.font.typeface, 190);
        // Half the measured width to the left centres the text; 470 is its baseline. The size is
        // fixed, so a name too wide for the rect is cut off by the clip in Paint.
        using var name = font.GetTextPath(Name, new SKPoint(-font.MeasureText(Name) / 2, 470));
        canvas.Shadow(name, 16, 30, shade.Fade(.6f));
        canvas.Thickness(name, brass, 8);
        canvas.Fill(name, SKColors.White, ivory, honey.Lit(8));
    }
}

/// <summary>The lamp over the table; its cord reaches out of its place.</summary>
internal static class Lamp
{
    public static void Paint(SKCanvas canvas, SKRect place)
    {
        using var cord = Round(new(49, -16, 51, 8), 1);
        using var cap = Round(new(42, 2, 58, 14), 3);
        using var hood = Svg("M2 42 C6 20 28 10 50 10 C72 10 94 20 98 42 Z");
        using var rim = Round(new(0, 39, 100, 45), 3);
        using var bulb = Oval(50, 44, 15, 8);
        canvas.Save();
        canvas.Translate(place.Location);
        // The width alone sets the scale, and the height of the place is ignored.
        canvas.Scale(place.Width / 100);
        canvas.Fill(cord, brass.Shaded(18));
        // The bulb comes before hood and rim, which hide its upper part, so that only the lower
        // curve shows.
        canvas.Fill(bulb, SKColors.White, honey.Lit(14));
        canvas.Body(cap, brass);
        canvas.Body(hood, fern);
        canvas.Gleam(27, 23, 18, 3.5f, -28, .45f);
        canvas.Fill(rim, brass.Lit(12), brass, brass.Shaded(10));
        canvas.Restore();
    }
}
