/*
 * Pins the behaviour of the quelnum type itself: arithmetic, ordering, equality, hashing,
 * conversions, formatting and access to its bit fields. Arithmetic rows hold raw operands and
 * results, which pass through Raw and AssertBits, because the rounding and the choice of NaN
 * differ from those of the hardware float. Several expectations here are the same special cases
 * that SlowQuelnum computes, so a deliberate change of such a rule has to be made in both places.
 */
using System.Globalization;

namespace Quelnum;

public class QuelnumTests
{
    private static quelnum Raw(uint bits) => quelnum.FromRaw(bits);

    /// <summary>
    /// Comparing bits tells minus zero from plus zero and one NaN from another, which == cannot do.
    /// </summary>
    private static void AssertBits(uint expected, quelnum actual) =>
        Assert.Equal($"{expected:x8}", $"{actual.RawValue:x8}");

    /// <summary>
    /// Low bits are floored, not rounded to nearest: adding 0x33fe0000 (about 1.98 * 2^-24) to 1
    /// changes nothing, while adding its negative to -1 moves the result one place to 0xbf800001.
    /// Two minus zeros give plus zero. A NaN survives a finite partner with its bits intact, but
    /// two different NaNs, or a NaN and an infinity, give 0xffc00000.
    /// </summary>
    [Theory]
    [InlineData(0x3f800000, 0xb3000000, 0x3f7fffff)]
    [InlineData(0x3f800000, 0x33800000, 0x3f800000)]
    [InlineData(0x3dcccccd, 0x3e4ccccd, 0x3e999999)]
    [InlineData(0x3f800000, 0x33fe0000, 0x3f800000)]
    [InlineData(0xbf800000, 0xb3fe0000, 0xbf800001)]
    [InlineData(0x3f800000, 0xb3fe0000, 0x3f7ffffe)]
    [InlineData(0x42c80000, 0xc2c7cccd, 0x3dcccc00)]
    [InlineData(0x80000000, 0x80000000, 0x00000000)]
    [InlineData(0x3f800000, 0xbf800000, 0x00000000)]
    [InlineData(0x00000001, 0x00000001, 0x00000002)]
    [InlineData(0x7f7fffff, 0x7f7fffff, 0x7f800000)]
    [InlineData(0x7f800000, 0xff800000, 0xffc00000)]
    [InlineData(0x7fc00001, 0x3f800000, 0x7fc00001)]
    [InlineData(0x7fc00001, 0x7fc00002, 0xffc00000)]
    [InlineData(0x7f800000, 0x7fc00001, 0xffc00000)]
    public void Adds(uint a, uint b, uint sum)
    {
        AssertBits(sum, Raw(a) + Raw(b));
        AssertBits(sum, Raw(b) + Raw(a));
        // Subtraction has to match adding the negated operand, bit for bit, NaNs included.
        AssertBits(sum, Raw(a) - -Raw(b));
    }

    /// <summary>
    /// The sign affects the rounding: 3 * 0.1 ends in 99 but -3 * 0.1 ends in 9a, as the negative
    /// product is floored away from zero. Operand order matters for NaNs: a NaN on the left comes
    /// back unchanged, while one on the right is replaced by 0xffc00000 if the left side is zero or
    /// infinite.
    /// </summary>
    [Theory]
    [InlineData(0x40400000, 0x3dcccccd, 0x3e999999)]
    [InlineData(0xc0400000, 0x3dcccccd, 0xbe99999a)]
    [InlineData(0x3fc00000, 0x3f800001, 0x3fc00001)]
    [InlineData(0xbfc00000, 0x3f800001, 0xbfc00002)]
    [InlineData(0x3f800001, 0xbfc00000, 0xbfc00002)]
    [InlineData(0x7f7fffff, 0x40000000, 0x7f800000)]
    [InlineData(0xff7fffff, 0x40000000, 0xff800000)]
    [InlineData(0x0d800000, 0x0d800000, 0x00000000)]
    [InlineData(0x8d800000, 0x0d800000, 0x80000000)]
    [InlineData(0x00800000, 0x3f000000, 0x00400000)]
    [InlineData(0x7fc00001, 0x40000000, 0x7fc00001)]
    [InlineData(0x40000000, 0x7fc00001, 0x7fc00001)]
    [InlineData(0x00000000, 0x7fc00001, 0xffc00000)]
    [InlineData(0x7f800000, 0x00000000, 0xffc00000)]
    [InlineData(0x7f800000, 0x7fc00001, 0xffc00000)]
    [InlineData(0xff800000, 0xc0000000, 0x7f800000)]
    public void Multiplies(uint a, uint b, uint product) => AssertBits(product, Raw(a) * Raw(b));

