/*
 * Adds, multiplies, divides, compares and converts 32-bit float patterns using integer
 * instructions. The operators +, * and / first try a short path for operands and results whose raw
 * exponents run from 1 to 254, and hand the rest to AddAny, MultiplyAny or DivideAny, which settle
 * the special values and build ordinary results with Pack. The short and the long path must cut
 * off digits in the same way, so a change to the rounding of one belongs in the other too. The %
 * operator goes to libm.fmodf, and float itself serves only for conversion and text.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Quelnum;

/// <summary>
/// The number of the physics: the bits of a single-precision float, computed with integers only, so that every
/// device and the server get the same bits. It does not round to nearest: what doesn't fit is cut off, and a
/// negative sum or product is floored before the cut. Every odd-looking result here is relied upon by the peer.
/// </summary>
[SuppressMessage("Style", "IDE1006", Justification = "The number keeps the names that both ends know it by")]
public readonly struct quelnum : IEquatable<quelnum>, IComparable<quelnum>, IComparable, IFormattable
{
    public const uint SignMask = 0x80000000;
    public const int MantissaBits = 23;
    public const int ExponentBits = 8;
    public const int ExponentBias = 127;

    public const uint RawZero = 0x00000000;
    /// <summary>
    /// The sign bit is set, so IsNegative holds for this NaN and it sorts below negative infinity.
    /// </summary>
    public const uint RawNaN = 0xffc00000;
    public const uint RawPositiveInfinity = 0x7f800000;
    public const uint RawNegativeInfinity = 0xff800000;
    public const uint RawOne = 0x3f800000;
    public const uint RawMinusOne = 0xbf800000;
    public const uint RawMaxValue = 0x7f7fffff;
    public const uint RawMinValue = 0xff7fffff;
    public const uint RawEpsilon = 0x00000001;

    private const uint MagnitudeMask = 0x7fffffff;
    private const uint FractionMask = 0x007fffff;
    private const uint HiddenBit = 0x00800000;

    public readonly uint rawValue;

    /// <summary>
    /// Takes the bit pattern, not a numeric value: raw 1 is the smallest subnormal, while the cast
    /// from int turns 1 into 0x3f800000.
    /// </summary>
    public quelnum(uint raw) => rawValue = raw;

    public static quelnum FromRaw(uint raw) => new(raw);

    /// <summary>
    /// The exponent is the biased one. The masks keep its surplus bits out of the sign and drop the
    /// mantissa's bit 23, so callers may pass a significand with its leading one still in place.
    /// </summary>
    public static quelnum FromParts(bool sign, uint exponent, uint mantissa) =>
        new(((exponent << MantissaBits) & MagnitudeMask) | (mantissa & FractionMask) | (sign ? SignMask : 0));

    public static quelnum Zero => new(RawZero);
    public static quelnum One => new(RawOne);
    public static quelnum MinusOne => new(RawMinusOne);
    public static quelnum NaN => new(RawNaN);
    public static quelnum PositiveInfinity => new(RawPositiveInfinity);
    public static quelnum NegativeInfinity => new(RawNegativeInfinity);
    public static quelnum MaxValue => new(RawMaxValue);
    public static quelnum MinValue => new(RawMinValue);

    /// <summary>The smallest subnormal, not a tolerance.</summary>
    public static quelnum Epsilon => new(RawEpsilon);

    public uint RawValue => rawValue;
    public uint RawMantissa => rawValue & FractionMask;
    public byte RawExponent => (byte)(rawValue >> MantissaBits);
    /// <summary>
    /// Raw exponent 255 gives 128, which wraps to -128. The cast to int relies on this to treat
    /// infinities and NaNs like numbers below one.
    /// </summary>
    public sbyte Exponent => unchecked((sbyte)(RawExponent - ExponentBias));

    /// <summary>
    /// Zeros and subnormals have no implied leading one, so only other exponents get bit 23 added.
    /// InternalAdd depends on this to add them without a case of their own.
    /// </summary>
    public int Mantissa
    {
        get
        {
            var magnitude = (int)(RawExponent == 0 ? RawMantissa : RawMantissa | HiddenBit);
            return IsNegative() ? -magnitude : magnitude;
        }
    }

    /// <summary>
    /// Converts by value and cuts surplus low bits toward zero for either sign. For 5 there are 29
    /// leading zeros, so the exponent is 158 - 29 = 129 and the shift by 21 puts the highest bit at
    /// bit 23.
    /// </summary>
    public static explicit operator quelnum(int value)
    {
        if (value == 0)
            return Zero;

        // Negating int.MinValue wraps to itself, and as a uint that is the right magnitude, 2^31.
        var magnitude = unchecked((uint)(value < 0 ? -value : value));
        var zeros = (int)clz(magnitude);
        var fraction = zeros >= 8 ? magnitude << (zeros - 8) : magnitude >> (8 - zeros);
        return FromParts(value < 0, (uint)(158 - zeros), fraction);
    }

    /// <summary>
    /// Cuts the fraction toward zero, so -2.5 becomes -2: its exponent is 1, and 0xa00000 &gt;&gt;
    /// 22 leaves 2. Infinities and NaNs give 0 because their Exponent is negative.
    /// </summary>
    public static explicit operator int(quelnum value)
    {
        int exponent = value.Exponent;
        if (exponent < 0)
            return 0;

        var significand = value.RawMantissa | HiddenBit;
        var magnitude = exponent <= MantissaBits
            ? significand >> (MantissaBits - exponent)
            : significand << (exponent - MantissaBits);
        return unchecked(value.IsNegative() ? -(int)magnitude : (int)magnitude);
    }

    /// <summary>
    /// Unlike the cast from int, this copies the bits and does no arithmetic, so subnormals and NaN
    /// payloads aren't treated specially here.
    /// </summary>
    public static explicit operator quelnum(float value) => new(BitConverter.SingleToUInt32Bits(value));
    public static explicit operator float(quelnum value) => BitConverter.UInt32BitsToSingle(value.rawValue);

    public static int ReinterpretFloatToInt32(float value) => BitConverter.SingleToInt32Bits(value);
    public static float ReinterpretIntToFloat32(int value) => BitConverter.Int32BitsToSingle(value);

    public static quelnum operator -(quelnum value) => new(value.rawValue ^ SignMask);

    /// <summary>
    /// Flipping the sign and adding means that subtraction takes over the flooring of the sum, and
    /// equal finite operands leave positive zero.
    /// </summary>
    public static quelnum operator -(quelnum a, quelnum b) => a + -b;

    // The operators settle ordinary numbers without a branch that depends on signs or sizes, which no processor can
    // predict; zeros, subnormals, infinities and NaNs go the long way.

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static quelnum operator +(quelnum a, quelnum b)
    {
        int exponentA = a.RawExponent;
        int exponentB = b.RawExponent;
        var distance = exponentA - exponentB;
        // Less one and read as unsigned, exponent 0 becomes huge, so a single comparison rejects
        // both 0 and 255. The last test lets distances from -25 to 25 through.
        if ((uint)(exponentA - 1) >= 254 || (uint)(exponentB - 1) >= 254 || (uint)(distance + 25) > 50)
            return AddAny(a, b);

        // the operand with the smaller exponent loses its low bits toward minus infinity
        var shiftB = distance & ~(distance >> 31);
        // At most one shift isn't zero: distance 3 gives shiftB 3 and shiftA 0, distance -3 gives
        // 0 and 3.
        var shiftA = shiftB - distance;
        // Six extra low bits make each term 30 bits long, so the sum still fits a signed int. The
        // arithmetic shift is what floors negative terms. For 1 - 2^-25 the terms are 2^29 and
        // -16, and after the cut 0x3f7fffff is left, one step below 1.
        var sum = ((a.NormalMantissa << 6) >> shiftA) + ((b.NormalMantissa << 6) >> shiftB);

        var sign = sum >> 31;
        var magnitude = (uint)((sum ^ sign) - sign);
        var zeros = BitOperations.LeadingZeroCount(magnitude);
        // exponentB + shiftB is the larger exponent. A sum with its highest bit still at bit 29
        // has two leading zeros and keeps it; 1 + 1 reaches bit 30, has one, and moves from 127 to
        // 128.
        var exponent = (uint)(exponentB + shiftB + 2 - zeros);
        // A zero sum has 32 leading zeros and could still show a valid exponent, so it needs its
        // own test. An exponent that fell below zero wraps to a large uint and fails the first
        // one.
        return exponent - 1 < 254 && sum != 0
            ? FromNormal((uint)sign & SignMask, exponent, (magnitude << zeros) >> 8)
            : AddAny(a, b);
    }

    /// <summary>
    /// Swaps the operands if needed, since InternalAdd shifts only its second one.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static quelnum AddAny(quelnum a, quelnum b) =>
        a.RawExponent < b.RawExponent ? InternalAdd(b, a) : InternalAdd(a, b);

    /// <summary>Adds any two numbers of which the first has the larger or an equal exponent.</summary>
    internal static quelnum InternalAdd(quelnum f1, quelnum f2)
    {
        int exponent = f1.RawExponent;
        var distance = exponent - f2.RawExponent;

        // With an equal exponent the second operand is an infinity or NaN too, and only identical
        // bits survive: infinities of opposite signs give NaN.
        if (exponent == 255)
            return distance != 0 || f1.rawValue == f2.rawValue ? f1 : NaN;
        // The smaller operand is ignored entirely here, even where flooring would change the
        // result: 1 - 2^-26 stays 1, while 1 - 2^-25 doesn't.
        if (distance > 25)
            return f1;

        // Subnormals are scaled as if their exponent were 1, so the distance must be counted from
        // 1 rather than 0. If both operands are subnormal, the distance is 0.
        if (f2.RawExponent == 0)
        {
            exponent = int.Max(exponent, 1);
            distance = exponent - 1;
        }

        var sum = (f1.Mantissa << 6) + ((f2.Mantissa << 6) >> distance);
        // Cancelling operands and two zeros of any sign end here as positive zero.
        if (sum == 0)
            return Zero;

        var magnitude = (uint)(sum < 0 ? -sum : sum);
        var zeros = (int)clz(magnitude);
        return Pack(sum < 0 ? SignMask : 0, exponent + 2 - zeros, (magnitude << zeros) >> 8);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static quelnum operator *(quelnum a, quelnum b)
    {
        uint exponentA = a.RawExponent;
        uint exponentB = b.RawExponent;
        var sign = (a.rawValue ^ b.rawValue) & SignMask;

        // a negative product is floored, so its magnitude is rounded up
        var product = (ulong)(a.RawMantissa | HiddenBit) * (b.RawMantissa | HiddenBit) + ((uint)((int)sign >> 31) & FractionMask);
        // Two 24-bit significands have a product whose highest bit is 46 or 47. For 1.5 * 1.5 it
        // is 47, so the exponent rises to 128 and the significand is shifted once more. That last
        // shift cuts a bit without rounding up, even for a negative product.
        var carry = (int)(product >> 47);
        var exponent = exponentA + exponentB + (uint)carry - ExponentBias;
        return exponentA - 1 < 254 && exponentB - 1 < 254 && exponent - 1 < 254
            ? FromNormal(sign, exponent, (uint)(product >> MantissaBits) >> carry)
            : MultiplyAny(a, b);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static quelnum MultiplyAny(quelnum a, quelnum b)
    {
        // The order of the tests decides which NaN comes out: a NaN in a is passed on with its
        // bits, one in b only if a is finite and not zero, and the other cases give the standard
        // NaN.
        var sign = (a.rawValue ^ b.rawValue) & SignMask;

        if (!a.IsFinite())
        {
            if (a.IsNaN())
                return a;
            return b.IsZero() || b.IsNaN() ? NaN : new quelnum(RawPositiveInfinity | sign);
        }
        if (a.IsZero())
            return b.IsFinite() ? new quelnum(sign) : NaN;
        if (!b.IsFinite())
            return b.IsNaN() ? b : new quelnum(RawPositiveInfinity | sign);
        if (b.IsZero())
            return new quelnum(sign);

        // Both are finite and not zero by now, as Normalize needs.
        var significandA = Normalize(a, out var exponentA);
        var significandB = Normalize(b, out var exponentB);

        var product = (ulong)significandA * significandB + (sign == 0 ? 0 : FractionMask);
        var magnitude = (uint)(product >> MantissaBits);
        var carry = (int)(magnitude >> 24);
        return Pack(sign, exponentA + exponentB - ExponentBias + carry, magnitude >> carry);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static quelnum operator /(quelnum a, quelnum b)
    {
        uint exponentA = a.RawExponent;
        uint exponentB = b.RawExponent;
        if (exponentA - 1 >= 254 || exponentB - 1 >= 254)
            return DivideAny(a, b);

        // a quotient below one has 23 digits: the next one isn't computed
        var quotient = (uint)(((ulong)(a.RawMantissa | HiddenBit) << MantissaBits) / (b.RawMantissa | HiddenBit));
        // Is 1 if bit 23 of the quotient is clear. For 1 / 3 the quotient is 0x555555, so it is
        // doubled to 0xaaaaaa and the exponent drops from 126 to 125. The sign plays no part, so
        // quotients are cut toward zero, unlike products.
        var missing = (int)(~quotient >> MantissaBits) & 1;
        var exponent = exponentA - exponentB + ExponentBias - (uint)missing;
        return exponent - 1 < 254
            ? FromNormal((a.rawValue ^ b.rawValue) & SignMask, exponent, quotient << missing)
            : DivideAny(a, b);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static quelnum DivideAny(quelnum a, quelnum b)
    {
        var sign = (a.rawValue ^ b.rawValue) & SignMask;

        if (a.IsNaN() || b.IsNaN())
            return NaN;
        // An infinity over zero keeps its own sign, whatever the zero's; over anything else it
        // gives NaN.
        if (a.IsInfinity())
            return b.IsZero() ? a : NaN;
        if (a.IsZero())
            return b.IsZero() ? NaN : new quelnum(sign);
        // Zero and infinity as divisors both give an infinity with the combined sign.
        if (b.IsInfinity() || b.IsZero())
            return new quelnum(RawPositiveInfinity | sign);

        var significandA = Normalize(a, out var exponentA);
        var significandB = Normalize(b, out var exponentB);

        var quotient = (uint)(((ulong)significandA << MantissaBits) / significandB);
        var missing = (int)(~quotient >> MantissaBits) & 1;
        return Pack(sign, exponentA - exponentB + ExponentBias - missing, quotient << missing);
    }

    public static quelnum operator %(quelnum a, quelnum b) => libm.fmodf(a, b);

    /// <summary>The signed significand of a number that isn't subnormal.</summary>
    private int NormalMantissa
    {
        // Flipping the bits and subtracting -1 negates in two's complement; with sign 0 both steps
        // change nothing.
        get
        {
            var sign = (int)rawValue >> 31;
            return ((int)(RawMantissa | HiddenBit) ^ sign) - sign;
        }
    }

    // the significand's highest bit, bit 23, adds one to the exponent
    private static quelnum FromNormal(uint sign, uint exponent, uint significand) =>
        new(sign + ((exponent - 1) << MantissaBits) + significand);

    /// <summary>
    /// Must not be given zero, which has no highest bit to move to bit 23. The exponent falls below
    /// 1 for subnormals: Epsilon has 31 leading zeros, so it gets exponent -22 and a shift of 23.
    /// </summary>
    private static uint Normalize(quelnum value, out int exponent)
    {
        exponent = value.RawExponent;
        if (exponent != 0)
            return value.RawMantissa | HiddenBit;

        var zeros = (int)clz(value.RawMantissa);
        exponent = 9 - zeros;
        return value.RawMantissa << (zeros - 8);
    }

    /// <summary>Puts a result together from a significand whose highest bit is bit 23.</summary>
    private static quelnum Pack(uint sign, int exponent, uint significand)
    {
        // Overflow becomes infinity rather than the largest finite number.
        if (exponent >= 255)
            return new quelnum(sign | RawPositiveInfinity);
        if (exponent >= 1)
            return new quelnum(sign | ((uint)exponent << MantissaBits) | (significand & FractionMask));
        // Below exponent 1 the significand is shifted into subnormal form and its low bits are
        // cut: exponent 0 with 0x800000 gives 0x400000. The limit keeps the shift count below 32,
        // beyond which C# would wrap it.
        return new quelnum(exponent < -MantissaBits ? sign : sign | (significand >> (1 - exponent)));
    }

    public int CompareTo(quelnum other) =>
        IsNaN() && other.IsNaN() ? 0 : OrderingKey.CompareTo(other.OrderingKey);

    /// <summary>
    /// A null isn't sorted first but throws, like any other type.
    /// </summary>
    [SuppressMessage("Usage", "CA2208", Justification = "The message is what callers see")]
    public int CompareTo(object? obj) =>
        obj is quelnum other ? CompareTo(other) : throw new ArgumentException("obj");

    // numbers in their order, both zeros at 0, NaNs beyond the infinities
    private int OrderingKey
    {
        // The float layout puts the exponent above the fraction, so magnitudes compare as
        // integers, and negating them for a set sign bit gives the order below zero.
        get
        {
            var sign = (int)rawValue >> 31;
            return ((int)(rawValue & MagnitudeMask) ^ sign) - sign;
        }
    }

    // without short cuts: which operand is a NaN or the smaller one can't be predicted
    private static bool AreNumbers(quelnum a, quelnum b) => !a.IsNaN() & !b.IsNaN();

    public static bool operator <(quelnum a, quelnum b) => AreNumbers(a, b) & a.OrderingKey < b.OrderingKey;
    public static bool operator >(quelnum a, quelnum b) => AreNumbers(a, b) & a.OrderingKey > b.OrderingKey;
    public static bool operator <=(quelnum a, quelnum b) => AreNumbers(a, b) & a.OrderingKey <= b.OrderingKey;
    public static bool operator >=(quelnum a, quelnum b) => AreNumbers(a, b) & a.OrderingKey >= b.OrderingKey;

    /// <summary>
    /// Testing a alone is enough, because the key of a NaN never equals that of a number.
    /// </summary>
    public static bool operator ==(quelnum a, quelnum b) => !a.IsNaN() & a.OrderingKey == b.OrderingKey;
    public static bool operator !=(quelnum a, quelnum b) => !(a == b);

    /// <summary>Unlike ==, two NaNs are equal, as a dictionary key must be.</summary>
    public bool Equals(quelnum other) => IsNaN() ? other.IsNaN() : this == other;

    public override bool Equals(object? obj) => obj is quelnum other && Equals(other);

    /// <summary>
    /// Must agree with Equals: both zeros share one hash, and so do all NaNs.
    /// </summary>
    public override int GetHashCode() => unchecked((int)(IsZero() ? 0 : IsNaN() ? RawNaN : rawValue));

    public static quelnum Abs(quelnum value) => value.IsNaN() ? value : new quelnum(value.rawValue & MagnitudeMask);
    /// <summary>
    /// A NaN on either side is returned, since the comparison fails and b is the fallback. Equal
    /// operands give b, which decides the sign when both are zeros. Min works alike.
    /// </summary>
    public static quelnum Max(quelnum a, quelnum b) => a > b || a.IsNaN() ? a : b;
    public static quelnum Min(quelnum a, quelnum b) => a < b || a.IsNaN() ? a : b;
    public static int Sign(quelnum value) => value.IsNaN() || value.IsZero() ? 0 : value.IsNegative() ? -1 : 1;

    public bool IsInfinity() => (rawValue & MagnitudeMask) == RawPositiveInfinity;
    public bool IsNegativeInfinity() => rawValue == RawNegativeInfinity;
    public bool IsPositiveInfinity() => rawValue == RawPositiveInfinity;
    public bool IsNaN() => (rawValue & MagnitudeMask) > RawPositiveInfinity;
    public bool IsFinite() => (rawValue & MagnitudeMask) < RawPositiveInfinity;
    public bool IsZero() => (rawValue & MagnitudeMask) == 0;
    /// <summary>
    /// Looks at the sign bit alone, so a zero or NaN also counts as positive or negative.
    /// </summary>
    public bool IsPositive() => (rawValue & SignMask) == 0;
    public bool IsNegative() => (rawValue & SignMask) != 0;

    /// <summary>
    /// Uses the current culture's separators; ToStringInv gives text that doesn't depend on them.
    /// </summary>
    public override string ToString() => ((float)this).ToString();
    public string ToString(string? format) => ((float)this).ToString(format);
    public string ToString(IFormatProvider? provider) => ((float)this).ToString(provider);
    public string ToString(string? format, IFormatProvider? provider) => ((float)this).ToString(format, provider);
    public string ToStringInv() => ((float)this).ToString(CultureInfo.InvariantCulture);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static uint clz(uint x) => (uint)BitOperations.LeadingZeroCount(x);
}
