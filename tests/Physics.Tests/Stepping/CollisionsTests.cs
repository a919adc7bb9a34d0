/*
 * Checks the velocity formulas for a ball that meets an idle, a frozen or a moving ball, or a
 * cushion. Each call takes the state before the hit and hands back velocities and an intensity,
 * with no world involved. Some cases have results worked out by hand; the random ones check what
 * must hold for any input, that momentum is kept and that energy isn't gained.
 */
using Quelnum;

namespace Billiard.Physics.Stepping;

public sealed class CollisionsTests
{
    private static readonly BilliardPhysicsConfig _config = TestTable.physicsConfig;

    [Fact]
    public void StruckBallTakesItsShareOfTheApproachSpeed()
    {
        // The struck ball gets 0.75 of the approach speed 2, which is 1.5, and the striker keeps
        // the other 0.5. The intensity is the full approach speed.
        Collisions.CircleWithIdleCircle(default, TestTable.Vector(2, 0), TestTable.Vector(1, 0), (quelnum)0.75f,
            out var striker, out var struck, out var intensity);

        Assert.Equal(TestTable.Vector(1.5f, 0), struck);
        Assert.Equal(TestTable.Vector(0.5f, 0), striker);
        Assert.Equal((quelnum)2f, intensity);
    }

    [Fact]
    public void FrozenBallThrowsTheOtherBack()
    {
        // Only the part towards the frozen ball turns back, 2 * 0.5 = 1; the sideways 1 stays.
        // Intensity here is the returned speed, not the approach speed.
        Collisions.CircleWithFrozenCircle(default, TestTable.Vector(2, 1), TestTable.Vector(1, 0), (quelnum)0.5f,
            out var after, out var intensity);

        Assert.Equal(TestTable.Vector(-1, 1), after);
        Assert.Equal((quelnum)1f, intensity);
    }

    [Fact]
    public void BallsKeepTheirCommonMomentum()
    {
        var random = new Random(1);
        for (var i = 0; i < 1000; i++)
        {
            var (velocity1, velocity2) = (Next(random, 10), Next(random, 10));
            Collisions.CircleWithCircle(Next(random, 1), velocity1, Next(random, 1), velocity2, _config.ballBallRecoveryFactor,
                out var after1, out var after2, out _);

            // Both balls count with equal mass, so the sum of velocities stands for the momentum.
            var change = after1 + after2 - (velocity1 + velocity2);
            Assert.InRange((float)change.length, 0, 1e-5f);
        }
    }

    [Fact]
    public void CushionReversesAndBrakesASquareHit()
    {
        // The normal points from the cushion to the table. A square hit without spin has no
        // sliding along the cushion, so the friction of 0.25 has nothing to act on and only the
        // factor 0.75 shows.
        Collisions.RotatingCircleWithWall(TestTable.Vector(0, 1), default, TestTable.BallRadius, TestTable.Vector(0, -1), (quelnum)0.75f, (quelnum)0.25f,
            out var velocity, out var spin, out var intensity);

        Assert.Equal(TestTable.Vector(0, -0.75f), velocity);
        Assert.Equal(QVector3.zero, spin);
        Assert.Equal(quelnum.One, intensity);
    }

    [Fact]
    public void SideSpinTurnsTheBallAtTheCushion()
    {
        var spin = new QVector3(quelnum.Zero, quelnum.Zero, (quelnum)50f);
        Collisions.RotatingCircleWithWall(TestTable.Vector(0, 1), spin, TestTable.BallRadius, TestTable.Vector(0, -1), _config.ballWallRecoveryFactor, _config.wallFriction,
            out var velocity, out var spinAfter, out _);

        Assert.NotEqual(0, (float)velocity.x);
        // The sideways speed is paid for with spin, which must shrink from 50 but not change
        // direction.
        Assert.InRange((float)spinAfter.z, 0, 49.9f);
    }

    [Fact]
    public void CushionAddsNoEnergy()
    {
        var random = new Random(1);
        for (var i = 0; i < 5000; i++)
        {
            var normal = QVector2.Normalize(Next(random, 1));
            var velocity = Next(random, 10);
            // A ball can hit a cushion only while moving against its normal, so a velocity that
            // points away is turned round first.
            if (QVector2.Dot(velocity, normal) >= quelnum.Zero)
                velocity = -velocity;
            var rolling = Next(random, 300);
            var spin = new QVector3(rolling.x, rolling.y, Next(random, 300).x);
            Collisions.RotatingCircleWithWall(velocity, spin, TestTable.BallRadius, normal, _config.ballWallRecoveryFactor, _config.wallFriction,
                out var velocityAfter, out var spinAfter, out _);

            // The factor leaves room for rounding in hits that lose next to nothing.
            Assert.True(Energy(velocityAfter, spinAfter) <= Energy(velocity, spin) * 1.00001, $"{velocity} {spin} at {normal}");
        }
    }

    private static double Energy(QVector2 velocity, QVector3 spin)
    {
        var (x, y, z) = ((double)(float)spin.x, (double)(float)spin.y, (double)(float)spin.z);
        // Twice the energy per unit of mass, with 2/5 of r squared for a solid sphere. The radius
        // is written out here and has to change along with TestTable.BallRadius.
        return (float)velocity.squaredLength + 0.4 * 0.0285 * 0.0285 * (x * x + y * y + z * z);
    }

    private static QVector2 Next(Random random, float size) =>
        TestTable.Vector((random.NextSingle() - 0.5f) * size, (random.NextSingle() - 0.5f) * size);
}
