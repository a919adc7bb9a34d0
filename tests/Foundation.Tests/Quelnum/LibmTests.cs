/*
 * Checks the libm functions and the % operator of quelnum in two ways. Tables of raw bit patterns
 * demand an exact result, down to the sign of a zero and the pattern of a NaN, while a sweep over
 * a grid of inputs compares with the .NET float functions through AssertClose and its tolerance. A
 * changed last bit therefore fails a table row but may pass the sweep.
 */
namespace Quelnum;

public class LibmTests
{
    /// <summary>
    /// Attribute arguments must be compile-time constants, so a test row names its function and the
    /// delegate is looked up here. A row whose name has no entry throws KeyNotFoundException.
    /// </summary>
    private static readonly Dictionary<string, Func<quelnum, quelnum>> _functions = new()
    {
        ["sqrt"] = libm.sqrtf, ["floor"] = libm.floorf, ["ceil"] = libm.ceilf, ["trunc"] = libm.truncf,
        ["round"] = libm.roundf, ["sin"] = libm.sinf, ["cos"] = libm.cosf, ["tan"] = libm.tanf, ["asin"] = libm.asinf,
        ["acos"] = libm.acosf, ["atan"] = libm.atanf, ["exp"] = libm.expf, ["log"] = libm.logf, ["log2"] = libm.log2f,
    };

    /// <summary>
    /// The rows pin this library's own results, not ideal ones: cos(1) and cos(-1) differ in their
    /// last digit (8e and 8c), and round(-0.25) gives plus zero although ceil(-0.5) gives minus
    /// zero. Both sides are formatted as hex so that a failure shows the bits.
    /// </summary>
    [Theory]
    [InlineData("sqrt", 0x40000000, 0x3fb504f3)]
    [InlineData("sqrt", 0x80000000, 0x80000000)]
    [InlineData("sqrt", 0xbf800000, 0xffc00000)]
    [InlineData("sqrt", 0x00000001, 0x1a3504f3)]
    [InlineData("sqrt", 0x7f800000, 0x7f800000)]
    [InlineData("floor", 0xbf000000, 0xbf800000)]
    [InlineData("floor", 0x80000000, 0x80000000)]
    [InlineData("floor", 0xc02ccccd, 0xc0400000)]
    [InlineData("floor", 0x402ccccd, 0x40000000)]
    [InlineData("ceil", 0xbf000000, 0x80000000)]
    [InlineData("ceil", 0x3e4ccccd, 0x3f800000)]
    [InlineData("ceil", 0xc02ccccd, 0xc0000000)]
    [InlineData("ceil", 0x402ccccd, 0x40400000)]
    [InlineData("trunc", 0xc02ccccd, 0xc0000000)]
    [InlineData("trunc", 0xbf000000, 0x80000000)]
    [InlineData("round", 0x40200000, 0x40400000)]
    [InlineData("round", 0xc0200000, 0xc0400000)]
    [InlineData("round", 0x4019999a, 0x40000000)]
    [InlineData("round", 0xbe800000, 0x00000000)]
    [InlineData("sin", 0x00000000, 0x00000000)]
    [InlineData("sin", 0x80000000, 0x80000000)]
    [InlineData("sin", 0x3f800000, 0x3f571888)]
    [InlineData("sin", 0xbf800000, 0xbf571888)]
    [InlineData("sin", 0x3f000000, 0x3ef58be4)]
    [InlineData("sin", 0x40490fdb, 0x00000000)]
    [InlineData("sin", 0x42c80000, 0xbf019e2b)]
    [InlineData("sin", 0x7f800000, 0xffc00000)]
    [InlineData("cos", 0x00000000, 0x3f800000)]
    [InlineData("cos", 0x3f800000, 0x3f0a3d8e)]
    [InlineData("cos", 0xbf800000, 0x3f0a3d8c)]
    [InlineData("cos", 0x40490fdb, 0xbf800000)]
    [InlineData("cos", 0x3fc90fdb, 0x00000000)]
    [InlineData("acos", 0x00000000, 0x3fc90fda)]
    [InlineData("acos", 0x3f000000, 0x3f860a91)]
    [InlineData("acos", 0x3f666666, 0x3ee6ecfe)]
    [InlineData("acos", 0xbf000000, 0x40060a92)]
    [InlineData("acos", 0x3f800000, 0x00000000)]
    [InlineData("acos", 0xbf800000, 0x40490fda)]
    [InlineData("acos", 0x3f800001, 0xffc00000)]
    public void GivesTheAgreedBits(string function, uint x, uint expected) =>
        Assert.Equal($"{expected:x8}", $"{_functions[function](quelnum.FromRaw(x)).RawValue:x8}");

