using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Quelnum;

/// <summary>
/// Math functions over quelnum. Each operation in them is a quelnum operation in the order written, so no expression
/// may be regrouped or simplified.
/// </summary>
/// <remarks>
/// Apart from the sine family the algorithms are those of fdlibm:
/// Copyright (C) 1993 by Sun Microsystems, Inc. All rights reserved.
/// Developed at SunPro, a Sun Microsystems, Inc. business.
/// Permission to use, copy, modify, and distribute this software is freely granted, provided that this notice is
/// preserved.
/// </remarks>
[SuppressMessage("Style", "IDE1006", Justification = "The functions keep the names of the C library")]
public static partial class libm
{
    private const uint SignMask = quelnum.SignMask;
    private const uint MagnitudeMask = 0x7fffffff;
    private const uint FractionMask = 0x007fffff;
    private const uint HiddenBit = 0x00800000;
    private const uint HighBits = 0xfffff000;

    public static readonly quelnum pi = Raw(0x40490fdb);
    public static readonly quelnum half_pi = Raw(0x3fc90fdb);
    public static readonly quelnum two_pi = Raw(0x40c90fdb);
    public static readonly quelnum pi_over_4 = Raw(0x3f490fdb);
    public static readonly quelnum pi_times_3_over_4 = Raw(0x4016cbe4);

    private static quelnum Raw(uint bits) => quelnum.FromRaw(bits);

    private static quelnum Half => Raw(0x3f000000);
    private static quelnum Two => Raw(0x40000000);

    /// <summary>Correctly rounded, in contrast to the arithmetic.</summary>
    public static quelnum sqrtf(quelnum x)
    {
        if (!x.IsFinite())
            return x.IsPositiveInfinity() ? x : quelnum.NaN;
        if (x.IsZero())
            return x;
        if (x.IsNegative())
            return quelnum.NaN;

        // with an even power of two taken out, a number from 1 to 4 in units of 2^-30 is left
        var significand = Significand(x, out var exponent);
        var number = (ulong)significand << (8 - (exponent & 1));

        // An estimate of 1/sqrt to 8 bits; its error e = 1 - number * estimate^2 corrects the root by 1 + e/2 + 3e^2/8.
        ulong estimate = _reciprocalRoots[(number >> 23) - 128];
        var error = (long)((1UL << 62) - number * (estimate * estimate)) >> 30;
        var correction = (error >> 1) + ((error * error >> 32) * 3 >> 3);
        var approximation = (long)(number * estimate >> 14);
        approximation += approximation * correction >> 32;

        // rounded, with a little more than the possible error on top, the root is right or one too large
        var root = (ulong)(approximation + 0x180) >> 9;
        var twiceMiddle = 2 * root - 1;
        root -= ((number << 18) - twiceMiddle * twiceMiddle) >> 63;
        return Raw((uint)((((exponent + quelnum.ExponentBias) >> 1) - 1) << 23) + (uint)root);
    }

    // 2^16 / sqrt for the middle of each 128th from 1 to 4
    private static readonly ushort[] _reciprocalRoots = CreateReciprocalRoots();

    private static ushort[] CreateReciprocalRoots()
    {
        var roots = new ushort[3 * 128];
        ulong root = ushort.MaxValue;
        for (var i = 0; i < roots.Length; i++)
        {
            while (root * root * (ulong)(2 * i + 257) > 1UL << 40)
                root--;
            roots[i] = (ushort)root;
        }
        return roots;
    }

    public static quelnum floorf(quelnum x)
    {
        int exponent = x.RawExponent;
        if (exponent >= 150)
            return x;
        if (exponent < 127)
            return x.IsPositive() ? quelnum.Zero : x.IsZero() ? x : quelnum.MinusOne;

        var mask = FractionMask >> (exponent - 127);
        return (x.RawValue & mask) == 0 ? x : Raw((x.RawValue + (x.IsNegative() ? mask : 0)) & ~mask);
    }

    public static quelnum ceilf(quelnum x)
    {
        int exponent = x.RawExponent;
        if (exponent >= 150)
            return x;
        if (exponent < 127)
            return x.IsNegative() ? Raw(SignMask) : x.IsZero() ? x : quelnum.One;

        var mask = FractionMask >> (exponent - 127);
        return (x.RawValue & mask) == 0 ? x : Raw((x.RawValue + (x.IsPositive() ? mask : 0)) & ~mask);
    }

    public static quelnum truncf(quelnum x)
    {
        int exponent = x.RawExponent;
        if (exponent >= 150)
            return x;
        return Raw(x.RawValue & (exponent < 127 ? SignMask : ~(FractionMask >> (exponent - 127))));
    }

    public static quelnum roundf(quelnum x)
    {
        int exponent = x.RawExponent;
        if (exponent >= 150)
            return x;
        if (exponent < 126)
            return quelnum.Zero;

        var integerSpacing = Raw(0x4b000000); // 2^23: adding it cuts off the fraction
        var magnitude = quelnum.Abs(x);
        var difference = magnitude + integerSpacing - integerSpacing - magnitude;
        var rounded = difference + magnitude;
        if (difference > Half)
            rounded += quelnum.MinusOne;
        else if (difference <= -Half)
            rounded += quelnum.One;
        return Raw(rounded.RawValue + (x.RawValue & SignMask));
    }

