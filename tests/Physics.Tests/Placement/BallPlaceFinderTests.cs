/*
 * Puts balls on free, blocked and hopeless targets and checks where they end up. Tests name a ball
 * by its place in the list given to Create, counted from 0, then ask for a place or let
 * TryMoveBall and PlacePocketedBall act and read back GetPosition. The last test checks the circle
 * geometry of BallPlacingHelpers by itself.
 */
using Quelnum;
using static Billiard.Physics.TestTable;

namespace Billiard.Physics.Placement;

public class BallPlaceFinderTests
{
    private static float Distance(QVector2 a, QVector2 b) => (float)(a - b).length;

    /// <summary>
    /// Looks at the centre without the radius, so it catches a ball behind the cushion but not one
    /// that overlaps it.
    /// </summary>
    private static bool IsOnTable(QVector2 position) =>
        float.Abs((float)position.x) < 1.27f && float.Abs((float)position.y) < 0.635f;

    [Theory]
    [InlineData(0.5f, 0f)]
    [InlineData(0.057f, 0f)] // touches the ball in the middle
    public void KeepsAFreeTarget(float x, float y)
    {
        // The target 0.057 is 0.0572 from the middle ball, just over two radii of 0.0285, so it
        // must still count as free.
        var physics = Create((-0.0002f, 0), (1, 0));
        Assert.True(physics.FindSuitableBallPlace(Vector(x, y), BallRadius, out var place));
        Assert.Equal(Vector(x, y), place);
        Assert.True(physics.TryMoveBall(1, Vector(x, y)));
        Assert.Equal(Vector(x, y), physics.GetPosition(1));
    }

    [Theory]
    [InlineData(0.03f, 0f, 0.0572f, 0f)] // off the ball, straight away from it
    [InlineData(0f, 0f, -0.0572f, 0f)] // from its very centre, to the left
    [InlineData(0.5f, 0.62f, 0.5f, 0.6063f)] // off the cushion
    [InlineData(1.26f, 0.63f, 1.2472f, 0.619f)] // off the pocket
    public void ShiftsATakenTarget(float x, float y, float expectedX, float expectedY)
    {
        var physics = Create((0, 0));
        Assert.True(physics.FindSuitableBallPlace(Vector(x, y), BallRadius, out var place));
        // The tolerance of 0.005 is far wider than the gap of 0.0002 beyond contact (0.0572
        // against 0.057), so this fixes the direction of the shift but not the gap.
        Assert.True(Distance(Vector(expectedX, expectedY), place) < 5e-3f, place.ToString());
    }

    [Fact]
    public void StaysWhenThereIsNoPlace()
    {
        // between two balls that leave half a ball's room
        var physics = Create((-0.04f, 0), (0.04f, 0), (0.5f, 0));
        Assert.False(physics.GetSuitableBallPlacePosition(2, Vector(0, 0), out _));
        Assert.False(physics.TryMoveBall(2, Vector(0, 0)));
        Assert.Equal(Vector(0.5f, 0), physics.GetPosition(2));
        // Ball 1 stands at 0.04 and overlaps this target, while ball 0 is 0.07 away, more than two
        // radii.
        Assert.True(physics.GetSuitableBallPlacePosition(1, Vector(0.03f, 0), out _)); // it isn't in its own way
    }

    [Fact]
    public void RespotsOnTheTableWhenTheSpotIsCrowded()
    {
        // a row of balls on the cushion: the next free places of the ring lie behind it
        var row = Enumerable.Range(0, 8).Select(i => (0.6f + 0.058f * i, 0.6065f)).ToArray();
        // Inner balls have neighbours 0.058 away on both sides and end balls have room on one, so
        // each spot is tried, on a fresh table.
        for (var taken = 0; taken < row.Length; taken++)
        {
            var physics = Create([.. row, (-0.5f, 0)]);
            physics.SetBallPocketed(8);
            physics.PlacePocketedBall(8, Vector(row[taken].Item1, row[taken].Item2));

            var place = physics.GetPosition(8);
            Assert.True(IsOnTable(place), place.ToString());
            Assert.All(Enumerable.Range(0, 8), id => Assert.True(Distance(place, physics.GetPosition(id)) > 0.057f));
            Assert.False(physics.GetBallInfo(8).pocketed);
        }
    }

    [Fact]
    public void ReportsTheSpotOfAFullTable()
    {
        var physics = new BilliardPhysics(physicsConfig, tableConfig);
        var id = 0;
        // Balls 0.06 apart leave 0.003 between rims. The target (0.1, 0.1) overlaps the ball near
        // (0.08, 0.12), yet the placed ball must end up exactly there.
        for (var x = -1.24f; x < 1.27f; x += 0.06f)
            for (var y = -0.6f; y < 0.635f; y += 0.06f)
                physics.AddBall(Vector(x, y), BallRadius, QQuaternion.identity, id++, 0);
        physics.SetBallPocketed(0);
        physics.PlacePocketedBall(0, Vector(0.1f, 0.1f));
        Assert.Equal(Vector(0.1f, 0.1f), physics.GetPosition(0));
    }

    [Fact]
    public void FindsCirclesThatTouchTwoThings()
    {
        // The centre must be 1 + 4 = 5 from both circles, and half of 6 is 3, which leaves a
        // height of 4. The two results may come in either order.
        Assert.True(BallPlacingHelpers.GetCirclePositionsNextToTwoCircles(
            quelnum.One, Vector(0, 0), (quelnum)4f, Vector(6, 0), (quelnum)4f, out var first, out var second));
        Assert.True(Distance(Vector(3, 4), first) < 1e-4f || Distance(Vector(3, -4), first) < 1e-4f, first.ToString());
        Assert.Equal(8f, Distance(first, second), 1e-4);
        Assert.False(BallPlacingHelpers.IntersectCircles(Vector(0, 0), quelnum.One, Vector(3, 0), quelnum.One, out _, out _));

        // a floor with the open side up: left to right has its right below, so it runs right to left
        var floor = new Wall([Vector(10, 0), Vector(-10, 0)], [quelnum.Zero], 0);
        // Resting on the floor, a unit circle touches the given one when their centres are 2
        // apart: at (-2, 1) and (2, 1), hence 4 between them.
        var pair = BallPlacingHelpers.GetCirclePositionsNextToCircleAndWall(quelnum.One, Vector(0, 1), quelnum.One, floor);
        Assert.True(pair.hasPosition1 && pair.hasPosition2);
        Assert.Equal(4f, Distance(pair.position1, pair.position2), 1e-4);
        Assert.Equal(1f, (float)pair.position1.y, 1e-4);
    }
}
