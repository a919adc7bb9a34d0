/*
 * Computes sums, products, quotients, square roots and remainders on raw 32-bit patterns, as a
 * reference for the fast quelnum operators. Each operation first settles NaN, infinity and zero,
 * then turns its operands into a signed BigInteger times a power of two, works on those, and hands
 * the result to Encode. The helpers Exponent and Significand satisfy value = Significand *
 * 2^Exponent, and Normal keeps that product while widening subnormals to 24 bits. The order of the
 * special-case tests decides which NaN comes back.
 */
using System.Numerics;

namespace Quelnum;

/// <summary>
/// The arithmetic once more, slowly: whole numbers of any size, scaled by powers of two, cut off once at the end.
/// </summary>
internal static class SlowQuelnum
{
    public static uint Add(uint a, uint b)
    {
        // The later tests look at a alone and need it to hold the larger exponent field.
        if (Field(a) < Field(b))
            (a, b) = (b, a);
        if (Field(a) == 255)
            return Field(b) != 255 || a == b ? a : quelnum.RawNaN;
        // At a distance of 25 the smaller number can still count: 1 - 2^-25 gives 0x3f7fffff. From
        // 26 on it is dropped.
        if (Field(a) - Field(b) > 25)
            return a;

        // the smaller number is floored 6 bits below the larger one's last place
        var place = Exponent(a) - 6;
        // For 1 plus 0x33fe0000 the small term is 63.5 units of 2^-29, floored to 63 and then lost
        // in Encode; its negative floors to -64, a full last place when added to -1. Passing false
        // makes a cancelled sum plus zero.
        return Encode(Floor(Significand(a), Exponent(a) - place) + Floor(Significand(b), Exponent(b) - place), place, false);
    }

    public static uint Multiply(uint a, uint b)
    {
        var negative = ((a ^ b) & quelnum.SignMask) != 0;
        if (Field(a) == 255 && !IsInfinity(a))
            return a;
        if (IsZero(a) || IsInfinity(a))
            if (IsZero(a) ? Field(b) == 255 : IsZero(b) || !IsInfinity(b) && Field(b) == 255)
                return quelnum.RawNaN;
        if (Field(b) == 255 && !IsInfinity(b))
            return b;
        if (IsInfinity(a) || IsInfinity(b))
            return Signed(quelnum.RawPositiveInfinity, negative);

        var (x, xPlace) = Normal(a);
        var (y, yPlace) = Normal(b);
        // Flooring the signed product before Encode pushes negative results away from zero: 3 *
        // 0.1 gives 20132659.5, which becomes 20132659, but -3 * 0.1 becomes -20132660. A zero
        // BigInteger has no sign, hence the separate flag.
        return Encode(Floor(x * y, -23), xPlace + yPlace + 23, negative);
    }

    public static uint Divide(uint a, uint b)
    {
        var negative = ((a ^ b) & quelnum.SignMask) != 0;
        var isNaN = Field(a) == 255 && !IsInfinity(a) || Field(b) == 255 && !IsInfinity(b);
        if (isNaN || IsInfinity(a) && !IsZero(b) || IsZero(a) && IsZero(b))
            return quelnum.RawNaN;
        if (IsInfinity(a))
            return a;
        if (IsZero(a))
            return Signed(0, negative);
        if (IsInfinity(b) || IsZero(b))
            return Signed(quelnum.RawPositiveInfinity, negative);

        var (x, xPlace) = Normal(a);
        var (y, yPlace) = Normal(b);
        // BigInteger.Divide cuts toward zero. If x < y the quotient has just 23 bits and Encode
        // shifts in a zero, so 5 / 7 ends in 6c, not 6d.
        return Encode(BigInteger.Divide(x << 23, y), xPlace - yPlace - 23, negative);
    }

    public static uint SquareRoot(uint a)
    {
        if (IsZero(a) || a == quelnum.RawPositiveInfinity)
            return a;
        // As unsigned numbers, NaNs and patterns with the sign bit set both lie above infinity;
        // minus zero has already returned.
        if (a >= quelnum.RawPositiveInfinity)
            return quelnum.RawNaN;

        // 2 bits more than the result keeps, and the nearest of the two neighbours
        var (x, place) = Normal(a);
        // An odd place takes one more bit so that place - shift is even and can be halved exactly.
        // For 4, place is -21 and shift 61, giving root 2^42 and the result 2.
        var shift = 60 + (place & 1);
        var square = x << shift;
        var root = BigInteger.Zero;
        for (var bit = BigInteger.One << 45; !bit.IsZero; bit >>= 1)
            if ((root + bit) * (root + bit) <= square)
                root += bit;
        var surplus = (int)root.GetBitLength() - 24;
        return Encode((root >> surplus) + ((root >> (surplus - 1)) & 1), (place - shift) / 2 + surplus, false);
    }

    public static uint Remainder(uint a, uint b)
    {
        if (Field(a) == 255 || IsZero(b) || Field(b) == 255 && !IsInfinity(b))
            return quelnum.RawNaN;
        if (IsInfinity(b) || (a & 0x7fffffff) < (b & 0x7fffffff))
            return a;
        var place = Exponent(b);
        // |a| >= |b| here, so the shift is never negative. The result is exact and takes the
        // dividend's sign.
        var rest = BigInteger.Remainder(Significand(a) << (Exponent(a) - place), Significand(b));
        return Encode(rest, place, false);
    }

    private static int Field(uint x) => (int)(x >> 23) & 255;
    private static bool IsZero(uint x) => x << 1 == 0;
    private static bool IsInfinity(uint x) => x << 1 == quelnum.RawPositiveInfinity << 1;
    private static uint Signed(uint x, bool negative) => negative ? x | quelnum.SignMask : x;

    /// <summary>
    /// Subnormals (field 0) share the exponent of field 1, which is -149; 1.0 is 0x800000 * 2^-23.
    /// </summary>
    private static int Exponent(uint x) => int.Max(Field(x), 1) - 150;

    private static BigInteger Significand(uint x)
    {
        BigInteger magnitude = (x & 0x7fffff) + (Field(x) == 0 ? 0 : 0x800000u);
        return x >> 31 == 0 ? magnitude : -magnitude;
    }

    private static (BigInteger significand, int place) Normal(uint x)
    {
        var shift = 24 - (int)BigInteger.Abs(Significand(x)).GetBitLength();
        return (Significand(x) << shift, Exponent(x) - shift);
    }

    // an arithmetic shift of a BigInteger rounds toward minus infinity
    private static BigInteger Floor(BigInteger x, int leftShift) => leftShift >= 0 ? x << leftShift : x >> -leftShift;

    /// <summary>The number x times 2^place, cut to 24 significant bits or to the subnormals' last place.</summary>
    private static uint Encode(BigInteger x, int place, bool negativeZero)
    {
        if (x.IsZero)
            return Signed(0, negativeZero);
        var magnitude = BigInteger.Abs(x);
        // The second bound stops the last place from going below 2^-149: halving 2^-126 arrives
        // with place -150, loses one bit and becomes the subnormal 0x00400000.
        var surplus = int.Max((int)magnitude.GetBitLength() - 24, -149 - place);
        var significand = (uint)Floor(magnitude, -surplus);
        var field = place + surplus + 150;
        var bits = significand < 0x800000 ? significand : field >= 255 ? quelnum.RawPositiveInfinity : (uint)field << 23 | significand & 0x7fffff;
        return Signed(bits, x.Sign < 0);
    }
}
