/*
 * Compares the cost of quelnum operations on two arrays that are filled once and then only read.
 * Each benchmark walks the arrays and folds its results into one returned number, so the compiler
 * can't drop the work. Times are divided by the number of pairs and still contain the loop and the
 * reading, which Nothing measures alone.
 */
using BenchmarkDotNet.Attributes;
using Quelnum;

/// <summary>
/// Times of single operations over a million operand pairs: random signs, fractions and sizes from 1/256 to 16, as on a
/// table, and far too many for a processor to learn its branches by heart.
/// </summary>
public class QuelnumBenchmarks
{
    private const int Pairs = 1 << 20;

    private readonly quelnum[] _a = new quelnum[Pairs];
    private readonly quelnum[] _b = new quelnum[Pairs];

    [GlobalSetup]
    public void Setup()
    {
        // A fixed seed gives the same operands in each run, so times can be compared between runs.
        var random = new Random(1);
        for (var i = 0; i < Pairs; i++)
            (_a[i], _b[i]) = (Next(random), Next(random));
    }

    /// <summary>
    /// The exponent is biased by 127 and the upper bound is exclusive: 119 gives 2^-8 = 1/256, and
    /// 130 gives 2^3 = 8, which the fraction raises to just under 16. Zero can't occur, so Divide
    /// has no zero divisor.
    /// </summary>
    private static quelnum Next(Random random) =>
        quelnum.FromParts(random.Next(2) == 1, (uint)random.Next(119, 131), (uint)random.Next(1 << 23));

    [Benchmark(OperationsPerInvoke = Pairs, Description = "reading the operands")]
    public uint Nothing()
    {
        var sum = 0u;
        for (var i = 0; i < _a.Length; i++)
            sum ^= _a[i].RawValue + _b[i].RawValue;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint Add()
    {
        var sum = 0u;
        for (var i = 0; i < _a.Length; i++)
            sum ^= (_a[i] + _b[i]).RawValue;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint Multiply()
    {
        var sum = 0u;
        for (var i = 0; i < _a.Length; i++)
            sum ^= (_a[i] * _b[i]).RawValue;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint Divide()
    {
        var sum = 0u;
        for (var i = 0; i < _a.Length; i++)
            sum ^= (_a[i] / _b[i]).RawValue;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint SquareRoot()
    {
        var sum = 0u;
        // About half the operands are negative and would yield NaN, so the sign is removed first;
        // the time includes that.
        for (var i = 0; i < _a.Length; i++)
            sum ^= libm.sqrtf(quelnum.Abs(_a[i])).RawValue;
        return sum;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint Compare()
    {
        var smaller = 0u;
        for (var i = 0; i < _a.Length; i++)
            smaller += _a[i] < _b[i] ? 1u : 0;
        return smaller;
    }

    [Benchmark(OperationsPerInvoke = Pairs)]
    public uint Sine()
    {
        var sum = 0u;
        for (var i = 0; i < _a.Length; i++)
            sum ^= libm.sinf(_a[i]).RawValue;
        return sum;
    }
}
