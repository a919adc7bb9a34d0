/*
 * Checks the geometry for aiming: cones of directions in which a ball can travel to a pocket, to
 * another ball or off a cushion. For a pot, the target ball's cone to the pocket is turned into
 * contact positions for the cue ball. For a cushion shot, the ball is mirrored and the way is
 * sought from its image. The last test joins the steps of a pot and lets the simulation prove the
 * aim.
 */
using Quelnum;
using static Billiard.Physics.TestTable;

namespace Billiard.Physics.Ai;

public class BilliardAiPhysicsTests
{
    private static QVector2 Direction(QVector2 from, QVector2 to) => QVector2.Normalize(to - from);

    [Theory]
    [InlineData(0.8f, 0.3f, 2)]
    [InlineData(0.2f, -0.2f, 4)]
    [InlineData(-1f, -0.5f, 5)]
    public void SeesAnOpenPocket(float x, float y, int pocketId)
    {
        var physics = Create((x, y));
        var debug = new BilliardAiPhysicsDebug();
        // The debug object receives a cone from the calculation; with no other ball on the table
        // its left edge is already the final one.
        var cone = physics.GetBallToPocketDirectionsCone(0, pocketId, quelnum.One, debug);
        Assert.False(cone.collapsed);
        Assert.True(cone.IsInsideCone(Direction(Vector(x, y), tableConfig.pockets[pocketId].position)));
        Assert.InRange((float)cone.GetConeAngle(), 0.02f, 0.9f);
        Assert.Equal(cone.left, debug.shrunkenCone.left);
    }

    [Fact]
    public void ObstacleNarrowsOrClosesTheWay()
    {
        var open = Create((0.5f, 0)).GetBallToPocketDirectionsCone(0, 2, quelnum.One);
        var narrowed = Create((0.5f, 0), (0.95f, 0.29f)).GetBallToPocketDirectionsCone(0, 2, quelnum.One);
        Assert.True(narrowed.collapsed || narrowed.GetConeAngle() < open.GetConeAngle());
        Assert.True(Create((0.5f, 0), (0.9f, 0.332f)).GetBallToPocketDirectionsCone(0, 2, quelnum.One).collapsed);
    }

    [Fact]
    public void ConeToABallEndsWhereItIsGrazed()
    {
        var physics = Create((0, 0), (0.5f, 0));
        var cone = physics.GetBallToBallDirectionsCone(0, 1, quelnum.One);
        // The balls graze when their centres pass two radii, 0.057, apart: asin(0.057 / 0.5) is
        // about 0.114 on either side, so the cone spans about 0.228 radians.
        var grazing = float.Asin(0.057f / 0.5f);
        Assert.Equal(2 * grazing, (float)cone.GetConeAngle(), 1e-3);
        // A ball described by position and radius must get the same left edge as ball 0 standing
        // there.
        Assert.Equal(cone.left, physics.GetCustomBallToBallDirectionsCone(0, Vector(0, 0), BallRadius, 1, quelnum.One).left);

        var blocked = Create((0, 0), (0.5f, 0), (0.25f, 0.02f)).GetBallToBallDirectionsCone(0, 1, quelnum.One);
        Assert.True(blocked.collapsed || blocked.GetConeAngle() < cone.GetConeAngle());
    }

    [Fact]
    public void CushionClosesTheWayToABallBehindItsCorner()
    {
        // deep in the side pocket's jaws, seen along the cushion
        var physics = Create((-0.9f, 0.6f), (0.01f, 0.672f));
        Assert.True(physics.GetBallToBallDirectionsCone(0, 1, quelnum.One).collapsed);
    }

    [Theory]
    [InlineData(1.25f, 0.615f, 2)]
    [InlineData(0f, -0.66f, 4)]
    [InlineData(0.5f, 0f, null)]
    public void KnowsTheBallInAPocketMouth(float x, float y, int? pocketId) =>
        Assert.Equal(pocketId, Create().aiPhysics.FindClosePocketId(Vector(x, y)));

    [Fact]
    public void FindsWhereToStrikeTheTarget()
    {
        var (cueBall, target) = (Vector(0, 0), Vector(0.5f, 0));
        var cone = new DirectionsCone(QVector2.Normalize(Vector(1, 0.3f)), QVector2.Normalize(Vector(1, 0.2f)));
        // The cone says where the target shall go, and the results are centres of the cue ball at
        // contact, one for each edge. They lie on the far side from the pocket: for the slope 0.3
        // about (0.445, -0.016).
        Assert.True(BilliardAiPhysicsHelpers.GetBallToTargetBallHitPositions(
            cueBall, BallRadius, target, BallRadius, cone, null, out var left, out var right));
        foreach (var contact in new[] { left, right })
        {
            var send = QVector2.Normalize(target - contact);
            Assert.Equal(0.057f, (float)(target - contact).length, 1e-5);
            Assert.InRange((float)(send.y / send.x), 0.199f, 0.301f);
        }

        // nobody sends a ball back towards himself
        var back = new DirectionsCone(Vector(-1, -0.1f), Vector(-1, 0.1f));
        Assert.False(BilliardAiPhysicsHelpers.GetBallToTargetBallHitPositions(
            cueBall, BallRadius, target, BallRadius, back, null, out _, out _));
    }