    /// <summary>
    /// Quotients are cut toward zero, so 1 / 3 ends in aa where rounding to nearest would give ab.
    /// An infinity divided by a zero keeps the dividend's sign and ignores the divisor's, whereas 1
    /// / -0 does take the sign of the zero.
    /// </summary>
    [Theory]
    [InlineData(0x3f800000, 0x40400000, 0x3eaaaaaa)]
    [InlineData(0x40000000, 0x40400000, 0x3f2aaaaa)]
    [InlineData(0x40a00000, 0x40e00000, 0x3f36db6c)]
    [InlineData(0x40e00000, 0x40a00000, 0x3fb33333)]
    [InlineData(0x80000000, 0x40a00000, 0x80000000)]
    [InlineData(0x00800000, 0x40000000, 0x00400000)]
    [InlineData(0x40000000, 0x7f800000, 0x7f800000)] // a finite number by an infinity is not zero here
    [InlineData(0xc0000000, 0x7f800000, 0xff800000)]
    [InlineData(0x7f800000, 0x40000000, 0xffc00000)]
    [InlineData(0x7f800000, 0x80000000, 0x7f800000)]
    [InlineData(0xff800000, 0x00000000, 0xff800000)]
    [InlineData(0x00000000, 0x00000000, 0xffc00000)]
    [InlineData(0x3f800000, 0x80000000, 0xff800000)]
    [InlineData(0x00000000, 0x7f800000, 0x00000000)]
    public void Divides(uint a, uint b, uint quotient) => AssertBits(quotient, Raw(a) / Raw(b));

    /// <summary>
    /// CompareTo places a NaN by its sign bit, above plus infinity or below minus infinity, but
    /// calls two NaNs equal even when their signs differ. The operators follow the usual float
    /// rule, where a comparison with NaN is false except for !=.
    /// </summary>
    [Fact]
    public void OrdersNaNsOnlyInCompareTo()
    {
        var positiveNaN = Raw(0x7fc00000);
        Assert.Equal(1, positiveNaN.CompareTo(quelnum.PositiveInfinity));
        Assert.Equal(-1, quelnum.NaN.CompareTo(quelnum.NegativeInfinity));
        Assert.Equal(0, quelnum.NaN.CompareTo(positiveNaN));
        Assert.Equal(0, Raw(0x80000000).CompareTo(quelnum.Zero));
        Assert.Equal(-1, quelnum.MinusOne.CompareTo(Raw(0xbf000000)));

        Assert.False(positiveNaN < quelnum.PositiveInfinity || positiveNaN >= quelnum.PositiveInfinity);
        Assert.True(Raw(0x80000000) == quelnum.Zero);
        Assert.True(positiveNaN != Raw(0x7fc00000));
    }

    /// <summary>
    /// Equals accepts two NaNs with different bits and the two zeros, so GetHashCode must map each
    /// such group to one value or lookups in hashed collections would miss. The pattern 0x3fc00000
    /// is the number 1.5, not a NaN.
    /// </summary>
    [Fact]
    public void EqualValuesHashAlike()
    {
        Assert.True(quelnum.NaN.Equals(Raw(0x7f800001)));
        Assert.Equal(quelnum.NaN.GetHashCode(), Raw(0x7f800001).GetHashCode());
        Assert.False(quelnum.NaN.Equals(Raw(0x3fc00000)));
        Assert.True(Raw(0x80000000).Equals(quelnum.Zero));
        Assert.Equal(0, Raw(0x80000000).GetHashCode());
    }

