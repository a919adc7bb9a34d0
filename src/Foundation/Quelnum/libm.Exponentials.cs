namespace Quelnum;

public static partial class libm
{
    private static quelnum InverseLn2 => Raw(0x3fb8aa3b);

    public static quelnum expf(quelnum x)
    {
        var magnitude = x.RawValue & MagnitudeMask;
        if (magnitude >= 0x42aeac50)
        {
            if (x.IsNaN())
                return x;
            if (x.IsPositive() && magnitude >= 0x42b17218)
                return x * Raw(0x7f000000);
            if (x.IsNegative() && magnitude >= 0x42cff1b5)
                return quelnum.Zero;
        }
        if (magnitude <= 0x39000000)
            return quelnum.One + x;

        var k = 0;
        var hi = x;
        var lo = quelnum.Zero;
        if (magnitude >= 0x3eb17219) // ln 2 / 2
        {
            // the halves stand the wrong way round for rounding; the peer computes it so
            k = magnitude >= 0x3f851593
                ? (int)(InverseLn2 * x + (x.IsPositive() ? -Half : Half))
                : x.IsPositive() ? 1 : -1;
            hi = x - (quelnum)k * Raw(0x3f317200);
            lo = (quelnum)k * Raw(0x35bfbe8e);
            x = hi - lo;
        }

        var squared = x * x;
        var c = x - squared * (Raw(0x3e2aaa8f) + squared * Raw(0xbb355215));
        var y = quelnum.One + (x * c / (Two - c) - lo + hi);
        return k == 0 ? y : scalbnf(y, k);
    }

    public static quelnum logf(quelnum x)
    {
        if (IsSpecialLogarithm(x, out var special))
            return special;

        SplitLogarithm(x, out var k, out var f, out var s, out var r, out var halfSquare);
        return s * (halfSquare + r) + k * Raw(0x3717f7d1) - halfSquare + f + k * Raw(0x3f317180);
    }

    public static quelnum log2f(quelnum x)
    {
        if (IsSpecialLogarithm(x, out var special))
            return special;

        SplitLogarithm(x, out var k, out var f, out var s, out var r, out var halfSquare);
        var hi = Raw((f - halfSquare).RawValue & HighBits);
        var lo = f - hi - halfSquare + s * (halfSquare + r);
        var inverseLn2High = Raw(0x3fb8b000);
        var inverseLn2Low = Raw(0xb9389ad4);
        return (lo + hi) * inverseLn2Low + lo * inverseLn2High + hi * inverseLn2High + k;
    }

    private static bool IsSpecialLogarithm(quelnum x, out quelnum result)
    {
        result = x.IsZero() ? quelnum.NegativeInfinity
            : x.IsNegative() ? quelnum.NaN
            : x.IsFinite() ? quelnum.Zero
            : x;
        return x.IsZero() || x.IsNegative() || !x.IsFinite() || x.RawValue == quelnum.RawOne;
    }

    /// <summary>x = 2^k (1 + f) with 1 + f near 1, and the terms of ln(1 + f) that both logarithms share.</summary>
    private static void SplitLogarithm(
        quelnum x, out quelnum k, out quelnum f, out quelnum s, out quelnum r, out quelnum halfSquare)
    {
        var exponent = 0;
        if (x.RawExponent == 0)
        {
            x *= Raw(0x4c000000); // 2^25
            exponent = -25;
        }

        var shifted = x.RawValue + 0x004afb0d; // 1 - sqrt(2)/2
        k = (quelnum)(exponent + (int)(shifted >> 23) - 127);
        f = Raw((shifted & FractionMask) + 0x3f3504f3) - quelnum.One;
        s = f / (Two + f);
        var z = s * s;
        var w = z * z;
        var odd = w * (Raw(0x3eccce13) + w * Raw(0x3e789e26));
        var even = z * (Raw(0x3f2aaaaa) + w * Raw(0x3e91e9ee));
        r = even + odd;
        halfSquare = Half * f * f;
    }

    public static quelnum powf(quelnum x, quelnum y)
    {
        var magnitudeX = x.RawValue & MagnitudeMask;
        var magnitudeY = y.RawValue & MagnitudeMask;

        if (magnitudeY == 0 || x.RawValue == quelnum.RawOne)
            return quelnum.One;
        if (x.IsNaN() || y.IsNaN())
            return quelnum.NaN;
        if (y.IsInfinity())
        {
            if (magnitudeX == quelnum.RawOne)
                return quelnum.One;
            return magnitudeX > quelnum.RawOne == y.IsPositive() ? quelnum.PositiveInfinity : quelnum.Zero;
        }
        if (magnitudeY == quelnum.RawOne)
            return y.IsPositive() ? x : quelnum.One / x;
        if (y == Two)
            return x * x;
        if (y == Half && x.IsPositive())
            return sqrtf(x);

        var isInteger = truncf(y) == y;
        var isOdd = isInteger && magnitudeY < 0x4b800000 && ((int)y & 1) != 0;
        var magnitude = quelnum.Abs(x);

        if (magnitudeX is 0 or quelnum.RawPositiveInfinity or quelnum.RawOne)
        {
            if (x.RawValue == quelnum.RawMinusOne && !isInteger)
                return quelnum.NaN;
            var power = y.IsNegative() ? quelnum.One / magnitude : magnitude;
            return x.IsNegative() && isOdd ? -power : power;
        }
        if (x.IsNegative() && !isInteger)
            return quelnum.NaN;

        var sign = x.IsNegative() && isOdd ? quelnum.MinusOne : quelnum.One;
        var huge = Raw(0x7149f2ca);
        var tiny = Raw(0x0da24260);

        quelnum high, low; // log2(|x|) = high + low
        if (magnitudeY > 0x4d000000) // 2^27
        {
            if (magnitudeX < 0x3f7ffff8)
                return y.IsNegative() ? sign * huge * huge : sign * tiny * tiny;
            if (magnitudeX > 0x3f800007)
                return y.IsPositive() ? sign * huge * huge : sign * tiny * tiny;
            LogarithmNearOne(magnitude, out high, out low);
        }
        else
        {
            LogarithmInTwoParts(magnitude, out high, out low);
        }

        var highY = Raw(y.RawValue & HighBits);
        var productLow = (y - highY) * high + y * low;
        var productHigh = highY * high;
        var exponent = productLow + productHigh;

        var limit = Raw(0x43000000); // 128
        if (exponent > limit || (exponent == limit && productLow + Raw(0x3338aa3c) > exponent - productHigh))
            return sign * huge * huge;
        limit = Raw(0xc3160000); // -150
        if (exponent < limit || (exponent == limit && productLow <= exponent - productHigh))
            return sign * tiny * tiny;

        return sign * PowerOfTwo(exponent, productHigh, productLow);
    }

