/*
 * Checks the engine's small helpers one by one, without an engine: the object pool, damping, noise
 * and random numbers.
 */
namespace Orvex;

public class HelperTests
{
    [Fact]
    public void APoolReusesAndRefusesADoubleReturn()
    {
        var destroyed = 0;
        var pool = new ObjectPool<object>(() => new object(), onDestroy: _ => destroyed++, maxFree: 1);
        var first = pool.Get();
        var second = pool.Get();
        pool.Release(first);
        Assert.Throws<InvalidOperationException>(() => pool.Release(first));
        // The one free place is taken by first, so second is destroyed instead of kept.
        pool.Release(second);
        Assert.Equal(1, destroyed);
        Assert.Same(first, pool.Get());
        // Get has just taken first out again, so the pool holds nothing that Clear could destroy.
        pool.Clear();
        Assert.Equal(1, destroyed);
    }

    [Fact]
    public void DampingArrivesWithoutOvershooting()
    {
        float value = 0, velocity = 0;
        for (var i = 0; i < 120; i++)
        {
            var next = Smooth.Damp(value, 10, ref velocity, .3f, 1 / 60f);
            // The lower bound is the value before, so a step back fails as well as a step past 10.
            Assert.InRange(next, value, 10);
            value = next;
        }
        Assert.Equal(10, value, .01f);
    }

    [Fact]
    public void NoiseIsSmoothAndWithinItsRange()
    {
        var last = Noise.Perlin(0, .5f);
        // Both start at the opposite end, so the last two checks also fail if the noise stays in a
        // narrow band around the middle.
        float least = 1, most = 0;
        for (var x = .01f; x < 300; x += .01f)
        {
            var value = Noise.Perlin(x, x * .37f + .5f);
            Assert.InRange(value - last, -.05f, .05f);
            least = Math.Min(least, value);
            most = Math.Max(most, value);
            last = value;
        }
        Assert.InRange(least, 0, .2f);
        Assert.InRange(most, .8f, 1);
    }

    [Fact]
    public void RandomRangesKeepTheirEnds()
    {
        // A fixed seed makes the draws the same in each run.
        var random = new RandomNumbers(new Random(5));
        var numbers = Enumerable.Range(0, 200).Select(_ => random.Range(1, 4)).Distinct().Order();
        // The upper end is left out, except that equal ends give that number itself.
        Assert.Equal([1, 2, 3], numbers);
        Assert.Equal(7, random.Range(7, 7));
        Assert.All(Enumerable.Range(0, 200), _ => Assert.InRange(random.insideUnitCircle.Length(), 0, 1));
    }
}
