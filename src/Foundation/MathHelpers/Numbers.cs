/*
 * Offers stateless arithmetic for floats, ints, longs and whole-number vectors. Normalize checks
 * its result with the closed-interval test and throws where Clamp would limit. RemapCircleToSquare
 * limits its input first, then works on one eighth of the perimeter at a time.
 */
namespace QuarnMobile.MathHelpers;

using Math = System.Math;

public static class Floats
{
    /// <summary>
    /// The tolerance grows with the larger magnitude, about 0.001 for values near 1000. The
    /// float.Epsilon term keeps it above zero, so that 0 and 0 pass the strict comparison.
    /// </summary>
    public static bool Approximately(float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), float.Epsilon * 8);

    public static bool IsZero(float a) => Approximately(a, 0);

    public static float Clamp(float t, float min, float max) => t <= min ? min : t >= max ? max : t;

    public static bool InClosedInterval(float a, float min, float max) => min <= a && a <= max;

    public static bool InOpenInterval(float a, float min, float max) => min < a && a < max;

    public static bool InRightHalfOpenInterval(float a, float min, float max) => min <= a && a < max;

    public static bool InLeftHalfOpenInterval(float a, float min, float max) => min < a && a <= max;

    public static float Normalize(float min, float max, float value)
    {
        // Normalizing 15 between 10 and 20 gives 0.5. Equal bounds give NaN or infinity, which
        // fail the interval test and throw.
        var result = (value - min) / (max - min);
        return InClosedInterval(result, 0, 1) ? result : throw new NormalizationException(min, max, value, result);
    }

    /// <summary>The part of a full turn at which a point on a square's perimeter is seen from the centre.</summary>
    public static float RemapCircleToSquare(float t)
    {
        // Splits the perimeter into eight half edges: the whole part picks one and the fraction is
        // the position along it. For 0.0625 this is half of the first one.
        var halfEdges = 8 * Clamp(t, 0, 1);
        var sector = (int)halfEdges;
        // An input of 1 lands just past the last half edge, so it is answered here.
        if (sector == 8)
            return 1;

        var a = halfEdges - sector;
        // Cosine of the angle to a point that lies a from the middle of an edge at distance 1 from
        // the centre; the next line does the same with 1 - a.
        var x = (float)Math.Pow(a * a + 1, -0.5);
        var y = (float)Math.Pow((1 - a) * (1 - a) + 1, -0.5);
        // Integer division: 0 for the first four half edges and 1 for the others, which therefore
        // repeat the same angles half a turn later.
        var halfTurns = sector / 4 * 0.5;
        return (float)((sector % 4) switch
        {
            0 => halfTurns + Math.Acos(x) / Math.Tau,
            1 => halfTurns + Math.Asin(y) / Math.Tau,
            2 => halfTurns + 0.5 - Math.Asin(x) / Math.Tau,
            _ => halfTurns + 0.5 - Math.Acos(y) / Math.Tau,
        });
    }
}

public static class Ints
{
    public static int Clamp(int t, int min, int max) => t <= min ? min : t >= max ? max : t;
}

public static class Longs
{
    public static long Clamp(long t, long min, long max) => t <= min ? min : t >= max ? max : t;

    /// <summary>The smallest multiple of the module that is not below the value.</summary>
    public static long CeilByModule(long value, long module) =>
        module == 0 ? 0 : value + (module - value % module) % module;
}

public readonly record struct Vector2Int(int x, int y);

public static class Vectors
{
    public static int Dot(Vector2Int a, Vector2Int b) => a.x * b.x + a.y * b.y;
}
