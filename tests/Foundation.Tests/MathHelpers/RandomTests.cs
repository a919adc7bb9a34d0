using QuarnMobile.MathHelpers;

namespace Foundation.Tests.MathHelpers;

public class RandomTests
{
    /// <summary>Answers with given numbers, so that a test knows each draw, and fails on one too many.</summary>
    private sealed class Draws(params int[] numbers) : Random
    {
        private readonly Queue<int> _numbers = new(numbers);

        public int left => _numbers.Count;

        public override int Next(int maxValue) => Next(0, maxValue);

        public override int Next(int minValue, int maxValue)
        {
            var number = _numbers.Dequeue();
            Assert.InRange(number, minValue, maxValue - 1);
            return number;
        }

        public override void NextBytes(byte[] buffer)
        {
            for (var i = 0; i < buffer.Length; i++)
                buffer[i] = (byte)_numbers.Dequeue();
        }
    }

    [Fact]
    public void FractionsRoundUpToOneAtTheTop()
    {
        Assert.Equal(0.5f, RandomHelper.RandomNormalizedFloat(new Draws(1 << 30)));
        Assert.Equal(1, RandomHelper.RandomNormalizedFloat(new Draws(int.MaxValue - 1)));
        Assert.Equal(15, RandomHelper.RandomRange(10f, 20f, new Draws(1 << 30)));
        var direction = RandomHelper.RandomInsideCircle(2, new Draws(1 << 29, 1 << 30));
        Assert.Equal(0, direction.X, 1e-6f);
        Assert.Equal(1, direction.Y, 1e-6f);
    }

    [Fact]
    public void LongsTakeOneLittleEndianFill()
    {
        Assert.Equal(-5 + 258 % 100, RandomHelper.RandomLong(-5, 95, new Draws(2, 1, 0, 0, 0, 0, 0, 0)));
        Assert.Equal(7, RandomHelper.RandomLong(7, 7, new Draws()));
        Assert.Equal("min cannot be greater than max", Assert.Throws<Exception>(() => RandomHelper.RandomLong(1, 0, new Draws())).Message);
        Assert.Equal("min cannot be equal to long.MinValue", Assert.Throws<Exception>(() => RandomHelper.RandomLong(long.MinValue, 0, new Draws())).Message);
    }

    [Theory]
    [InlineData(new[] { 2, 3 }, 1, 0)]
    [InlineData(new[] { 2, 3 }, 2, 1)]
    [InlineData(new[] { 0, 5, 0 }, 0, 1)]
    [InlineData(new[] { 0, 5, 0 }, 4, 1)]
    public void WeightsDecideThePick(int[] weights, int draw, int expected)
    {
        Assert.Equal(expected, RandomHelper.RandomWeightIndex(weights, new Draws(draw)));
        var keys = weights.Select((weight, index) => (weight, index)).ToDictionary(pair => $"key{pair.index}", pair => pair.weight);
        Assert.Equal($"key{expected}", RandomHelper.RandomWeightedKey(keys, new Draws(draw)));
    }

    [Fact]
    public void ImpossibleWeightsAreRefused()
    {
        Assert.Throws<Exception>(() => RandomHelper.RandomWeightIndex([0, 0], new Draws()));
        Assert.Throws<Exception>(() => RandomHelper.RandomWeightIndex([3, -1, 4], new Draws()));
        Assert.Throws<OverflowException>(() => RandomHelper.RandomWeightIndex([int.MaxValue, 1], new Draws()));
    }

    [Fact]
    public void PoppingNeverTakesTheLastOfSeveral()
    {
        var list = new List<string> { "a", "b", "c" };
        var random = new Draws(1, 0);
        Assert.Equal(["b", "a", "c"], [Pop(), Pop(), Pop()]);
        Assert.Equal("List is empty", Assert.Throws<Exception>(Pop).Message);

        string Pop() => RandomHelper.PopRandomFromList(list, random);
    }

    [Fact]
    public void ADeckHoldsDifferentItemsInDrawnOrder()
    {
        int[] pool = [5, 6, 6, 7];
        Assert.Equal([6, 5], RandomHelper.SelectRandomArrayFromPool(pool, 2, new Draws(1, 2, 1, 0)));
        Assert.Equal(pool, RandomHelper.SelectRandomArrayFromPool(pool, 4, new Draws()));
        Assert.Throws<Exception>(() => RandomHelper.SelectRandomArrayFromPool(pool, 5, new Draws()));
        Assert.Throws<Exception>(() => RandomHelper.SelectRandomArrayFromPool([1, 1, 1], 2, new Draws()));
    }

    [Fact]
    public void ASubarrayRepeatsNoPosition()
    {
        int[] array = [1, 2, 3];
        Assert.Equal([2, 3], Arrays.GetRandomSubarray(array, 2, new Draws(1, 1)));
        Assert.Same(array, Arrays.GetRandomSubarray(array, 3, new Draws()));
        Assert.Throws<Exception>(() => Arrays.GetRandomSubarray(array, 4, new Draws()));
    }
}
