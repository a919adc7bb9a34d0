/*
 * Paints ears, noses, mouths and markings onto a canvas in a box of 100, whose middle line is x =
 * 50. Ears go through BothSides, which runs one painting step twice, the second time mirrored, so
 * their coordinates describe only the left one. Muzzle and SmallNose take their settings and hand
 * back an action to run later, while the other painters draw at once. Later shapes cover earlier
 * ones, so a base comes before its lining, nostrils or mouth.
 */
using Art.Theme;
using SkiaSharp;
using static Art.Theme.Shapes;

namespace Art.Avatars;

/// <summary>Ears, noses and markings that animals share.</summary>
internal static class Parts
{
    public static readonly SKColor dark = new(0xFF1C1E22);
    public static readonly SKColor rose = new(0xFFF2A09A);

    public static void RoundEars(SKCanvas canvas, SKColor fur, SKColor lining) => Ears(canvas, fur, lining, 21, 27, 12.5f);

    public static void LargeEars(SKCanvas canvas, SKColor fur, SKColor lining) => Ears(canvas, fur, lining, 17, 30, 17);

    /// <summary>
    /// The circle reaches half a unit past the box's left edge: 11 - 11.5 = -0.5.
    /// </summary>
    public static void SideEars(SKCanvas canvas, SKColor fur, SKColor lining) => Ears(canvas, fur, lining, 11, 50, 11.5f);

    public static void PointedEars(SKCanvas canvas, SKColor fur, SKColor lining) => BothSides(canvas, () =>
    {
        using var ear = Polygon(2, 16, 9, 42, 27, 17, 46);
        using var inner = Polygon(1, 20.5f, 17, 34, 27, 21, 38);
        canvas.Body(ear, fur);
        canvas.Fill(inner, lining);
    });

    public static void LongEars(SKCanvas canvas, SKColor fur, SKColor lining) => BothSides(canvas, () =>
    {
        using var ear = Oval(31, 21, 9, 18);
        using var inner = Oval(31, 20, 4.8f, 13);
        // Ear and lining turn by the same angle about the same point near the ear's foot, so the
        // lining stays centred in the ear.
        using var leaning = ear.Turned(-9, 30, 36);
        using var innerLeaning = inner.Turned(-9, 30, 36);
        canvas.Body(leaning, fur);
        canvas.Fill(innerLeaning, lining);
    });

    public static void FoldedEars(SKCanvas canvas, SKColor fur, SKColor lining) => BothSides(canvas, () =>
    {
        using var ear = Polygon(5, 14, 12, 44, 18, 22, 42);
        using var fold = Polygon(4, 14, 12, 38, 20, 18, 32);
        canvas.Body(ear, fur);
        canvas.Fill(fold, lining);
    });

    /// <summary>
    /// Paints nothing, but has the signature of the other ear painters and can stand wherever one
    /// of them is expected.
    /// </summary>
    public static void NoEars(SKCanvas canvas, SKColor fur, SKColor lining)
    {
    }

    /// <summary>A nose and a mouth on a bright muzzle.</summary>
    public static Action<SKCanvas> Muzzle(SKColor color, float width = 16) => canvas =>
    {
        using var muzzle = Oval(50, 68, width, 12);
        canvas.Body(muzzle, color);
        Nose(canvas, dark.Lighter(4));
        Mouth(canvas);
    };

    public static Action<SKCanvas> SmallNose(SKColor color) => canvas =>
    {
        // The tip reaches down to 68, past the 65 where the mouth's line starts, so nose and mouth
        // join.
        using var nose = Polygon(1.5f, 45, 62, 55, 62, 50, 68);
        canvas.Fill(nose, color);
        Mouth(canvas);
    };

    public static void Beak(SKCanvas canvas)
    {
        using var beak = Polygon(2.5f, 41, 57, 59, 57, 50, 73);
        canvas.Body(beak, Palette.honey);
    }

    public static void PigSnout(SKCanvas canvas)
    {
        using var snout = Oval(50, 66, 14, 10.5f);
        canvas.Body(snout, new(0xFFF28E9A));
        foreach (var x in new[] { 45.5f, 54.5f })
        {
            using var hole = Oval(x, 66, 2.2f, 3.6f);
            canvas.Fill(hole, new SKColor(0xFFA84558));
        }
    }

    public static void WideMouth(SKCanvas canvas)
    {
        using var mouth = Svg("M26 64 Q50 79 74 64");
        // Each nostril is a line only 0.01 long, so what shows is the width of the stroke.
        using var nose = Svg("M47 58 H47.010 M53 58 H53.010");
        canvas.Stroke(mouth, 2.6f, dark);
        canvas.Stroke(nose, 2.4f, dark);
    }

    public static void FoxNose(SKCanvas canvas)
    {
        using var nose = Polygon(1.5f, 44.5f, 72, 55.5f, 72, 50, 80);
        canvas.Fill(nose, dark.Lighter(8), dark);
    }

    /// <summary>Paints the left half and again its mirror picture.</summary>
    public static void BothSides(SKCanvas canvas, Action paint)
    {
        paint();
        canvas.Save();
        // Mirrors about x = 50, so x becomes 100 - x: an ear at 21 appears again at 79. The action
        // runs twice and must make its paths anew each time, as the ears do.
        canvas.Scale(-1, 1, 50, 0);
        paint();
        canvas.Restore();
    }

    public static void Patch(SKCanvas canvas, SKColor color, float x, float y, float width, float height, float turn = 0)
    {
        using var patch = Oval(x, y, width, height);
        // Turns about the patch's own middle, so the angle never moves it.
        using var turned = patch.Turned(turn, x, y);
        canvas.Fill(turned, color);
    }

    public static void Stripes(SKCanvas canvas, SKColor color, string path, float width = 4)
    {
        using var stripes = Svg(path);
        canvas.Stroke(stripes, width, color);
    }

    private static void Ears(SKCanvas canvas, SKColor fur, SKColor lining, float x, float y, float radius) => BothSides(canvas, () =>
    {
        using var ear = Circle(x, y, radius);
        // The lining sits a little inward and lower than the ear; for a radius of 12.5 its own is
        // 7.
        using var inner = Circle(x + 1.5f, y + 1.5f, radius * 0.56f);
        canvas.Body(ear, fur);
        canvas.Fill(inner, lining);
    });

    private static void Nose(SKCanvas canvas, SKColor color)
    {
        using var nose = Oval(50, 62.3f, 6.2f, 4.4f);
        canvas.Fill(nose, color.Lighter(10), dark);
    }

    private static void Mouth(SKCanvas canvas)
    {
        using var mouth = Svg("M50 65 V70.500 M41.500 70 Q45 75.500 50 71 Q55 75.500 58.500 70");
        canvas.Stroke(mouth, 1.9f, dark);
    }
}