    /// <summary>
    /// A null throws as well, unlike the .NET number types, whose CompareTo(object) ranks any value
    /// above null. Assert.Throws wants exactly ArgumentException, so a derived
    /// ArgumentNullException would fail.
    /// </summary>
    [Fact]
    public void ComparesWithItsOwnTypeOnly()
    {
        Assert.Equal(0, quelnum.One.CompareTo((object)quelnum.One));
        Assert.Equal("obj", Assert.Throws<ArgumentException>(() => quelnum.One.CompareTo(1f)).Message);
        Assert.Throws<ArgumentException>(() => quelnum.One.CompareTo(null));
    }

    /// <summary>
    /// Between the two zeros, Max returns its second argument, so the result depends on the order
    /// of the operands.
    /// </summary>
    [Fact]
    public void MinAndMaxKeepNaNWhereTheVectorFunctionsSkipIt()
    {
        var minusZero = Raw(0x80000000);
        Assert.True(quelnum.Max(quelnum.NaN, quelnum.One).IsNaN());
        Assert.True(quelnum.Max(quelnum.One, quelnum.NaN).IsNaN());
        AssertBits(0x80000000, quelnum.Max(quelnum.Zero, minusZero));
        AssertBits(0x00000000, quelnum.Max(minusZero, quelnum.Zero));
        Assert.True(quelnum.Min(quelnum.One, quelnum.NaN).IsNaN());

        Assert.Equal(quelnum.One, QMath.Min(quelnum.One, quelnum.NaN));
        Assert.Equal(quelnum.One, QMath.Min(quelnum.NaN, quelnum.One));
    }

    /// <summary>
    /// Digits beyond 24 bits are cut off: int.MaxValue becomes 0x4effffff (2147483520), where
    /// rounding to nearest would reach 2^31. int.MinValue needs its own row because its magnitude
    /// does not fit in an int.
    /// </summary>
    [Theory]
    [InlineData(0, 0x00000000)]
    [InlineData(1, 0x3f800000)]
    [InlineData(-360, 0xc3b40000)]
    [InlineData(16777217, 0x4b800000)]
    [InlineData(int.MaxValue, 0x4effffff)]
    [InlineData(int.MinValue, 0xcf000000)]
    public void ConvertsFromInteger(int value, uint bits) => AssertBits(bits, (quelnum)value);

    /// <summary>
    /// Fractions are dropped toward zero, and NaN and infinity give 0. The last value is 2^55, or
    /// 2^23 shifted left by 32; C# keeps the low five bits of an int's shift count, so the shift
    /// becomes 0 and 2^23 = 8388608 remains.
    /// </summary>
    [Theory]
    [InlineData(2.9f, 2)]
    [InlineData(-2.9f, -2)]
    [InlineData(0.5f, 0)]
    [InlineData(float.NaN, 0)]
    [InlineData(float.PositiveInfinity, 0)]
    [InlineData(16777216f, 16777216)]
    [InlineData(-2147483648f, int.MinValue)]
    [InlineData(36028797018963968f, 8388608)] // beyond the range the shift count wraps
    public void ConvertsToInteger(float value, int expected) => Assert.Equal(expected, (int)(quelnum)value);

    [Fact]
    public void FormatsLikeAFloat()
    {
        var german = CultureInfo.GetCultureInfo("de-DE");
        Assert.Equal("1,50", ((quelnum)1.5f).ToString("F2", german));
        Assert.Equal("1.5", ((quelnum)1.5f).ToStringInv());
    }

    /// <summary>
    /// Mantissa carries the sign and the implicit leading bit, so -1.5 gives -0xc00000, while a
    /// subnormal such as Epsilon has no implicit bit. FromParts takes the raw fields instead,
    /// without either.
    /// </summary>
    [Fact]
    public void DecomposesItsBits()
    {
        var value = (quelnum)(-1.5f);
        Assert.Equal(-0x00c00000, value.Mantissa);
        Assert.Equal(0, value.Exponent);
        // The unbiased exponent 255 - 127 = 128 is one too large for a signed byte and appears as
        // -128.
        Assert.Equal(-128, quelnum.PositiveInfinity.Exponent);
        Assert.Equal(1, quelnum.Epsilon.Mantissa);
        AssertBits(value.RawValue, quelnum.FromParts(true, value.RawExponent, value.RawMantissa));
    }
}