    private static void LogarithmNearOne(quelnum x, out quelnum high, out quelnum low)
    {
        var t = x - quelnum.One;
        var w = t * t * (Half - t * (Raw(0x3eaaaaab) - t * Raw(0x3e800000)));
        var u = Raw(0x3fb8aa00) * t;
        var v = t * Raw(0x36eca570) - w * InverseLn2;
        high = Raw((u + v).RawValue & HighBits);
        low = v - (high - u);
    }

    private static void LogarithmInTwoParts(quelnum x, out quelnum high, out quelnum low)
    {
        var n = 0;
        if (x.RawExponent == 0)
        {
            x *= Raw(0x4b800000); // 2^24
            n = -24;
        }
        n += x.RawExponent - 127;

        // bring x near 1 or near 1.5
        var bits = x.RawMantissa | quelnum.RawOne;
        var nearOneAndHalf = x.RawMantissa is > 0x1cc471 and < 0x5db3d7;
        if (x.RawMantissa >= 0x5db3d7)
        {
            n++;
            bits -= HiddenBit;
        }
        x = Raw(bits);
        var middle = nearOneAndHalf ? Raw(0x3fc00000) : quelnum.One;
        var middleLogarithmHigh = nearOneAndHalf ? Raw(0x3f15c000) : quelnum.Zero;
        var middleLogarithmLow = nearOneAndHalf ? Raw(0x35d1cfdc) : quelnum.Zero;

        var u = x - middle;
        var v = quelnum.One / (x + middle);
        var s = u * v;
        var sHigh = Raw(s.RawValue & HighBits);
        var tHigh = Raw((((bits >> 1) & HighBits) | 0x20000000) + 0x00400000 + (nearOneAndHalf ? 1u << 21 : 0));
        var tLow = x - (tHigh - middle);
        var sLow = v * (u - sHigh * tHigh - sHigh * tLow);

        var squared = s * s;
        var r = squared * squared * (Raw(0x3f19999a) + squared * (Raw(0x3edb6db7) + squared * (Raw(0x3eaaaaab)
            + squared * (Raw(0x3e8ba305) + squared * (Raw(0x3e6c3255) + squared * Raw(0x3e53f142))))));
        r += sLow * (sHigh + s);
        squared = sHigh * sHigh;
        var three = Raw(0x40400000);
        tHigh = Raw((three + squared + r).RawValue & HighBits);
        tLow = r - (tHigh - three - squared);

        u = sHigh * tHigh;
        v = sLow * tHigh + tLow * s;
        var pHigh = Raw((u + v).RawValue & HighBits);
        var pLow = v - (pHigh - u);
        var zHigh = Raw(0x3f764000) * pHigh;
        var zLow = Raw(0xb8f623c6) * pHigh + pLow * Raw(0x3f76384f) + middleLogarithmLow;

        var t = (quelnum)n;
        high = Raw((zHigh + zLow + middleLogarithmHigh + t).RawValue & HighBits);
        low = zLow - (high - t - middleLogarithmHigh - zHigh);
    }

    private static quelnum PowerOfTwo(quelnum exponent, quelnum high, quelnum low)
    {
        var n = 0;
        if (quelnum.Abs(exponent) > Half)
        {
            var shift = exponent.RawExponent - 127;
            var rounded = exponent.RawValue + (HiddenBit >> (shift + 1));
            shift = (int)((rounded & MagnitudeMask) >> 23) - 127;
            n = (int)(((rounded & FractionMask) | HiddenBit) >> (23 - shift));
            if (exponent.IsNegative())
                n = -n;
            high -= Raw(rounded & ~(FractionMask >> shift));
        }

        var t = Raw((low + high).RawValue & 0xffff8000);
        var u = t * Raw(0x3f317200);
        var v = (low - (t - high)) * Raw(0x3f317218) + t * Raw(0x35bfbe8c);
        var z = u + v;
        var w = v - (z - u);
        t = z * z;
        var c = z - t * (Raw(0x3e2aaaab) + t * (Raw(0xbb360b61) + t * (Raw(0x388ab355)
            + t * (Raw(0xb5ddea0e) + t * Raw(0x3331bb4c)))));
        var r = z * c / (c - Two) - (w + z * w);
        z = quelnum.One - (r - z);

        var bits = (int)z.RawValue + (n << 23);
        return bits >> 23 <= 0 ? scalbnf(z, n) : Raw((uint)bits);
    }
}
