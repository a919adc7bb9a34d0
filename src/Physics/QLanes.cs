/*
 * Does arithmetic on eight numbers at a time by working on their raw bits with integer
 * instructions. Each quick operation first checks its lanes with IsAnyOutside and hands all eight
 * to a loop over quelnum's own operators when one does not fit. Comparisons give masks, which the
 * bitwise operators combine and Select applies. Divisor holds the part of a division that depends
 * on the divisor alone. Both ways must agree to the last bit, or results would depend on the
 * processor and on neighbouring lanes.
 */
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;
using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// Eight quelnums computed side by side, each with exactly the bits that quelnum's own operator gives. The quick way
/// takes zeros and numbers of a sensible size; when any lane holds another one, or the processor lacks the instructions,
/// the operation runs number by number.
/// </summary>
internal struct QLanes(Vector256<uint> bits)
{
    public const int Count = 8;

    private const uint SignMask = 0x80000000;
    private const uint SizeMask = 0x7fffffff;
    private const uint FractionMask = 0x007fffff;
    /// <summary>
    /// The leading one that a normal number does not store. It is also one step of the exponent
    /// field, which several operations below use to carry into the exponent.
    /// </summary>
    private const uint HiddenBit = 0x00800000;

    // sizes between which a sum, and a product or quotient, neither overflows nor becomes subnormal
    private const uint SmallestAddend = 0x10000000;
    private const uint LargestAddend = 0x7effffff;
    private const uint SmallestFactor = 0x20800000;
    /// <summary>
    /// These limits keep the exponent field from 1 to 254, as normal numbers need: the largest
    /// product reaches 190 + 190 - 127 + 1 = 254, the smallest quotient 65 - 190 + 126 = 1.
    /// </summary>
    private const uint LargestFactor = 0x5f7fffff;

    /// <summary>
    /// Holds a quelnum's raw bits in each lane, or a mask with a lane's bits all set or all clear.
    /// </summary>
    private Vector256<uint> _bits = bits;

    public QLanes(quelnum value) : this(Vector256.Create(value.RawValue))
    {
    }

