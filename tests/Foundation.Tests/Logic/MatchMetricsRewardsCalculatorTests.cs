/*
 * Checks the points and hard currency earned from match metrics, including a calculator built
 * without a points cost.
 */
using Common.DataTypes;
using Common.Logic.Pve;

namespace Foundation.Tests.Logic;

public class MatchMetricsRewardsCalculatorTests
{
    /// <summary>
    /// Growth above the base comes in whole multiples of the denominator: 4, 7, 10, 13, then 19 for
    /// a denominator of 3. A denominator of 0 switches growth off instead of dividing by zero.
    /// </summary>
    [Theory]
    [InlineData(10, 1.5f, 2, 5, new[] { 10, 15, 20, 30, 45, 60 })]
    [InlineData(10, 1.5f, 2, 0, new[] { 10, 10, 10, 10, 10, 10 })]
    [InlineData(4, 0.7f, 1.3f, 3, new[] { 4, 4, 7, 10, 13, 19 })]
    public void AStreakGrowsInStepsOfTheDenominator(int basePoints, float a, float b, int denominator, int[] points)
    {
        var calculator = new MatchMetricsRewardsCalculator(new(0, [], new(basePoints, a, b, denominator)), new(0, 0));
        Assert.Equal(points, Enumerable.Range(1, 6).Select(calculator.GetPointsForStreak));
    }

    [Fact]
    public void WithoutAPointsCostOnlyGemsAreEarned()
    {
        var metrics = new MatchMetrics(9, 3, new Dictionary<HitCombo, int> { [HitCombo.BankShot] = 2, [HitCombo.KissShot] = 1 }, new Dictionary<int, int> { [2] = 2 });
        var withLikes = new MatchMetricsRewardsCalculator(new(3, new() { [HitCombo.BankShot] = 5 }, new(2, 1, 1, 1)), new(50, 5));
        var without = new MatchMetricsRewardsCalculator(null, new(50, 5));
        // Two bank shots at 5 give 10, and two streaks worth 4 give 8; the unpriced KissShot adds
        // nothing. Hard currency is 50 + 3 × 5 = 65.
        Assert.Equal((10 + 8 + 9, 0, 65), (withLikes.GetTotalPoints(metrics), without.GetTotalPoints(metrics), without.GetEarnHardCurrency(3)));
    }
}
