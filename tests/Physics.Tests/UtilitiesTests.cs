using Quelnum;

namespace Billiard.Physics;

public class UtilitiesTests
{
    private static QVector2 Vector(float x, float y) => new((quelnum)x, (quelnum)y);

    private static void AssertNear(QVector2 expected, QVector2 actual) =>
        Assert.True((float)(expected - actual).length < 1e-4f, $"expected {expected}, got {actual}");

    [Fact]
    public void TouchingBoxesOverlapAndEqualBoxesContainEachOther()
    {
        var a = Utilities.CircleAABB(Vector(0, 0), quelnum.One);
        var b = Utilities.CircleAABB(Vector(2, 0), quelnum.One);
        Assert.True(Utilities.AABBvsAABB(a, b));
        Assert.False(Utilities.AABBvsAABB(a, Utilities.CircleAABB(Vector(2.1f, 0), quelnum.One)));
        Assert.True(Utilities.AABBContainsAABB(a, a));
        Assert.False(Utilities.AABBContainsAABB(a, b));
        Assert.Equal(Utilities.MovingCircleAABB(Vector(0, 0), Vector(2, 0), quelnum.One), Utilities.ExpandAABB(a, b));
    }

    [Theory]
    [InlineData(10, 350, -20)]
    [InlineData(350, 10, 20)]
    [InlineData(0, 180, 180)]
    public void TurnsTheShortWay(int from, int to, int delta) =>
        Assert.Equal((quelnum)delta, Utilities.DeltaAngle((quelnum)from, (quelnum)to));

    [Theory]
    [InlineData(0, -1, 0)]
    [InlineData(90, 0, 1)]
    [InlineData(180, 1, 0)]
    [InlineData(270, 0, -1)]
    public void CueAngleRunsClockwiseFromTheLeft(int angle, float x, float y) =>
        AssertNear(Vector(x, y), Utilities.GetAngleDegDirection((quelnum)angle));

    [Fact]
    public void SlightestTurnKeepsEveryBit()
    {
        var rotation = new QQuaternion((quelnum)0.1f, (quelnum)0.2f, (quelnum)0.3f, (quelnum)0.9f);
        Assert.Equal(rotation, Utilities.AngularRotation(rotation, new QVector3((quelnum)9e-7f, quelnum.Zero, quelnum.Zero)));

        var turned = Utilities.AngularRotation(QQuaternion.identity, new QVector3(quelnum.Zero, quelnum.Zero, libm.half_pi));
        Assert.Equal(0.70710677f, (float)turned.z, 2e-3);
        Assert.Equal(0.70710677f, (float)turned.w, 2e-3);
    }

    [Fact]
    public void TangentsTouchTheCircle()
    {
        Utilities.GetPointToCircleTangents(Vector(0, 0), Vector(0, 5), (quelnum)3f, out var left, out var right, out var length);
        Assert.Equal(4f, (float)length, 1e-5);
        AssertNear(Vector(-0.6f, 0.8f), left);
        AssertNear(Vector(0.6f, 0.8f), right);

        Utilities.GetPointToCircleTangents(Vector(0, 4), Vector(0, 5), (quelnum)3f, out left, out right, out length);
        Assert.Equal(quelnum.Zero, length);
        AssertNear(Vector(-1, 0), left);
        AssertNear(Vector(1, 0), right);
    }

    [Fact]
    public void CirclePassesBetweenPointsAtItsRadius()
    {
        var (a, b) = (Vector(-1, 4), Vector(1, 4));
        Utilities.GetCircleToLinePointsDirectionsWithOffset(Vector(0, 0), (quelnum)0.25f, a, b, out var left, out var right);
        Assert.True(Utilities.IsPointOnLeftSide(right, left));
        Assert.Equal(0.25f, (float)quelnum.Abs(Utilities.DistanceToLineSigned(left, a)), 5e-3);
        Assert.Equal(0.25f, (float)quelnum.Abs(Utilities.DistanceToLineSigned(right, b)), 5e-3);
    }

    private static readonly BilliardPhysicsConfig _config = new()
    {
        linearDamping = (quelnum)2f, angularDamping = (quelnum)0.004f, angularDampingSpin = (quelnum)0.012f,
    };

    private static bool Move(float distance, float speed, out QVector2 position, out QVector2 velocity, out quelnum reached) =>
        Utilities.MoveBallToDistance(
            _config, (quelnum)distance, (quelnum)0.0285f, Vector(1, 0), Vector(speed, 0), default,
            out position, out velocity, out _, out reached);

    [Fact]
    public void BallSlidesThenRollsThenStops()
    {
        Assert.True(Move(0.1f, 2f, out var position, out var velocity, out _));
        AssertNear(Vector(1.1f, 0), position);
        Assert.Equal(float.Sqrt(4 - 2 * 2.1f * 0.1f), (float)velocity.x, 1e-3); // still sliding

        Assert.True(Move(2f, 2f, out position, out velocity, out _));
        AssertNear(Vector(3, 0), position);
        Assert.InRange((float)velocity.x, 0.1f, 5 / 7f * 2); // rolling takes over at 5/7 of the speed

        Assert.False(Move(200f, 2f, out position, out velocity, out var reached));
        Assert.Equal(0f, (float)velocity.x, 1e-5);
        AssertNear(Vector(1 + (float)reached, 0), position);
    }

    [Fact]
    public void BallAtRestStays()
    {
        Assert.False(Move(1f, 0f, out var position, out _, out var reached));
        Assert.Equal((Vector(1, 0), quelnum.Zero), (position, reached));
    }

    [Fact]
    public void EqualSeedsDrawEqualValues()
    {
        var (a, b) = (new Random(7), new Random(7));
        var point = Utilities.RandomInsideCircle((quelnum)2f, a);
        Assert.Equal(Utilities.RandomNormalizedDirection(b) * Utilities.RandomRange(quelnum.Zero, (quelnum)2f, b), point);
        Assert.Equal(b.Next(), a.Next());
        Assert.True(point.length <= (quelnum)2f);
    }

    [Fact]
    public void FindsTheClosestPocket()
    {
        BilliardPhysicsPocketConfig[] pockets = [new() { id = 4, position = Vector(1, 0) }, new() { id = 9, position = Vector(-1, 0) }];
        Assert.Equal(9, Utilities.GetClosestPocket(new(-0.5f, 3, 0), pockets, out var distance));
        Assert.Equal(0.5f, distance, 1e-6);
        Assert.Equal(-1, Utilities.GetClosestPocket(default, [], out distance));
    }
}
