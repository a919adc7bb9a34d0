namespace Quelnum;

/// <summary>Scalar helpers of the vector functions. Unlike quelnum's own, Min and Max skip a NaN.</summary>
public static class QMath
{
    public static quelnum Min(quelnum a, quelnum b) => b.IsNaN() || a < b ? a : b;

    public static quelnum Max(quelnum a, quelnum b) => b.IsNaN() || a > b ? a : b;

    public static quelnum Saturate(quelnum x) => Max(quelnum.Zero, Min(quelnum.One, x));

    public static quelnum Sign(quelnum x) =>
        x > quelnum.Zero ? quelnum.One : x < quelnum.Zero ? quelnum.MinusOne : quelnum.Zero;

    public static quelnum ReciprocalSqrt(quelnum x) => quelnum.One / libm.sqrtf(x);

    public static (quelnum sin, quelnum cos) SinCos(quelnum x) => (libm.sinf(x), libm.cosf(x));

    public static quelnum Repeat(quelnum t, quelnum length) =>
        Max(quelnum.Zero, Min(length, t - libm.floorf(t / length) * length));

    public static quelnum MoveTowards(quelnum current, quelnum target, quelnum maxDelta)
    {
        var difference = target - current;
        return quelnum.Abs(difference) <= maxDelta ? target : current + Sign(difference) * maxDelta;
    }
}
