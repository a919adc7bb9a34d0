/*
 * Steps a world of up to 19 balls once and demands the same bits that FinishStep works out for
 * each ball alone. CreateBall draws the starting states, FinishStep predicts the ends, then
 * SimulateInternal runs, and GetBits turns both sides into text for comparison. The order of
 * operations in FinishStep is part of the check: floating-point results change when factors are
 * regrouped.
 */
using Quelnum;

namespace Billiard.Physics.Stepping;

/// <summary>Compares the motion of balls side by side with the same formulas written out for one ball.</summary>
public sealed class BallMotionTests
{
    private static readonly BilliardPhysicsConfig _config = TestTable.physicsConfig;

    [Fact]
    public void BallsSideBySideMoveLikeSingleOnes()
    {
        var random = new Random(1);
        for (var i = 0; i < 300; i++)
        {
            var balls = Enumerable.Range(0, random.Next(1, 20)).Select(id => CreateBall(random, id)).ToArray();
            var world = new World(_config, TestTable.tableConfig) { sleeping = false };
            foreach (var ball in balls)
                world.AddBall(ball);
            // ToArray makes the predictions run now. Left lazy, they would start from balls that
            // the simulation has already moved.
            var expected = balls.Select(FinishStep).Select(GetBits).ToArray();

            new Simulation(_config, world).SimulateInternal(1);

            Assert.Equal(expected, balls.Select(ball => GetBits(ball.info)));
        }
    }

    private static string GetBits(BallInfo info) => string.Join(' ', new[]
    {
        info.position.x, info.position.y, info.linearVelocity.x, info.linearVelocity.y,
        info.rotation.x, info.rotation.y, info.rotation.z, info.rotation.w,
        info.angularVelocity.x, info.angularVelocity.y, info.angularVelocity.z,
    }.Select(number => $"{number.RawValue:x8}"));

    // far apart, so that no ball meets another, and of all kinds: sliding, rolling, spinning on the spot, almost at rest
    private static Ball CreateBall(Random random, int id)
    {
        // Values spread evenly around zero, from -size / 2 to size / 2, so a speed of 4 means up
        // to 2 each way.
        quelnum Next(double size) => (quelnum)(float)((random.NextDouble() - 0.5) * size);
        // Balls 6 and 13 are smaller, so radii are mixed among balls moved together.
        var radius = id % 7 == 6 ? (quelnum)0.026f : TestTable.BallRadius;
        var speed = random.Next(4) switch { 0 => 4, 1 => 0.02, 2 => 1e-4, _ => 0 };
        var velocity = new QVector2(Next(speed), Next(speed));
        // The third kind rolls: with spin -v / r the contact speed v + w * r is about zero. For
        // v.x = 1 and r = 0.0285 that is a spin of about -35.1.
        var spin = random.Next(4) switch
        {
            0 => new QVector3(Next(200), Next(200), Next(200)),
            1 => new QVector3(Next(1), Next(1), Next(0.1)),
            2 => new QVector3(-(velocity.x / radius), -(velocity.y / radius), Next(2)),
            _ => default,
        };
        // Five columns 0.5 apart and rows 0.3 apart; the last ball, 18, stands at (0.5, 0.45).
        return new Ball
        {
            internalId = id,
            externalId = id,
            radius = radius,
            position = TestTable.Vector(-1 + id % 5 * 0.5f, -0.45f + id / 5 * 0.3f),
            rotation = QQuaternion.Normalize(new QQuaternion(Next(2), Next(2), Next(2), Next(2))),
            linearVelocity = velocity,
            angularVelocity = spin,
        };
    }

    private static BallInfo FinishStep(Ball ball)
    {
        var (v, w, r, dt) = (ball.linearVelocity, ball.angularVelocity, ball.radius, _config.timeStep);
        var info = ball.info;
        // Position and rotation use the velocities from before friction; slowing down shows in the
        // next step.
        info.position += v * dt;
        // Spin x and y are stored beside the velocity along the same axis, so they are swapped
        // around to form a rotation, in which side spin turns about y.
        info.rotation = Utilities.AngularRotation(ball.rotation, new QVector3(-(w.y * dt), w.z * dt, w.x * dt));

        var fiveHalves = (quelnum)5 / (quelnum)2;
        var fiveSevenths = (quelnum)5 / (quelnum)7;
        // The speed of the ball's lowest point over the cloth, which is zero when it rolls.
        var contact = new QVector2(v.x + w.x * r, v.y + w.y * r);
        var sliding = contact.length;
        if (sliding > (quelnum)0.001f)
        {
            var friction = QMath.Min(sliding, _config.linearDamping * dt);
            var change = new QVector2(contact.x / sliding * friction, contact.y / sliding * friction);
            // Friction changes spin 5/2 times as much as speed, as for a solid sphere, but no more
            // than ends the sliding. With sliding 0.01 and friction 0.004, spin could take 0.01,
            // yet only 0.006 is left.
            var spinChange = QVector2.ClampMagnitude(
                new QVector2(change.x * fiveHalves / r, change.y * fiveHalves / r),
                (sliding - friction) / r);
            v -= change;
            w -= new QVector3(spinChange.x, spinChange.y, quelnum.Zero);
        }

        // Read after the sliding step, since that may have changed v.
        var speed = v.length;
        if (speed > (quelnum)0.0001f)
        {
            var direction = new QVector2(v.x / speed, v.y / speed);
            var resistance = QMath.Min(speed, fiveSevenths * _config.angularDamping / r * dt);
            v = QVector2.ClampMagnitude(v, speed - resistance);
            // Speed falls and spin rises by the same amount at the rim, so a rolling ball goes on
            // rolling.
            w = new QVector3(w.x + direction.x * resistance / r, w.y + direction.y * resistance / r, w.z);
        }

        var spinResistance = quelnum.Abs(fiveHalves * (_config.angularDampingSpin / (r * r)) * dt);
        w = new QVector3(w.x, w.y, QMath.MoveTowards(w.z, quelnum.Zero, spinResistance));

        // Spins times the radius become speeds and can be added to the others. Below the threshold
        // both velocities are cleared together, so no slow remainder is carried on.
        var motion = quelnum.Abs(v.x) + quelnum.Abs(v.y) + quelnum.Abs(w.x * r) + quelnum.Abs(w.y * r) + quelnum.Abs(w.z * r);
        (info.linearVelocity, info.angularVelocity) = motion < _config.sleepVelocityTreshold ? (default, default) : (v, w);
        return info;
    }
}
