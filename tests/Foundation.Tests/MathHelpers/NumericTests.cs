/*
 * Tests the numeric helpers: tolerant float comparison, normalization, clamping, piecewise
 * remapping, and date arithmetic. The helpers are static and independent of each other, so each
 * test stands alone; most expectations sit on a boundary, where a changed comparison or rounding
 * would show.
 */
using QuarnMobile.MathHelpers;

namespace Foundation.Tests.MathHelpers;

public class NumericTests
{
    [Fact]
    public void FloatsCompareWithATolerance()
    {
        Assert.True(Floats.Approximately(1, 1.0000009f));
        Assert.False(Floats.Approximately(1, 1.000002f));
        // The bound near zero is eight times the smallest positive float, and is itself excluded.
        Assert.True(Floats.IsZero(7 * float.Epsilon));
        Assert.False(Floats.IsZero(8 * float.Epsilon));
    }

    [Fact]
    public void OnlyNormalizedValuesNormalize()
    {
        Assert.Equal(1, Floats.Normalize(0, 10, 10));
        // A value outside the range is reported, not clamped, with the computed 1.1 in the
        // exception. An empty range such as 3 to 3 throws too.
        Assert.Equal(1.1f, Assert.Throws<NormalizationException>(() => Floats.Normalize(0, 10, 11)).Data["Result"]);
        Assert.Throws<NormalizationException>(() => Floats.Normalize(3, 3, 3));
    }

    [Theory]
    [InlineData(-1f)]
    [InlineData(0f)]
    [InlineData(0.0625f)]
    [InlineData(0.17f)]
    [InlineData(0.3f)]
    [InlineData(0.375f)]
    [InlineData(0.4f)]
    [InlineData(0.56f)]
    [InlineData(0.7f)]
    [InlineData(0.8f)]
    [InlineData(0.95f)]
    [InlineData(1f)]
    [InlineData(2f)]
    public void PerimeterPointsMapToTheirAngle(float t)
    {
        // The perimeter starts in the middle of an edge and turns a corner after each odd half-edge.
        var halfEdges = Math.Clamp(t, 0f, 1f) * 8;
        // For t = 0.3 there are 2.4 half-edges, so edge is 1 and the point lies 0.4 past its
        // middle: 1/4 + atan(0.4)/τ ≈ 0.311. Values below 0 and above 1 count as the ends.
        var edge = (int)((halfEdges + 1) / 2);
        var expected = edge / 4.0 + Math.Atan(halfEdges - 2 * edge) / Math.Tau;
        Assert.Equal(expected, Floats.RemapCircleToSquare(t), 1e-6);
    }

    [Fact]
    public void IntegersClampWithTheLowerBoundWinning()
    {
        // With the bounds reversed, as in the first call, the lower bound of 10 is returned.
        Assert.Equal([10, 10, 0, 5], [Ints.Clamp(5, 10, 0), Ints.Clamp(15, 0, 10), Ints.Clamp(-1, 0, 10), Ints.Clamp(5, 0, 10)]);
        // Rounding goes towards positive infinity, so -7 becomes -5; exact multiples stay, and a
        // module of 0 yields 0 rather than a division error.
        Assert.Equal([-5, 10, 10, 0], [Longs.CeilByModule(-7, 5), Longs.CeilByModule(7, 5), Longs.CeilByModule(10, 5), Longs.CeilByModule(7, 0)]);
    }

    [Theory]
    [InlineData(0f, 0f)]
    [InlineData(5f, 50f)]
    [InlineData(10f, 100f)]
    [InlineData(15f, 125f)]
    [InlineData(20f, 150f)]
    public void ValuesRemapLinearlyBetweenPoints(float source, float target)
    {
        // The first point is left at its defaults, source 0 and target 0. A source of 15 lies
        // halfway between 10 and 20, hence 125; sources outside the points throw instead of
        // extrapolating.
        Remapper.PointAssociation[] points = [new(), new() { source = 10, target = 100 }, new() { source = 20, target = 150 }];
        Assert.Equal(target, Remapper.Remap(source, points));
        Assert.Throws<InvalidOperationException>(() => Remapper.Remap(-1, points));
        Assert.Throws<InvalidOperationException>(() => Remapper.Remap(21, points));
    }

    [Theory]
    [InlineData(0L)]
    [InlineData(1_700_000_000L)]
    [InlineData(-1L)]
    public void UnixTimesAreUtcWhateverTheZone(long seconds)
    {
        var time = DateTimes.FromUnixSeconds(seconds);
        Assert.Equal(DateTimeKind.Utc, time.Kind);
        Assert.Equal(DateTime.UnixEpoch.AddSeconds(seconds), time);
        // Parts of a second are rounded down even before the epoch: -1 s plus 999 ms is still -1,
        // where truncation towards zero would give 0.
        Assert.Equal(seconds, DateTimes.GetUnixSeconds(time.AddMilliseconds(999)));
        Assert.Equal(seconds * 1000, DateTimes.GetUnixMilliseconds(DateTimes.FromUnixMilliseconds(seconds * 1000)));
    }

    /// <summary>
    /// The last argument excludes the given day itself, so asking for Wednesday on a Wednesday
    /// moves a full week. The time of day is kept.
    /// </summary>
    [Fact]
    public void WeekDaysAreFoundInBothDirections()
    {
        var wednesday = new DateTime(2024, 5, 15, 12, 0, 0);
        Assert.Equal(wednesday, DateTimes.GetNextWeekDay(wednesday, DayOfWeek.Wednesday, false));
        Assert.Equal(wednesday.AddDays(7), DateTimes.GetNextWeekDay(wednesday, DayOfWeek.Wednesday, true));
        Assert.Equal(wednesday.AddDays(4), DateTimes.GetNextWeekDay(wednesday, DayOfWeek.Sunday, false));
        Assert.Equal(wednesday.AddDays(-5), DateTimes.GetPreviousWeekDay(wednesday, DayOfWeek.Friday, false));
        Assert.Equal(wednesday.AddDays(-7), DateTimes.GetPreviousWeekDay(wednesday, DayOfWeek.Wednesday, true));
    }
}
