using Client.Core;
using Common.DataTypes;

namespace Rules.Tests.EightBall;

public class RackTests
{
    [Theory]
    [InlineData(1, new[] { 0, 4, 2, 14, 15, 8, 12, 11, 9, 3, 5, 13, 10, 7, 1, 6 })]
    [InlineData(42, new[] { 0, 9, 12, 10, 6, 8, 14, 5, 13, 3, 15, 4, 7, 1, 2, 11 })]
    [InlineData(-42, new[] { 0, 9, 12, 10, 6, 8, 14, 5, 13, 3, 15, 4, 7, 1, 2, 11 })]
    public void SeedDecidesWhereEachBallLies(int seed, int[] expected) =>
        Assert.Equal(expected, Rack.Arrange(Enum.GetValues<BallType>(), seed).Select(ball => (int)ball));
}