    public quelnum this[int lane]
    {
        // The lane is not checked: only 0 to 7 lie within the vector.
        readonly get => Unsafe.Add(ref Unsafe.As<Vector256<uint>, quelnum>(ref Unsafe.AsRef(in _bits)), lane);
        set => Unsafe.Add(ref Unsafe.As<Vector256<uint>, quelnum>(ref _bits), lane) = value;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator -(QLanes a) => new(a._bits ^ Vector256.Create(SignMask));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator -(QLanes a, QLanes b) => a + -b;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator +(QLanes a, QLanes b)
    {
        // Only the larger size is checked. A smaller one that is zero or subnormal then lies more
        // than 26 exponent steps below and is dropped by the test of the distance.
        var sizeA = a._bits & Vector256.Create(SizeMask);
        var sizeB = b._bits & Vector256.Create(SizeMask);
        var largeSize = Vector256.Max(sizeA, sizeB);
        if (!Avx2.IsSupported || IsAnyOutside(largeSize, largeSize, SmallestAddend, LargestAddend))
            return AddOneByOne(a, b);

        var swap = Vector256.GreaterThan(sizeB.AsInt32(), sizeA.AsInt32()).AsUInt32();
        var large = Vector256.ConditionalSelect(swap, b._bits, a._bits);
        var small = Vector256.ConditionalSelect(swap, a._bits, b._bits);
        var exponent = largeSize >>> 23;
        var distance = exponent - (Vector256.Min(sizeA, sizeB) >>> 23);

        // the smaller number loses its low bits toward minus infinity
        var largeSign = (large.AsInt32() >> 31).AsUInt32();
        var smallSign = (small.AsInt32() >> 31).AsUInt32();
        var addend = (SignificandTimes64(small) ^ smallSign) - smallSign;
        addend = Avx2.ShiftRightArithmeticVariable(addend.AsInt32(), distance).AsUInt32();
        // From a distance of 26 on, the addend is dropped altogether, even where flooring a
        // negative one would have left -1.
        addend &= Vector256.LessThan(distance.AsInt32(), Vector256.Create(26)).AsUInt32();
        var sum = SignificandTimes64(large) + ((addend ^ largeSign) - largeSign);

        var zeros = LeadingZeroCount(sum);
        // The leading one is shifted to the top and then down to bit 23, where it adds one to the
        // exponent. For 1 - 0.5 the sum is 2^29 - 2^28 = 2^28 with 3 leading zeros, so the field
        // is 127 + 1 - 3 = 125, and the leading one makes it 126, which stands for 0.5.
        var size = (Avx2.ShiftLeftLogicalVariable(sum, zeros) >>> 8) + ((exponent + Vector256<uint>.One - zeros) << 23);
        // Zero needs two tests: numbers that cancel leave a sum of zero, while two zeros still
        // carry the hidden bits that SignificandTimes64 sets. Either way the sign is cleared too.
        var isZero = Vector256.Equals(Vector256.Min(sum, largeSize), Vector256<uint>.Zero);
        return new QLanes(Vector256.AndNot((large & Vector256.Create(SignMask)) | size, isZero));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator *(QLanes a, QLanes b)
    {
        var sizeA = a._bits & Vector256.Create(SizeMask);
        var sizeB = b._bits & Vector256.Create(SizeMask);
        var smaller = Vector256.Min(sizeA, sizeB);
        if (!Avx2.IsSupported || IsAnyOutside(smaller, Vector256.Max(sizeA, sizeB), SmallestFactor, LargestFactor))
            return MultiplyOneByOne(a, b);

        // 2^9 times the product of the significands, so that the bits to keep fill the upper half;
        // a negative product is floored, so its magnitude is rounded up
        var sign = a._bits ^ b._bits;
        var roundUp = (sign.AsInt32() >> 31).AsUInt32() & Vector256.Create(0xfffffe00);
        var left = (a._bits << 8) | Vector256.Create(SignMask);
        var right = ((b._bits << 1) & Vector256.Create(FractionMask << 1)) | Vector256.Create(HiddenBit << 1);
        var even = Avx2.Multiply(left, right) + (roundUp.AsUInt64() & Vector256.Create(0xffffffffUL));
        var odd = Avx2.Multiply((left.AsUInt64() >>> 32).AsUInt32(), (right.AsUInt64() >>> 32).AsUInt32()) + (roundUp.AsUInt64() >>> 32);
        var product = UpperHalves(even, odd);

        // a product of 2 or more is halved and its exponent raised
        product = Vector256.Min(product, (product >>> 1) + Vector256.Create(HiddenBit));
        // The product still holds its hidden bit, which adds one to the exponent, hence 128 and
        // not 127. For 1.5 * 1.5 the product 2.25 is halved to 1.125 and gains a step: 127 + 127 -
        // 128 + 2 = 128, which stands for 2 * 1.125.
        var size = (sizeA & Vector256.Create(~FractionMask)) + (sizeB & Vector256.Create(~FractionMask)) + (product - Vector256.Create(128u << 23));
        size = Vector256.AndNot(size, Vector256.Equals(smaller, Vector256<uint>.Zero));
        return new QLanes((sign & Vector256.Create(SignMask)) | size);
    }

    public static QLanes operator /(QLanes a, QLanes b) => a / new Divisor(b);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator /(QLanes a, in Divisor b)
    {
        var sizeA = a._bits & Vector256.Create(SizeMask);
        if (!b.isQuick || IsAnyOutside(sizeA, sizeA, SmallestFactor, LargestFactor))
            return DivideOneByOne(a, b.value);

        // the estimate is at most one too small
        var dividend = (sizeA & Vector256.Create(FractionMask)) | Vector256.Create(HiddenBit);
        var quotient = MultiplyUpper(dividend << 1, b.reciprocal);
        // Both terms overflow 32 bits, but their true difference is less than two divisors, so the
        // low 32 bits give it exactly.
        var rest = (dividend << 23) - quotient * b.significand;
        quotient -= Vector256.GreaterThanOrEqual(rest.AsInt32(), b.significand.AsInt32()).AsUInt32();

        // a quotient below 1 is doubled and its exponent lowered
        quotient = Vector256.Min(quotient, (quotient << 1) - Vector256.Create(HiddenBit));
        // The hidden bit of a quotient of 1 or more lifts 126 to 127. For 1 / 1.5 the quotient
        // 0.667 becomes 1.333 less its hidden bit, so the field stays at 127 - 127 + 126 = 126,
        // which stands for 0.5 * 1.333.
        var size = (sizeA & Vector256.Create(~FractionMask)) - b.exponent + (quotient + Vector256.Create(126u << 23));
        size = Vector256.AndNot(size, Vector256.Equals(sizeA, Vector256<uint>.Zero));
        return new QLanes(((a._bits ^ b.value._bits) & Vector256.Create(SignMask)) | size);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes Sqrt(QLanes a)
    {
        // Zeros pass and are cleared at the end. A negative number, minus zero, a subnormal, an
        // infinity or a NaN in any lane sends all eight to libm.sqrtf.
        if (!Avx2.IsSupported || IsAnyOutside(a._bits, a._bits, HiddenBit, quelnum.RawMaxValue) || IsAnyNegative(a))
            return SqrtOneByOne(a);

        // the significand as a number from 1 to 4 in steps of 2^-30, so that the exponent is even
        var isOdd = Vector256.Equals(a._bits & Vector256.Create(HiddenBit), Vector256<uint>.Zero);
        var significand = (a._bits & Vector256.Create(FractionMask)) | Vector256.Create(HiddenBit);
        significand = Vector256.ConditionalSelect(isOdd, significand << 1, significand);
        var value = significand << 7;

        // the root's reciprocal to 14 bits by a parabola for each eighth, then one step of Newton's method on the root
        var segment = a._bits >>> 20;
        var within = (a._bits >>> 5) & Vector256.Create(0x7fffu);
        var c0 = Vector256.ConditionalSelect(isOdd,
            Avx2.PermuteVar8x32(Vector256.Create(46340u, 43690, 41448, 39519, 37837, 36353, 35030, 33843), segment),
            Avx2.PermuteVar8x32(Vector256.Create(65535u, 61787, 58617, 55889, 53510, 51410, 49540, 47861), segment));
        var c1 = Vector256.ConditionalSelect(isOdd,
            Avx2.PermuteVar8x32(Vector256.Create(2883u, 2418, 2066, 1792, 1573, 1396, 1249, 1126), segment),
            Avx2.PermuteVar8x32(Vector256.Create(4077u, 3420, 2922, 2534, 2225, 1974, 1766, 1593), segment));
        var c2 = Vector256.ConditionalSelect(isOdd,
            Avx2.PermuteVar8x32(Vector256.Create(234u, 177, 138, 110, 89, 73, 61, 52), segment),
            Avx2.PermuteVar8x32(Vector256.Create(331u, 250, 195, 155, 126, 104, 87, 74), segment));
        var estimate = c0 - ((within * (c1 - ((within * c2) >>> 15))) >>> 15);
        var correction = Vector256.Create(3u << 30) - MultiplyUpper(value, estimate * estimate);
        var root = MultiplyUpper(MultiplyUpper(value, estimate << 16), correction) >>> 6;

        // rounded to nearest: at most one too small so far
        var rest = (significand << 23) - root * root;
        // (root + 1/2)^2 is root^2 + root + 1/4, so a rest greater than root means that the next
        // number up is nearer.
        root -= Vector256.GreaterThan(rest.AsInt32(), root.AsInt32()).AsUInt32();

        // Halves the exponent; the constant is half the bias, in place. 4.0 has field 129, and
        // (129 + 127) / 2 = 128 is the field of 2.0. The root brings its own hidden bit, which is
        // taken off below.
        var exponent = ((a._bits >>> 1) + Vector256.Create(0x1fc00000u)) & Vector256.Create(~FractionMask);
        return new QLanes(Vector256.AndNot(root + exponent - Vector256.Create(HiddenBit), Vector256.Equals(a._bits, Vector256<uint>.Zero)));
    }

    /// <summary>Quick up to a quarter turn.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void SinCos(QLanes a, out QLanes sin, out QLanes cos)
    {
        // The cosine is taken as the sine of a + half_pi, so one formula serves both, and the
        // shifted angle must not pass pi.
        var shifted = a + new QLanes(libm.half_pi);
        if (!Avx2.IsSupported || IsAnyNegative(a) || IsAnyOutside(a._bits, shifted._bits, SmallestFactor, libm.pi.RawValue))
        {
            SinCosOneByOne(a, out sin, out cos);
            return;
        }

        var pi = new QLanes(libm.pi);
        var fivePiSquared = new QLanes(quelnum.FromRaw(0x42456460));
        // With p = a * (pi - a) the sine is 16p / (5 pi^2 - 4p), an approximation that meets the
        // true sine at 0, pi/6 and pi/2. For pi/6, p is 5 pi^2 / 36, and the result is (80 / 36) /
        // (160 / 36) = 0.5.
        var product = a * (pi - a);
        var shiftedProduct = shifted * (pi - shifted);
        sin = Scale(product, 4) / (fivePiSquared - Scale(product, 2));
        cos = Scale(shiftedProduct, 4) / (fivePiSquared - Scale(shiftedProduct, 2));
    }

    /// <summary>The whole numbers, cut toward zero, in a lane. Only for numbers below 2^24.</summary>
    public static Vector256<int> ToInt32(QLanes a)
    {
        if (!Avx2.IsSupported)
            return ToInt32OneByOne(a);
        var significand = (a._bits & Vector256.Create(FractionMask)) | Vector256.Create(HiddenBit);
        // A number is its significand times 2^(field - 150): 5.0 has field 129, so a shift by 21
        // leaves 5. Numbers below 1 are shifted by 24 or more, which leaves zero.
        var places = Vector256.Create(150u) - ((a._bits & Vector256.Create(SizeMask)) >>> 23);
        var size = Avx2.ShiftRightLogicalVariable(significand, places).AsInt32();
        var sign = a._bits.AsInt32() >> 31;
        return (size ^ sign) - sign;
    }

    public static QLanes Abs(QLanes a) => new(a._bits & Vector256.Create(SizeMask));

    /// <summary>Multiplies by a power of two, which is exact. Not for numbers near the ends of the range.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes Scale(QLanes a, int exponent) =>
        new(Vector256.AndNot(a._bits + Vector256.Create((uint)exponent << 23), Vector256.Equals(a._bits << 1, Vector256<uint>.Zero)));

    // Comparisons set all bits of a lane where they hold, which is nowhere beside a NaN.

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes operator >(QLanes a, QLanes b)
    {
        var sizeA = a._bits & Vector256.Create(SizeMask);
        var sizeB = b._bits & Vector256.Create(SizeMask);
        var isGreater = Vector256.GreaterThan(GetOrderingKey(a._bits, sizeA), GetOrderingKey(b._bits, sizeB)).AsUInt32();
        var isNaN = Vector256.GreaterThan(Vector256.Max(sizeA, sizeB).AsInt32(), Vector256.Create((int)quelnum.RawPositiveInfinity)).AsUInt32();
        return new QLanes(Vector256.AndNot(isGreater, isNaN));
    }

    public static QLanes operator <(QLanes a, QLanes b) => b > a;
    /// <summary>
    /// Where the two are equal or either is a NaN, b is taken.
    /// </summary>
    public static QLanes Min(QLanes a, QLanes b) => Select(a < b, a, b);

    public static QLanes operator &(QLanes a, QLanes b) => new(a._bits & b._bits);
    public static QLanes operator |(QLanes a, QLanes b) => new(a._bits | b._bits);
    public static QLanes operator ~(QLanes a) => new(~a._bits);
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static QLanes Select(QLanes condition, QLanes a, QLanes b) => new(Vector256.ConditionalSelect(condition._bits, a._bits, b._bits));
    /// <summary>
    /// The size must not be negative: its sign bit would stay set whatever the sign operand holds.
    /// </summary>
    public static QLanes CopySign(QLanes size, QLanes sign) => new(size._bits | (sign._bits & Vector256.Create(SignMask)));
    /// <summary>
    /// True when no bit is set in any lane, so for a mask, when its condition holds in no lane.
    /// </summary>
    public readonly bool isNowhere => _bits == Vector256<uint>.Zero;

    private static Vector256<int> GetOrderingKey(Vector256<uint> bits, Vector256<uint> size)
    {
        // Turns sign and size into a signed integer that sorts as the numbers do: -1.0 becomes
        // -0x3f800000, and both zeros become 0, so neither is greater.
        var sign = bits.AsInt32() >> 31;
        return (size.AsInt32() ^ sign) - sign;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> SignificandTimes64(Vector256<uint> bits) =>
        ((bits << 6) & Vector256.Create(FractionMask << 6)) | Vector256.Create(HiddenBit << 6);

    /// <summary>Whether a lane's smallest size, unless it is zero, or its largest one lies outside the limits.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool IsAnyOutside(Vector256<uint> smallest, Vector256<uint> largest, uint min, uint max)
    {
        // Masking with the size itself turns a zero into no hit, so zeros pass as in range. A
        // caller that cannot take them has to test for them apart.
        var tooSmall = Vector256.LessThan(smallest.AsInt32(), Vector256.Create((int)min)).AsUInt32() & smallest;
        var tooLarge = Vector256.GreaterThan(largest.AsInt32(), Vector256.Create((int)max)).AsUInt32();
        return (tooSmall | tooLarge) != Vector256<uint>.Zero;
    }

    private static bool IsAnyNegative(QLanes a) => Vector256.ExtractMostSignificantBits(a._bits) != 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> MultiplyUpper(Vector256<uint> a, Vector256<uint> b) => UpperHalves(
        Avx2.Multiply(a, b),
        Avx2.Multiply((a.AsUInt64() >>> 32).AsUInt32(), (b.AsUInt64() >>> 32).AsUInt32()));

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> UpperHalves(Vector256<ulong> even, Vector256<ulong> odd) =>
        Avx2.Blend((even >>> 32).AsUInt32(), odd.AsUInt32(), 0b10101010);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector256<uint> LeadingZeroCount(Vector256<uint> bits)
    {
        if (Avx512CD.VL.IsSupported)
            return Avx512CD.VL.LeadingZeroCount(bits);

        // the number of bits in use, for each byte by its halves, then the highest byte in use decides
        var lowHalf = Vector256.Create(Vector128.Create((byte)0, 1, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 4, 4, 4, 4));
        var highHalf = Vector256.Create(Vector128.Create((byte)0, 5, 6, 6, 7, 7, 7, 7, 8, 8, 8, 8, 8, 8, 8, 8));
        var halfMask = Vector256.Create((byte)0x0f);
        var used = Vector256.Max(
            Avx2.Shuffle(lowHalf, bits.AsByte() & halfMask),
            Avx2.Shuffle(highHalf, (bits >>> 4).AsByte() & halfMask));
        // A byte in use gains the 0, 8, 16 or 24 bits that lie beneath it; an empty one must not,
        // or it would win the maximum. For 0x100 the second byte gives 1 + 8 = 9, which the two
        // shifts carry to the top byte, and 32 - 9 = 23 zeros are left.
        var below = Vector256.Create(0x18100800u).AsByte();
        used += Vector256.AndNot(below, Vector256.Equals(used, Vector256<byte>.Zero));
        used = Vector256.Max(used, (used.AsUInt32() << 8).AsByte());
        used = Vector256.Max(used, (used.AsUInt32() << 16).AsByte());
        return Vector256.Create(32u) - (used.AsUInt32() >>> 24);
    }

    /// <summary>
    /// Runs quelnum's own operator in each lane, which sets the result that the quick way has to
    /// match.
    /// </summary>
    private static QLanes AddOneByOne(QLanes a, QLanes b)
    {
        var result = default(QLanes);
        for (var i = 0; i < Count; i++)
            result[i] = a[i] + b[i];
        return result;
    }

    private static QLanes MultiplyOneByOne(QLanes a, QLanes b)
    {
        var result = default(QLanes);
        for (var i = 0; i < Count; i++)
            result[i] = a[i] * b[i];
        return result;
    }

    private static QLanes DivideOneByOne(QLanes a, QLanes b)
    {
        var result = default(QLanes);
        for (var i = 0; i < Count; i++)
            result[i] = a[i] / b[i];
        return result;
    }

    private static QLanes SqrtOneByOne(QLanes a)
    {
        var result = default(QLanes);
        for (var i = 0; i < Count; i++)
            result[i] = libm.sqrtf(a[i]);
        return result;
    }

    private static void SinCosOneByOne(QLanes a, out QLanes sin, out QLanes cos)
    {
        (sin, cos) = (default, default);
        for (var i = 0; i < Count; i++)
            (sin[i], cos[i]) = QMath.SinCos(a[i]);
    }

    private static Vector256<int> ToInt32OneByOne(QLanes a)
    {
        Span<int> result = stackalloc int[Count];
        for (var i = 0; i < Count; i++)
            result[i] = (int)a[i];
        return Vector256.Create<int>(result);
    }

    /// <summary>A divisor with its reciprocal, for dividing several numbers by it.</summary>
    public readonly struct Divisor
    {
        public readonly QLanes value;
        public readonly Vector256<uint> significand;
        public readonly Vector256<uint> exponent;
        public readonly Vector256<uint> reciprocal;
        /// <summary>
        /// When false, significand, exponent and reciprocal stay zero, and a division may use only
        /// value.
        /// </summary>
        public readonly bool isQuick;

        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public Divisor(QLanes divisor)
        {
            value = divisor;
            var size = divisor._bits & Vector256.Create(SizeMask);
            // IsAnyOutside lets zeros pass, but a zero divisor has no reciprocal, so it is ruled
            // out apart.
            isQuick = Avx2.IsSupported
                && !IsAnyOutside(size, size, SmallestFactor, LargestFactor)
                && !Vector256.EqualsAny(size, Vector256<uint>.Zero);
            if (!isQuick)
                return;

            exponent = size & Vector256.Create(~FractionMask);
            significand = (size & Vector256.Create(FractionMask)) | Vector256.Create(HiddenBit);

            // 13 bits by a parabola for each eighth, then one step of Newton's method, never above the true value
            var segment = size >>> 20;
            var within = (size >>> 5) & Vector256.Create(0x7fffu);
            var c0 = Avx2.PermuteVar8x32(Vector256.Create(65533u, 58252, 52427, 47662, 43690, 40329, 37449, 34952), segment);
            var c1 = Avx2.PermuteVar8x32(Vector256.Create(8131u, 6434, 5217, 4315, 3628, 3093, 2668, 2325), segment);
            var c2 = Avx2.PermuteVar8x32(Vector256.Create(856u, 613, 454, 345, 269, 213, 172, 141), segment);
            var estimate = (c0 - ((within * (c1 - ((within * c2) >>> 15))) >>> 15)) << 15;
            // The reciprocal is scaled to about 2^54 / significand, so that MultiplyUpper with
            // twice the dividend gives dividend * 2^23 / significand. The Newton step is x * (2 -
            // d * x), where SizeMask, one less than 2^31, stands for the 2 and leans the result
            // downward.
            reciprocal = MultiplyUpper(estimate, Vector256.Create(SizeMask) - MultiplyUpper(significand << 8, estimate)) << 2;
        }
    }
}
