/*
 * Paints small teaching scenes on a board of 560 × 440 units that is scaled to the wanted
 * rectangle. Paint clips to a rounded frame, lays down a real table corner, then runs the painter
 * stored under the lesson's name. The painters are built from a few helpers for balls, rings,
 * ways, icons and the cue, with coordinates set by hand in board units. What is drawn later covers
 * what came before, so the order of calls in a painter matters.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Table;

/// <summary>The corner of a table, close up, with one thing to learn on it.</summary>
public sealed record Lesson(string name) : Picture
{
    public const float Width = 560;
    public const float Height = 440;

    /// <summary>How much nearer than in a match.</summary>
    private const float Zoom = 1.6f;

    /// <summary>Larger than life, to be read at a glance.</summary>
    private const float Radius = 30;
    private const int White = 0;

    /// <summary>
    /// Where the table's corner pocket is made to fall on the board. Hand-set coordinates such as
    /// the lock at (484, 72) depend on it and have to move with it.
    /// </summary>
    private static readonly SKPoint _pocket = new(484, 76);

    /// <summary>
    /// The key is the lesson's name, and names lists these keys, so a new entry is offered there
    /// too.
    /// </summary>
    private static readonly Dictionary<string, Action<SKCanvas>> _painters = new()
    {
        ["Potting"] = canvas => Shot(canvas, Ball.Red),
        ["Colours"] = canvas =>
        {
            Shot(canvas, Ball.Red);
            Balls(canvas, (Ball.Blue, 130, 170), (Ball.Gold, 400, 350), (Ball.Red, 230, 140));
        },
        ["DragCueBall"] = canvas =>
        {
            // Drawn before the icon, whose square starts at x = 181, so the way's end at (196,
            // 338) runs beneath it.
            Way(canvas, "M96 190 Q110 330 196 338", SKColors.White.Fade(0.6f));
            Ghost(canvas, 92, 156);
            Way(canvas, "M366 194 L450 110", Palette.honey);
            Balls(canvas, (Ball.Blue, 340, 220));
            Icon(canvas, "booster drag cue ball", 246, 326, 130);
        },
        ["ReverseStep"] = canvas =>
        {
            // Each curve links a ring with a ball, honey for the gold one and white for the cue
            // ball. The ends stay 36 to 39 units from the centres, clear of the radius of 30.
            Way(canvas, "M420 300 Q396 200 330 214", Palette.honey);
            Way(canvas, "M300 380 Q220 400 170 366", SKColors.White);
            Ghost(canvas, 426, 336);
            Ghost(canvas, 334, 368);
            Balls(canvas, (Ball.Gold, 296, 232), (White, 138, 344));
            Icon(canvas, "booster reverse step", 120, 190, 130);
        },
        ["BlastHit"] = canvas =>
        {
            Way(canvas, "M286 226 L330 196 M176 240 L126 212 M284 330 L350 362 M178 330 L130 364", Palette.honey);
            Icon(canvas, "booster blast hit", 230, 284, 150);
            Balls(canvas, (Ball.Red, 368, 172), (Ball.Blue, 88, 190), (Ball.Gold, 388, 380), (Ball.Red, 94, 390));
        },
        ["ClosedPockets"] = canvas =>
        {
            using (var plank = Polygon(6, 379, 71, 401, 49, 511, 159, 489, 181))
                canvas.Fill(plank, Palette.walnut.Lit(14), Palette.walnut);
            Icon(canvas, "lock", 484, 72, 84);
            // The way turns back at (430, 134), just short of the plank, whose near edge passes
            // (430, 122).
            Way(canvas, "M300 290 L430 134 L250 160", Palette.honey);
            Balls(canvas, (Ball.Gold, 278, 316));
            Icon(canvas, "booster remove closed pocket", 110, 330, 130);
        },
        ["Gifts"] = canvas => Pockets(canvas, "pocket add attempt", "pocket long predict", "pocket remove ball"),
        ["Traps"] = canvas => Pockets(canvas, "pocket remove attempt", "pocket short predict", "pocket add ball"),
        ["Ice"] = canvas =>
        {
            // The bend at (262, 262) is about 61 from the blue ball's centre, two radii, so it
            // marks where the cue ball touches it. Each ice icon below repeats its ball's centre.
            Way(canvas, "M150 340 L262 262 L330 380", SKColors.White);
            Balls(canvas, (White, 120, 360), (Ball.Blue, 300, 214), (Ball.Red, 150, 170), (Ball.Gold, 412, 270));
            Icon(canvas, "ice 1", 300, 214, 84);
            Icon(canvas, "ice 2", 150, 170, 84);
            Icon(canvas, "ice 3", 412, 270, 84);
        }
    };

    public static IEnumerable<string> names => _painters.Keys;

    /// <summary>Before somebody looks, on any thread: the table takes a while.</summary>
    public void Prepare(float density) => Prepare(new(Width, Height), density);

    /// <summary>
    /// The frame is in the caller's coordinates, so the clip has to come before the move and the
    /// scale. Width and height scale separately: a rectangle of other proportions stretches the
    /// scene.
    /// </summary>
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var frame = Round(rect, Corner.Row);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Translate(rect.Left, rect.Top);
        canvas.Scale(rect.Width / Width, rect.Height / Height);
        PaintCorner(canvas);
        // The name must be one of names; the lookup throws for any other.
        _painters[name](canvas);
        canvas.Restore();
    }

    private static void PaintCorner(SKCanvas canvas)
    {
        var sharpness = canvas.Sharpness();
        var pocket = Units.Of(TableShape.club.pockets[2].center);
        // Renders at the canvas's own pixel density. The centre is chosen so that the zoomed
        // pocket lands on _pocket: one lying 100 units right of the table's centre is 160 away
        // here, which puts the centre at x = 484 − 160 = 324.
        var layout = new TableLayout((int)MathF.Ceiling(Width * sharpness), (int)MathF.Ceiling(Height * sharpness))
        {
            density = Zoom * sharpness,
            center = new((_pocket.X - pocket.X * Zoom) * sharpness, (_pocket.Y - pocket.Y * Zoom) * sharpness),
            hasBallReturn = false,
        };
        using var table = TableSurface.Paint(TableShape.club, layout);
        // Divides the rounded-up pixel size, not 560 × 440, so that the picture isn't squeezed. At
        // a sharpness of 1.33, 745 pixels become 560.15 units, and the frame cuts the excess.
        canvas.DrawImage(table, SKRect.Create(layout.width / sharpness, layout.height / sharpness), new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>
    /// The ring's centre is 60 from the target's, two radii, so it shows the cue ball at contact.
    /// The honey way carries on the line from ring to target; move one and the others must follow.
    /// </summary>
    private static void Shot(SKCanvas canvas, int number)
    {
        Way(canvas, "M176 338 L262 296", SKColors.White);
        Way(canvas, "M360 212 L452 110", Palette.honey);
        Ghost(canvas, 294, 282);
        Balls(canvas, (White, 144, 353), (number, 335, 238));
        PaintCue(canvas);
    }

    private static void PaintCue(SKCanvas canvas)
    {
        const float length = 1.45f * Units.PerMetre * Zoom;
        // Only the stretch of cue on the board needs a shadow. This outline is in board units,
        // outside the rotation below, so it must be changed along with the cue's place and angle.
        using var front = Polygon(0, 101, 368, 107, 380, -40, 450, -46, 430);
        canvas.Shadow(front, 15, 10, SKColors.Black.Fade(0.46f), 9);
        canvas.Save();
        canvas.Translate(104, 372);
        // This is the slope from the tip at (104, 372) to the cue ball at (144, 353): 19 up over
        // 40 across.
        canvas.RotateDegrees(-25.4f);
        // its tip is at the left, here it comes from there
        canvas.Scale(-1, 1);
        new CuePicture(CueLook.club).Paint(canvas, SKRect.Create(0, -15, length, 30));
        canvas.Restore();
    }

    private static void Pockets(SKCanvas canvas, string onPocket, string second, string third)
    {
        Shot(canvas, Ball.Gold);
        Icon(canvas, onPocket, _pocket.X - 3, _pocket.Y + 3, 92);
        Icon(canvas, second, 80, 160, 92);
        Icon(canvas, third, 192, 160, 92);
    }

    private static void Balls(SKCanvas canvas, params (int number, float x, float y)[] balls)
    {
        foreach (var (number, x, y) in balls)
        {
            using var shadow = Circle(x, y, Radius);
            canvas.Shadow(shadow, 8, 14, SKColors.Black.Fade(0.5f), 6);
            new BallIcon(number).Paint(canvas, SKRect.Create(x - Radius, y - Radius, 2 * Radius, 2 * Radius));
        }
    }

    private static void Ghost(SKCanvas canvas, float x, float y)
    {
        // The stroke of 4 reaches 2 beyond this circle, so the ring is as large as a ball.
        using var ring = Circle(x, y, Radius - 2);
        canvas.Fill(ring, SKColors.White.Fade(0.13f));
        canvas.Stroke(ring, 4, SKColors.White.Fade(0.8f));
    }

    private static void Way(SKCanvas canvas, string data, SKColor color)
    {
        using var way = Svg(data);
        canvas.Stroke(way, 5, color);
    }

    private static void Icon(SKCanvas canvas, string icon, float x, float y, float size)
        => Icons.Icons.Find(icon).Paint(canvas, SKRect.Create(x - size / 2, y - size / 2, size, size));
}