    [Fact]
    public void MirrorsInTheLineOfTheBallsCentre()
    {
        var physics = Create((0.3f, 0.2f), (0.3f, 0.6065f + 0.01f));
        Assert.True(physics.GetWallReflectedBallPosition(0, 1, 1, quelnum.One, out var mirrored));
        // The mirror line is y = 0.6065, where the ball's centre turns back, so 0.2 becomes 1.213
        // - 0.2 = 1.013.
        Assert.True((float)(mirrored - Vector(0.3f, 2 * 0.6065f - 0.2f)).length < 1e-5f, mirrored.ToString());
        // Ball 1 is already 0.01 past the line, so it gets no image and its own position comes
        // back.
        Assert.False(physics.GetWallReflectedBallPosition(1, 1, 1, quelnum.One, out mirrored));
        Assert.Equal(physics.GetPosition(1), mirrored);
    }

    [Fact]
    public void BankShotLeavesTheCushionTowardsItsTarget()
    {
        var physics = Create((0.3f, 0), (0.9f, 0));
        // The order matters: the image comes first, then the cone from the image to the target,
        // then the same cone as seen from the real ball, which is shrunk last.
        physics.GetWallReflectedBallPosition(0, 1, 1, quelnum.One, out var mirrored);
        var toTarget = physics.GetReflectedBallToBallDirectionsCone(0, mirrored, 1, 1, quelnum.One);
        var cone = physics.GetConeToWallReflectedCone(0, 1, 1, mirrored, toTarget, quelnum.One);
        cone = physics.ShrinkBallToReflectionWallCone(0, 1, cone, quelnum.One);
        Assert.False(cone.collapsed);
        // Both balls lie at y = 0, so the bounce is halfway between them, at x = (0.3 + 0.9) / 2 =
        // 0.6.
        Assert.True(cone.IsInsideCone(Direction(Vector(0.3f, 0), Vector(0.6f, 0.6065f))));

        var elsewhere = new DirectionsCone(Vector(1, 0.1f), Vector(1, -0.1f));
        Assert.True(physics.GetConeToWallReflectedCone(0, 1, 1, mirrored, elsewhere, quelnum.One).collapsed);

        var toPocket = physics.GetReflectedBallToPocketDirectionsCone(0, mirrored, BallRadius, 4, 1, quelnum.One);
        Assert.True(toPocket.IsInsideCone(Direction(mirrored, tableConfig.pockets[4].position)));
    }

    [Fact]
    public void KnowsWhetherAShotIsStrongEnough()
    {
        var physics = Create((0, 0), (0.5f, 0));
        bool Reached(float speed, float distance, QVector2 direction) =>
            physics.WillTargetBeReached([1], Vector(0, 0), BallRadius, (quelnum)distance, (quelnum)speed, direction);

        // The first shot arrives; the others change one argument each and are too slow, too far or
        // aimed aside.
        Assert.True(Reached(3f, 0.5f, Vector(1, 0)));
        Assert.False(Reached(0.3f, 0.5f, Vector(1, 0)));
        Assert.False(Reached(3f, 100f, Vector(1, 0)));
        Assert.False(Reached(3f, 0.5f, Vector(0, 1)));
    }

    [Theory]
    [InlineData(-0.6f, 0.1f, 0.5f, 0.2f, 2)]
    [InlineData(-0.6f, 0.1f, 0.5f, 0.2f, 3)]
    [InlineData(0.3f, 0.3f, 0.1f, -0.2f, 4)]
    [InlineData(1f, -0.1f, -0.7f, 0.4f, 0)]
    [InlineData(0.6f, 0f, -0.9f, -0.35f, 5)]
    public void BallGoesWhereTheConesSay(float cueX, float cueY, float targetX, float targetY, int pocketId)
    {
        var physics = Create((cueX, cueY), (targetX, targetY));
        var toPocket = physics.GetBallToPocketDirectionsCone(1, pocketId, quelnum.One);
        Assert.True(BilliardAiPhysicsHelpers.GetBallToTargetBallHitPositions(
            physics.GetPosition(0), BallRadius, physics.GetPosition(1), BallRadius, toPocket, null, out var left, out var right));

        // The contact positions are normalized as they are, so they count from the cue ball's
        // centre and not from the middle of the table.
        physics.Hit(0, (quelnum)3f, DirectionsCone.GetMidDirection(QVector2.Normalize(left), QVector2.Normalize(right)), default);
        // Single steps stop at the moment of pocketing, while the ball's position can still be
        // compared with the pocket. On a miss the sleeping world ends the loop, and the check
        // below fails.
        while (!physics.GetBallInfo(1).pocketed && !physics.sleeping)
            physics.Simulate(1);
        Assert.True(physics.GetBallInfo(1).pocketed);
        Assert.True((float)(physics.GetPosition(1) - tableConfig.pockets[pocketId].position).length < 0.08f);
    }
}
