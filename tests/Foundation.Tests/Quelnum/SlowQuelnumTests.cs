/*
 * Compares the fast quelnum operators and libm.sqrtf with SlowQuelnum, bit for bit, on chosen edge
 * patterns and on random ones. Both tests feed operand pairs to CompareAll and check the square
 * root separately, since it takes one operand.
 */
namespace Quelnum;

public class SlowQuelnumTests
{
    private static readonly uint[] _fractions = [0, 1, 2, 0x2aaaaa, 0x3fffff, 0x400000, 0x555555, 0x7ffffe, 0x7fffff];
    private static readonly uint[] _exponents = [0, 1, 2, 7, 24, 26, 63, 101, 102, 126, 127, 128, 149, 151, 230, 253, 254, 255];

    /// <summary>
    /// Combines 2 signs, 18 exponents and 9 fractions into 324 patterns, or 104,976 pairs. Static
    /// initialisers run in textual order, so this field must stay below the two arrays it reads.
    /// </summary>
    private static readonly uint[] _edges =
    [
        .. from sign in new[] { 0u, quelnum.SignMask }
           from exponent in _exponents
           from fraction in _fractions
           select sign | exponent << 23 | fraction,
    ];

    private static void Compare(string operation, uint a, uint b, quelnum fast, uint slow)
    {
        // The message is built only on a mismatch, which keeps the many passing calls cheap.
        if (fast.RawValue != slow)
            Assert.Fail($"{a:x8} {operation} {b:x8} gives {fast.RawValue:x8} instead of {slow:x8}");
    }

    private static void CompareAll(uint a, uint b)
    {
        var (x, y) = (quelnum.FromRaw(a), quelnum.FromRaw(b));
        Compare("+", a, b, x + y, SlowQuelnum.Add(a, b));
        // Flipping the sign bit turns the sum into a difference; a NaN operand is flipped too, so
        // the fast operator must do the same.
        Compare("-", a, b, x - y, SlowQuelnum.Add(a, b ^ quelnum.SignMask));
        Compare("*", a, b, x * y, SlowQuelnum.Multiply(a, b));
        Compare("/", a, b, x / y, SlowQuelnum.Divide(a, b));
        Compare("%", a, b, x % y, SlowQuelnum.Remainder(a, b));
    }

    [Fact]
    public void EdgePatternsAgree()
    {
        foreach (var a in _edges)
        {
            foreach (var b in _edges)
                CompareAll(a, b);
            Compare("sqrt", a, a, libm.sqrtf(quelnum.FromRaw(a)), SlowQuelnum.SquareRoot(a));
        }
    }

    [Fact]
    public void RandomPatternsAgree()
    {
        // The fixed seed makes a failing pair come up again on the next run.
        var random = new Random(2024);
        for (var i = 0; i < 60_000; i++)
        {
            // every other pair lies close together, where sums cancel and quotients are near one
            var a = (uint)random.NextInt64(1L << 32);
            // The mask lets the sign, the fraction and the low two exponent bits change, so the
            // exponent fields differ by at most 3.
            var b = i % 2 == 0 ? (uint)random.NextInt64(1L << 32) : a ^ (uint)(random.NextInt64(1L << 32) & 0x81ffffff);
            CompareAll(a, b);
            Compare("sqrt", a, a, libm.sqrtf(quelnum.FromRaw(a)), SlowQuelnum.SquareRoot(a));
        }
    }
}
