namespace QuarnMobile.MathHelpers;

using Math = System.Math;

public static class Ranges
{
    public static float Clamp01(float value) => value < 0 ? 0 : value > 1 ? 1 : value;

    public static float Lerp(float a, float b, float t) => (b - a) * Clamp01(t) + a;

    /// <summary>Rounds the step to the nearest whole number, halves away from zero.</summary>
    public static long Lerp(long a, long b, float t) =>
        a + new Multiplier(Clamp01(t), Multiplier.Round.Basic).ApplyTo(b - a);

    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    /// <summary>Whether [x1, y1] and [x2, y2] overlap; touching counts only inclusively.</summary>
    public static bool Overlaps(long x1, long y1, long x2, long y2, bool inclusively)
    {
        if (y1 < x1 || y2 < x2)
            throw new Exception("Provided numbers do not form valid intervals");
        var start = Math.Max(x1, x2);
        var end = Math.Min(y1, y2);
        return inclusively ? start <= end : start < end;
    }

    public static bool Overlaps(DateTime x1, DateTime y1, DateTime x2, DateTime y2, bool inclusively) =>
        Overlaps(x1.Ticks, y1.Ticks, x2.Ticks, y2.Ticks, inclusively);
}