    /// <summary>
    /// The result takes the dividend's sign, so -7 % 2.5 is -2, yet an exact division such as -5 %
    /// 2.5 gives plus zero. RawValue is compared because == would accept either zero.
    /// </summary>
    [Theory]
    [InlineData(7f, 2.5f, 2f)]
    [InlineData(-7f, 2.5f, -2f)]
    [InlineData(-5f, 2.5f, 0f)]
    [InlineData(2.5f, -2.5f, 0f)]
    [InlineData(1f, float.PositiveInfinity, 1f)]
    [InlineData(1e38f, 3f, 2f)]
    [InlineData(1f, 3e-45f, 0f)]
    public void TakesTheRemainder(float x, float y, float remainder) =>
        Assert.Equal(((quelnum)remainder).RawValue, ((quelnum)x % (quelnum)y).RawValue);

    [Fact]
    public void RemainderOfNothingIsNaN()
    {
        Assert.Equal(quelnum.RawNaN, (quelnum.One % quelnum.Zero).RawValue);
        Assert.Equal(quelnum.RawNaN, (quelnum.PositiveInfinity % quelnum.One).RawValue);
    }

    [Fact]
    public void StaysCloseToTheTrueFunctions()
    {
        // The steps pass from about -0.02 to 0.35 without touching zero, which keeps x * x
        // positive and the logarithms finite.
        for (var x = -20f; x < 20; x += 0.37f)
        {
            AssertClose(float.Atan(x), libm.atanf((quelnum)x));
            AssertClose(float.Exp(x), libm.expf((quelnum)x), 1e-4f);
            AssertClose(float.Log(x * x), libm.logf((quelnum)(x * x)));
            AssertClose(float.Log2(x * x), libm.log2f((quelnum)(x * x)));
            for (var y = -6f; y < 6; y += 0.83f)
            {
                AssertClose(float.Atan2(x, y), libm.atan2f((quelnum)x, (quelnum)y));
                AssertClose(float.Pow(x * x, y), libm.powf((quelnum)(x * x), (quelnum)y));
                AssertClose(float.Hypot(x, y), libm.hypotf((quelnum)x, (quelnum)y));
                AssertClose(float.Ieee754Remainder(x, y), libm.remainderf((quelnum)x, (quelnum)y));
            }
        }
        AssertClose(-27f, libm.powf((quelnum)(-3f), (quelnum)3f));
        // 2^-149 is the last subnormal bit, so this fails if small results are flushed to zero.
        Assert.Equal(quelnum.Epsilon, libm.scalbnf(quelnum.One, -149));
        // -7 / 2 is -3.5, a tie that goes to the even quotient -4 and leaves -7 + 8 = 1.
        libm.remquof((quelnum)(-7f), (quelnum)2f, out var remainder, out var quotient);
        Assert.Equal((1f, -4), ((float)remainder, quotient));
    }

    /// <summary>
    /// The limit is relative to the expected value, with 0.1 as the smallest scale: 27 allows about
    /// 1.1e-4 and 0 still allows 4e-7. A NaN on either side makes the comparison false and so
    /// fails.
    /// </summary>
    private static void AssertClose(float expected, quelnum actual, float tolerance = 4e-6f) =>
        Assert.True(MathF.Abs(expected - (float)actual) <= tolerance * MathF.Max(MathF.Abs(expected), 0.1f), $"{expected} {actual}");
}
