/*
 * Holds QLanes, which works on several numbers at once, to the exact bits of quelnum and libm.
 * Each round Next fills all lanes with pairs of one kind, the lane operation runs once, and Check
 * repeats it for each lane with the single-number version. The fixed random seed makes a failing
 * pair come back on the next run.
 */
using Quelnum;

namespace Billiard.Physics;

public sealed class QLanesTests
{
    /// <summary>Every lane gives the bits of the plain operator, whatever its neighbours hold.</summary>
    [Fact]
    public void GiveTheBitsOfSingleNumbers()
    {
        var random = new Random(1);
        for (var i = 0; i < 60_000; i++)
        {
            var (a, b) = (new QLanes(), new QLanes());
            for (var lane = 0; lane < QLanes.Count; lane++)
                (a[lane], b[lane]) = Next(random, i % 5);

            Check("+", a, b, a + b, (x, y) => x + y);
            Check("-", a, b, a - b, (x, y) => x - y);
            Check("*", a, b, a * b, (x, y) => x * y);
            Check("/", a, b, a / b, (x, y) => x / y);
            // A comparison yields a mask, all bits set for true and none for false, so NaN on
            // either side gives 0.
            Check(">", a, b, a > b, (x, y) => quelnum.FromRaw(x > y ? uint.MaxValue : 0));
            Check("sqrt", a, b, QLanes.Sqrt(a), (x, _) => libm.sqrtf(x));
            // Clearing the sign bit keeps negative inputs from ending as NaN, so more roots are
            // really computed.
            Check("sqrt of size", a, b, QLanes.Sqrt(QLanes.Abs(a)), (x, _) => libm.sqrtf(quelnum.FromRaw(x.RawValue & 0x7fffffff)));
            QLanes.SinCos(a, out var sin, out var cos);
            Check("sin", a, b, sin, (x, _) => libm.sinf(x));
            Check("cos", a, b, cos, (x, _) => libm.cosf(x));
        }
    }

    [Fact]
    public void CutToWholeNumbersLikeSingleNumbers()
    {
        // Cutting goes towards zero: -0.7 gives 0 and -300.1 gives -300. These eight entries need
        // at least eight lanes.
        var numbers = new[] { 0f, -0.7f, 0.99f, 1f, -1.5f, 17.9f, -300.1f, 16777215f };
        var lanes = new QLanes();
        for (var i = 0; i < numbers.Length; i++)
            lanes[i] = (quelnum)numbers[i];
        for (var i = 0; i < numbers.Length; i++)
            Assert.Equal((int)(quelnum)numbers[i], QLanes.ToInt32(lanes)[i]);
    }

    private static (quelnum, quelnum) Next(Random random, int kind)
    {
        var sign = random.Next(2) == 0 ? quelnum.SignMask : 0;
        uint Pattern() => (uint)random.NextInt64(1L << 32);
        // Bit patterns of positive floats rise with their value, so a range of patterns is a range
        // of sizes: 0x3a000000 to 0x42000000 runs from about 0.0005 to 32. The sign is drawn
        // apart.
        uint OfSizeBetween(int min, int max) => (uint)random.Next(min, max) | (random.Next(2) == 0 ? quelnum.SignMask : 0);
        // Nearly opposite pairs lose almost all digits when added: 1 and the pattern one step past
        // -1 leave -2^-23. In the last case a lies zero to two steps past a power of two and b one
        // to three steps below one, where rounding may carry into the exponent.
        return kind switch
        {
            // anything at all, NaNs, infinities and subnormals among them
            0 => (quelnum.FromRaw(Pattern()), quelnum.FromRaw(Pattern())),
            // as on a table, and zeros
            1 => (quelnum.FromRaw(OfSizeBetween(0x3a000000, 0x42000000)), quelnum.FromRaw(random.Next(4) == 0 ? sign : OfSizeBetween(0x3a000000, 0x42000000))),
            // far apart
            2 => (quelnum.FromRaw(OfSizeBetween(0x1f000000, 0x60000000)), quelnum.FromRaw(OfSizeBetween(0x1f000000, 0x60000000))),
            // nearly each other's opposite
            3 => OfSizeBetween(0x3f000000, 0x40800000) is var bits ? (quelnum.FromRaw(bits), quelnum.FromRaw((bits ^ quelnum.SignMask) + (uint)random.Next(3))) : default,
            // significands next to a power of two
            _ => (quelnum.FromRaw((uint)random.Next(100, 150) << 23 | sign | (uint)random.Next(3)), quelnum.FromRaw(((uint)random.Next(100, 150) << 23) - 1 - (uint)random.Next(3))),
        };
    }

    private static void Check(string operation, QLanes a, QLanes b, QLanes actual, Func<quelnum, quelnum, quelnum> expected)
    {
        // Raw values are compared because == would find NaN unequal to itself and take -0 for +0.
        for (var lane = 0; lane < QLanes.Count; lane++)
            if (actual[lane].RawValue != expected(a[lane], b[lane]).RawValue)
                Assert.Fail($"{a[lane].RawValue:x8} {operation} {b[lane].RawValue:x8} gave {actual[lane].RawValue:x8} in lane {lane}, not {expected(a[lane], b[lane]).RawValue:x8}");
    }
}
