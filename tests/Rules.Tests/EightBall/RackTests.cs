/*
 * Checks the order in which a seed racks the balls, and that a hard break on such a rack spreads
 * them. The first test pins exact orders, so a change in the shuffling shows at once.
 */
using System.Numerics;
using Client.Core;
using Common.Core.Helpers;
using Common.DataTypes;

namespace Rules.Tests.EightBall;

public class RackTests
{
    /// <summary>
    /// The cue ball stays first and the 8-ball in place 5. A seed's sign doesn't matter: -42 gives
    /// the order of 42.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 0, 4, 2, 14, 15, 8, 12, 11, 9, 3, 5, 13, 10, 7, 1, 6 })]
    [InlineData(42, new[] { 0, 9, 12, 10, 6, 8, 14, 5, 13, 3, 15, 4, 7, 1, 2, 11 })]
    [InlineData(-42, new[] { 0, 9, 12, 10, 6, 8, 14, 5, 13, 3, 15, 4, 7, 1, 2, 11 })]
    public void SeedDecidesWhereEachBallLies(int seed, int[] expected) =>
        Assert.Equal(expected, Rack.Arrange(Enum.GetValues<BallType>(), seed).Select(ball => (int)ball));

    [Fact]
    public void AFullBreakScattersTheRack()
    {
        var leftLying = Enumerable.Range(0, 20).Average(seed =>
        {
            var table = TestTable.Racked(seed);
            // Has to be read before the shot moves the balls; distances are measured from this
            // place.
            var middle = (Vector2)table.physics.GetPosition(5);
            table.Shoot(180, 1);
            return Enumerable.Range(1, 15).Count(id => Vector2.Distance((Vector2)table.physics.GetPosition(id), middle) < 8 * BilliardHelpers.BallRadius);
        });
        // On average at most 4 of the 15 balls may stay within 8 radii of the middle.
        Assert.InRange(leftLying, 0, 4);
    }
}
