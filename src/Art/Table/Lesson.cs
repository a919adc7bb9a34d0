using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Table;

/// <summary>The corner of a table, close up, with one thing to learn on it.</summary>
public sealed record Lesson(string name) : Picture
{
    public const float Width = 560;
    public const float Height = 440;

    private const float Radius = 30;
    private const int White = 0;

    private static readonly SKPoint _pocket = new(484, 76);
    private static readonly SKColor _cloth = new(0xFF1A8378);
    private static readonly SKColor _wood = new(0xFF6B442F);

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var frame = Round(rect, Corner.Row);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Translate(rect.Left, rect.Top);
        canvas.Scale(rect.Width / Width, rect.Height / Height);
        PaintCorner(canvas);
        PaintLesson(canvas);
        canvas.Restore();
    }

    private void PaintLesson(SKCanvas canvas)
    {
        switch (name)
        {
            case "DragCueBall":
                Way(canvas, "M96 190 Q110 330 196 338", SKColors.White.Fade(0.6f));
                Ghost(canvas, 92, 156);
                Way(canvas, "M366 194 L450 110", Palette.honey);
                Balls(canvas, (Ball.Blue, 340, 220));
                Icon(canvas, "booster drag cue ball", 246, 326, 130);
                break;
            case "ReverseStep":
                Way(canvas, "M430 300 Q400 200 330 214", Palette.honey);
                Way(canvas, "M300 380 Q220 400 170 366", SKColors.White);
                Ghost(canvas, 436, 336);
                Ghost(canvas, 334, 368);
                Balls(canvas, (Ball.Gold, 296, 232), (White, 138, 344));
                Icon(canvas, "booster reverse step", 120, 190, 130);
                break;
            case "BlastHit":
                Way(canvas, "M286 226 L330 196 M176 240 L126 212 M284 330 L350 362 M178 330 L130 364", Palette.honey);
                Icon(canvas, "booster blast hit", 230, 284, 150);
                Balls(canvas, (Ball.Red, 368, 172), (Ball.Blue, 88, 190), (Ball.Gold, 388, 380), (Ball.Red, 94, 390));
                break;
            case "Colours":
                Shot(canvas, Ball.Red);
                Balls(canvas, (Ball.Blue, 130, 170), (Ball.Gold, 400, 350), (Ball.Red, 230, 140));
                break;
            case "Gifts":
                Pockets(canvas, "pocket add attempt", "pocket long predict", "pocket remove ball");
                break;
            case "Traps":
                Pockets(canvas, "pocket remove attempt", "pocket short predict", "pocket add ball");
                break;
            case "ClosedPockets":
                using (var plank = Polygon(6, 398, 74, 420, 52, 508, 140, 486, 162))
                    canvas.Fill(plank, Palette.walnut.Lit(14), Palette.walnut);
                Icon(canvas, "lock", 484, 72, 84);
                Way(canvas, "M300 290 L424 142 L250 164", Palette.honey);
                Balls(canvas, (Ball.Gold, 278, 316));
                Icon(canvas, "booster remove closed pocket", 110, 330, 130);
                break;
            case "Ice":
                Way(canvas, "M150 340 L262 262 L330 380", SKColors.White);
                Balls(canvas, (White, 120, 360), (Ball.Blue, 300, 214), (Ball.Red, 150, 170), (Ball.Gold, 420, 270));
                Icon(canvas, "ice 1", 300, 214, 84);
                Icon(canvas, "ice 2", 150, 170, 84);
                Icon(canvas, "ice 3", 420, 270, 84);
                break;
            default:
                Shot(canvas, Ball.Red);
                break;
        }
    }

    private static void PaintCorner(SKCanvas canvas)
    {
        using var rails = Round(new(-40, 0, Width, Height + 40), 0);
        using var bed = Round(new(-40, 52, 508, Height + 40), 20);
        using var cushions = Svg("M-40 52 H424 L398 78 H-40 Z M508 136 V480 H482 V162 Z");
        using var lip = Circle(_pocket.X, _pocket.Y, 56);
        using var hole = Circle(_pocket.X - 3, _pocket.Y + 3, 49);
        canvas.Fill(rails, _wood.Lit(5), _wood.Darker(6));
        canvas.Fill(bed, _cloth.Darker(8));
        canvas.Glow(new(220, 290), 380, _cloth.Lit(8).Fade(0.9f));
        canvas.Shadow(cushions, 5, 12, SKColors.Black.Fade(0.45f), -3);
        canvas.Fill(cushions, _cloth.Darker(4));
        canvas.Fill(lip, new SKColor(0xFFAF744C), new SKColor(0xFF50291A));
        canvas.Fill(hole, new SKColor(0xFF050404));
        foreach (var (x, y, width, height) in new[] { (110, 26, 10, 6), (290, 26, 10, 6), (534, 270, 6, 10) })
        {
            using var diamond = Polygon(1, x - width, y, x, y - height, x + width, y, x, y + height);
            canvas.Fill(diamond, Palette.cream);
        }
    }

    private static void Shot(SKCanvas canvas, int number)
    {
        using var shaft = Svg("M-30 436 L96 376");
        using var tip = Svg("M96 376 L101 373.6");
        Way(canvas, "M176 338 L262 296", SKColors.White);
        Way(canvas, "M360 212 L452 110", Palette.honey);
        Ghost(canvas, 294, 282);
        Balls(canvas, (White, 144, 353), (number, 335, 238));
        canvas.Stroke(shaft, 15, new SKColor(0xFFE2BE86));
        canvas.Stroke(tip, 14, Palette.azure);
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
