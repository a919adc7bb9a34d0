using QuarnMobile.MathHelpers;

namespace Foundation.Tests.MathHelpers;

public class RangeTests
{
    [Fact]
    public void ARangeContainsBothBoundsAndRefusesReversedOnes()
    {
        var range = new Range<int>(new RangeRaw<int> { min = 3, max = 5 });
        Assert.Equal([false, true, true, true, false], new[] { 2, 3, 4, 5, 6 }.Select(range.InTheRange));

        var error = Assert.Throws<ArgumentOutOfRangeException>(() => new Range<int>(5, 4));
        Assert.Equal("min (5)", error.ParamName);
        Assert.StartsWith("Must be less than max (4).", error.Message);
        Assert.Equal((5, 4), ((int)error.Data["Min"]!, (int)error.Data["Max"]!));
    }

    [Fact]
    public void NotANumberIsBelowEverything()
    {
        Assert.False(new Range<float>(0, 1).InTheRange(float.NaN));
        Assert.True(new Range<float>(float.NaN, 1).InTheRange(float.NaN));
    }

    [Theory]
    [InlineData(BorderType.Included, BorderType.Included, new[] { true, true, true })]
    [InlineData(BorderType.Excluded, BorderType.Included, new[] { false, true, true })]
    [InlineData(BorderType.Included, BorderType.Excluded, new[] { true, true, false })]
    [InlineData(BorderType.Excluded, BorderType.Excluded, new[] { false, true, false })]
    public void BordersBelongToAFlexibleRangeOrNot(BorderType left, BorderType right, bool[] contained)
    {
        var range = new FlexibleRange<int>(new() { value = 0, type = left }, new() { value = 2, type = right });
        Assert.Equal(contained, new[] { 0, 1, 2 }.Select(range.InTheRange));
        Assert.False(range.InTheRange(-1) || range.InTheRange(3));
    }

    [Fact]
    public void AFlexibleRangeRefusesReversedAndUnknownBorders()
    {
        var raw = new FlexibleRangeRaw<int> { left = new() { value = 2 }, right = new() { value = 1 } };
        Assert.Equal("left (2)", Assert.Throws<ArgumentOutOfRangeException>(() => new FlexibleRange<int>(raw)).ParamName);
        var unknown = new FlexibleRange<int>(new() { type = (BorderType)7 }, new());
        Assert.Equal("FlexibleRange: unhandled border type 7", Assert.Throws<ArgumentOutOfRangeException>(() => unknown.InTheRange(0)).ParamName);
    }

    [Theory]
    [InlineData(0, 10, 0.25f, 3)]
    [InlineData(10, 0, 0.25f, 7)]
    [InlineData(0, 10, 1.5f, 10)]
    [InlineData(0, 10, -1f, 0)]
    public void WholeNumbersInterpolateWithHalvesAwayFromZero(long a, long b, float t, long expected) =>
        Assert.Equal(expected, Ranges.Lerp(a, b, t));

    [Fact]
    public void InterpolationHasAnInverse()
    {
        Assert.Equal(3, Ranges.Lerp(2f, 4f, 0.5f));
        Assert.Equal([0.5f, 1, 0], [Ranges.InverseLerp(2, 4, 3), Ranges.InverseLerp(0, 4, 5), Ranges.InverseLerp(2, 2, 9)]);
    }

    [Theory]
    [InlineData(0, 5, 5, 9, true, true)]
    [InlineData(0, 5, 5, 9, false, false)]
    [InlineData(0, 6, 5, 9, false, true)]
    [InlineData(0, 4, 5, 9, true, false)]
    public void TouchingIntervalsOverlapOnlyInclusively(long x1, long y1, long x2, long y2, bool inclusively, bool expected)
    {
        Assert.Equal(expected, Ranges.Overlaps(x1, y1, x2, y2, inclusively));
        Assert.Throws<Exception>(() => Ranges.Overlaps(3, 1, x2, y2, inclusively));
    }
}