    public static quelnum fmodf(quelnum x, quelnum y)
    {
        if (y.IsZero() || !x.IsFinite() || y.IsNaN())
            return x * y / (x * y);

        var magnitudeX = x.RawValue & MagnitudeMask;
        var magnitudeY = y.RawValue & MagnitudeMask;
        if (magnitudeX < magnitudeY)
            return x;

        ulong rest = Significand(x, out var exponentX);
        var divisor = Significand(y, out var exponentY);

        // a remainder of 24 bits leaves room for 40 more digits of the quotient at a time
        var digits = exponentX - exponentY;
        for (; digits > 40; digits -= 40)
            rest = (rest << 40) % divisor;
        rest = (rest << digits) % divisor;

        return rest == 0 ? quelnum.Zero : Assemble(x.RawValue & SignMask, (uint)rest, exponentY);
    }

    /// <summary>The remainder by the nearest integral quotient, ties to even.</summary>
    public static quelnum remainderf(quelnum x, quelnum y)
    {
        remquof(x, y, out var remainder, out _);
        return remainder;
    }

    public static void remquof(quelnum x, quelnum y, out quelnum remainder, out int quotient)
    {
        quotient = 0;
        if (y.IsZero() || y.IsNaN() || !x.IsFinite())
        {
            remainder = x * y / (x * y);
            return;
        }
        remainder = x;
        if (x.IsZero())
            return;

        var rest = Significand(x, out var exponentX);
        var divisor = Significand(y, out var exponentY);
        if (exponentX + 1 < exponentY)
            return;

        uint bits = 0;
        if (exponentX >= exponentY)
        {
            for (; exponentX > exponentY; exponentX--)
            {
                if (rest >= divisor)
                {
                    rest -= divisor;
                    bits++;
                }
                rest <<= 1;
                bits <<= 1;
            }
            if (rest >= divisor)
            {
                rest -= divisor;
                bits++;
            }
        }

        var magnitude = rest == 0 ? quelnum.Zero : Assemble(0, rest, exponentX);
        var magnitudeY = quelnum.Abs(y);
        var doubled = Two * magnitude;
        if (doubled > magnitudeY || (doubled == magnitudeY && (bits & 1) != 0))
        {
            magnitude -= magnitudeY;
            bits++;
        }

        quotient = (int)(bits & MagnitudeMask);
        if (x.IsNegative() != y.IsNegative())
            quotient = -quotient;
        remainder = x.IsNegative() ? -magnitude : magnitude;
    }

    public static quelnum scalbnf(quelnum x, int n)
    {
        if (n > 127)
        {
            var large = Raw(0x7f000000); // 2^127
            x *= large;
            n -= 127;
            if (n > 127)
            {
                x *= large;
                n = int.Min(n - 127, 127);
            }
        }
        else if (n < -126)
        {
            var small = Raw(0x0c800000); // 2^-102
            x *= small;
            n += 102;
            if (n < -126)
            {
                x *= small;
                n = int.Max(n + 102, -126);
            }
        }
        return x * Raw((uint)(127 + n) << 23);
    }

    public static quelnum hypotf(quelnum x, quelnum y)
    {
        var a = Raw(uint.Max(x.RawValue & MagnitudeMask, y.RawValue & MagnitudeMask));
        var b = Raw(uint.Min(x.RawValue & MagnitudeMask, y.RawValue & MagnitudeMask));

        if (!a.IsFinite())
            return a.IsInfinity() || b.IsInfinity() ? quelnum.PositiveInfinity : a + b;
        if (a.RawValue - b.RawValue > 0x0f000000) // a / b > 2^30
            return a + b;

        var scale = 0;
        if (a.RawValue > 0x58800000) // 2^50
            scale = 68;
        else if (b.RawValue < 0x26800000) // 2^-50
            scale = b.RawExponent == 0 ? -126 : -68;
        if (scale != 0)
        {
            var factor = Raw((uint)(127 - scale) << 23);
            a *= factor;
            b *= factor;
        }

        var difference = a - b;
        quelnum root;
        if (difference > b)
        {
            var high = Raw(a.RawValue & HighBits);
            var low = a - high;
            root = sqrtf(high * high - (b * -b - low * (a + high)));
        }
        else
        {
            a += a;
            var highB = Raw(b.RawValue & HighBits);
            var lowB = b - highB;
            var highA = Raw(a.RawValue & HighBits);
            var lowA = a - highA;
            root = sqrtf(highA * highB - (difference * -difference - (highA * lowB + lowA * b)));
        }
        return scale == 0 ? root : Raw((uint)(127 + scale) << 23) * root;
    }

    /// <summary>The significand with its highest bit at bit 23; subnormals get an exponent below 1.</summary>
    private static uint Significand(quelnum x, out int exponent)
    {
        exponent = x.RawExponent;
        if (exponent != 0)
            return x.RawMantissa | HiddenBit;

        var shift = BitOperations.LeadingZeroCount(x.RawMantissa) - 8;
        exponent = 1 - shift;
        return x.RawMantissa << shift;
    }

    private static quelnum Assemble(uint sign, uint significand, int exponent)
    {
        var shift = BitOperations.LeadingZeroCount(significand) - 8;
        significand <<= shift;
        exponent -= shift;
        return Raw(sign | (exponent >= 1
            ? (significand - HiddenBit) | ((uint)exponent << 23)
            : significand >> (1 - exponent)));
    }
}
