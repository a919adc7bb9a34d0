/*
 * Balls are copied in by Add, then Move and ApplyDampings work on the lane fields alone; the Ball
 * objects see nothing until Store or ApplySleeping writes the lanes back and empties the batch.
 * Store returns position and rotation, while ApplySleeping also returns the velocities and spins.
 * Each formula runs over all lanes, and a mask then picks the new or the old value lane by lane.
 * The radius and the values derived from it outlive a batch and are rebuilt only after a radius
 * has changed.
 */
using System.Runtime.CompilerServices;
using Quelnum;

namespace Billiard.Physics.Stepping;

/// <summary>
/// The motion of up to eight balls, computed side by side. Where only some of them slide, roll or turn, the others go
/// through the same formulas with harmless numbers and keep their old values.
/// </summary>
internal sealed class BallLanes(BilliardPhysicsConfig config)
{
    private static readonly QLanes _one = new(quelnum.One);
    /// <summary>
    /// Mass times radius squared over the moment of inertia of a solid ball, which turns a change
    /// of speed at the surface into a change of spin.
    /// </summary>
    private static readonly QLanes _fiveHalves = new((quelnum)5 / (quelnum)2);
    private static readonly QLanes _smallestTurn = new(quelnum.FromRaw(0x358637bd)); // 1e-6
    private static readonly QLanes _slidingLimit = new(quelnum.FromRaw(0x3a83126f)); // 0.001
    private static readonly QLanes _rollingLimit = new(quelnum.FromRaw(0x38d1b717)); // 0.0001

    private readonly QLanes _timeStep = new(config.timeStep);
    /// <summary>
    /// The speed that sliding takes off in one whole step, the same for a fast ball as for a slow
    /// one.
    /// </summary>
    private readonly QLanes _slidingFriction = new(config.linearDamping * config.timeStep);
    private readonly QLanes _rollingDamping = new((quelnum)5 / (quelnum)7 * config.angularDamping);
    private readonly QLanes _spinDamping = new(config.angularDampingSpin);
    private readonly QLanes _sleepVelocity = new(config.sleepVelocityTreshold);

    private readonly Ball[] _balls = new Ball[QLanes.Count];
    private int _count;
    private QLanes _positionX, _positionY;
    private QLanes _velocityX, _velocityY;
    private QLanes _spinX, _spinY, _spinZ;
    private QLanes _rotationX, _rotationY, _rotationZ, _rotationW;
    /// <summary>
    /// The fraction of the step that each ball had already covered when it was added.
    /// </summary>
    private QLanes _movedUpTo = new();

    // lanes without a ball hold an old one, or at first this harmless one at rest
    private QLanes _radius = _one;

    // follow from the radius, which hardly ever changes
    private bool _isRadiusNew = true;
    /// <summary>
    /// Valid only after UpdateResistances has run for the current radii, as these three fields are
    /// read without a further check.
    /// </summary>
    private QLanes.Divisor _radiusDivisor;
    private QLanes _rollingResistance;
    private QLanes _spinResistance;

    public bool isEmpty => _count == 0;
    public bool isFull => _count == QLanes.Count;

    /// <summary>
    /// The caller must check isFull first, because one ball more would index past the end of the
    /// array.
    /// </summary>
    public void Add(Ball ball)
    {
        var lane = _count++;
        _balls[lane] = ball;
        _positionX[lane] = ball.position.x;
        _positionY[lane] = ball.position.y;
        _velocityX[lane] = ball.linearVelocity.x;
        _velocityY[lane] = ball.linearVelocity.y;
        _spinX[lane] = ball.angularVelocity.x;
        _spinY[lane] = ball.angularVelocity.y;
        _spinZ[lane] = ball.angularVelocity.z;
        _rotationX[lane] = ball.rotation.x;
        _rotationY[lane] = ball.rotation.y;
        _rotationZ[lane] = ball.rotation.z;
        _rotationW[lane] = ball.rotation.w;
        // Comparing first spares the divisions in UpdateResistances for balls of equal size, even
        // across batches.
        if (_radius[lane] != ball.radius)
        {
            _radius[lane] = ball.radius;
            _isRadiusNew = true;
        }
        _movedUpTo[lane] = ball.movementNormalizedStep;
    }

    /// <summary>
    /// May run only once per batch, since _movedUpTo is not advanced here and a second call would
    /// start from the same fraction again. A ball at 0.25 that goes to 0.75 travels for half a time
    /// step; one already at 0.8 stays where it is.
    /// </summary>
    public void Move(quelnum nextStepNormalized)
    {
        var next = new QLanes(nextStepNormalized);
        var moves = next > _movedUpTo;
        var time = (next - _movedUpTo) * _timeStep;
        _positionX = QLanes.Select(moves, _positionX + _velocityX * time, _positionX);
        _positionY = QLanes.Select(moves, _positionY + _velocityY * time, _positionY);

        // the physics' spin (x, y, z) turns the ball on display about (-y, z, x)
        var x = -(_spinY * time);
        var y = _spinZ * time;
        var z = _spinX * time;
        var angle = QLanes.Sqrt(x * x + y * y + z * z);
        // Below this angle the axis is too short to give a dependable direction, so the rotation
        // stays as it is.
        var turns = moves & ~(angle < _smallestTurn);
        // Lanes that do not turn get 1 for x and for the angle, which keeps the length in
        // Normalize away from zero; their results are thrown away there.
        if (!turns.isNowhere)
            Turn(turns, QLanes.Select(turns, x, _one), y, z, QLanes.Select(turns, angle, _one));
    }

    /// <summary>
    /// The axis comes in unnormalised, with the angle as its length, so the cosine is multiplied by
    /// the angle too. For (0.2, 0, 0) this gives 0.2 * sin 0.1 and 0.2 * cos 0.1, a quaternion of
    /// length 0.2 that Normalize brings back to 1 without a division by the angle.
    /// </summary>
    private void Turn(QLanes turns, QLanes x, QLanes y, QLanes z, QLanes angle)
    {
        QLanes.SinCos(QLanes.Scale(angle, -1), out var sin, out var cos);
        Multiply(turns, x * sin, y * sin, z * sin, angle * cos);
    }

    // on its own like the next one, since the compiler expands only so many operators in one method
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Multiply(QLanes turns, QLanes x, QLanes y, QLanes z, QLanes w)
    {
        // The new turn is the left factor of the product, so it acts after the old rotation and
        // about the fixed axes of the table. Swapping the factors would turn the ball about its
        // own axes.
        var (bx, by, bz, bw) = (_rotationX, _rotationY, _rotationZ, _rotationW);
        Normalize(turns,
            w * bx + (x * bw + y * bz) - z * by,
            w * by + (y * bw + z * bx) - x * bz,
            w * bz + (z * bw + x * by) - y * bx,
            w * bw - (x * bx + y * by) - z * bz);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Normalize(QLanes turns, QLanes x, QLanes y, QLanes z, QLanes w)
    {
        // One division removes both the angle left in by Turn and the rounding drift of earlier
        // steps.
        var factor = _one / QLanes.Sqrt(x * x + y * y + z * z + w * w);
        _rotationX = QLanes.Select(turns, factor * x, _rotationX);
        _rotationY = QLanes.Select(turns, factor * y, _rotationY);
        _rotationZ = QLanes.Select(turns, factor * z, _rotationZ);
        _rotationW = QLanes.Select(turns, factor * w, _rotationW);
    }

    /// <summary>
    /// Sliding comes first because rolling resistance reads the velocities and spins that it leaves
    /// behind.
    /// </summary>
    public void ApplyDampings()
    {
        if (_isRadiusNew)
            UpdateResistances();
        ApplySlidingFriction();
        ApplyRollingResistance();

        // A spin no larger than the resistance becomes exactly zero instead of changing sign: with
        // a resistance of 0.5, -3 becomes -2.5 and 0.3 becomes 0.
        var spins = QLanes.Abs(_spinZ) > _spinResistance;
        _spinZ = QLanes.Select(spins, _spinZ - QLanes.CopySign(_spinResistance, _spinZ), default);
    }

    private void UpdateResistances()
    {
        _isRadiusNew = false;
        _radiusDivisor = new QLanes.Divisor(_radius);
        _rollingResistance = _rollingDamping / _radiusDivisor * _timeStep;
        _spinResistance = QLanes.Abs(_fiveHalves * (_spinDamping / (_radius * _radius)) * _timeStep);
    }

    // the cloth brakes the point of the ball that slides over it
    private void ApplySlidingFriction()
    {
        // The slip at the cloth, which is zero for a ball that rolls cleanly: velocity 2, radius
        // 0.5 and spin -4 give 2 - 4 * 0.5 = 0.
        var x = _velocityX + _spinX * _radius;
        var y = _velocityY + _spinY * _radius;
        var speed = QLanes.Sqrt(x * x + y * y);
        var slides = speed > _slidingLimit;
        if (slides.isNowhere)
            return;

        speed = QLanes.Select(slides, speed, _one);
        // Capped at the slip, so that friction cannot push the ball backwards.
        var friction = QLanes.Min(speed, _slidingFriction);
        var divisor = new QLanes.Divisor(speed);
        var changeX = x / divisor * friction;
        var changeY = y / divisor * friction;
        var spinChangeX = changeX * _fiveHalves / _radiusDivisor;
        var spinChangeY = changeY * _fiveHalves / _radiusDivisor;
        // Velocity has already taken its share of the slip, so spin may remove only the rest. With
        // slip 1 and friction 0.4 the spin would take 1.0 and is held to 0.6, which ends the slip
        // at zero instead of reversing it.
        ClampMagnitude(slides, ref spinChangeX, ref spinChangeY, (speed - friction) / _radiusDivisor);

        _velocityX = QLanes.Select(slides, _velocityX - changeX, _velocityX);
        _velocityY = QLanes.Select(slides, _velocityY - changeY, _velocityY);
        _spinX = QLanes.Select(slides, _spinX - spinChangeX, _spinX);
        _spinY = QLanes.Select(slides, _spinY - spinChangeY, _spinY);
    }

    /// <summary>
    /// maxLength must not be negative, since only its square is compared.
    /// </summary>
    private static void ClampMagnitude(QLanes where, ref QLanes x, ref QLanes y, QLanes maxLength)
    {
        var squaredLength = x * x + y * y;
        var tooLong = where & (squaredLength > maxLength * maxLength);
        if (tooLong.isNowhere)
            return;
        var length = new QLanes.Divisor(QLanes.Sqrt(QLanes.Select(tooLong, squaredLength, _one)));
        x = QLanes.Select(tooLong, x / length * maxLength, x);
        y = QLanes.Select(tooLong, y / length * maxLength, y);
    }

    private void ApplyRollingResistance()
    {
        var squaredSpeed = _velocityX * _velocityX + _velocityY * _velocityY;
        var speed = QLanes.Sqrt(squaredSpeed);
        var rolls = speed > _rollingLimit;
        speed = QLanes.Select(rolls, speed, _one);
        var divisor = new QLanes.Divisor(speed);
        var directionX = _velocityX / divisor;
        var directionY = _velocityY / divisor;
        var resistance = QLanes.Min(speed, _rollingResistance);

        // Speed and spin shrink together, so a rolling ball keeps rolling: velocity 2, spin -4 and
        // radius 0.5 become 1.9 and -3.8 under a resistance of 0.1.
        var rest = speed - resistance;
        var brakes = rolls & (squaredSpeed > rest * rest);
        _velocityX = QLanes.Select(brakes, directionX * rest, _velocityX);
        _velocityY = QLanes.Select(brakes, directionY * rest, _velocityY);
        _spinX = QLanes.Select(rolls, _spinX + directionX * resistance / _radiusDivisor, _spinX);
        _spinY = QLanes.Select(rolls, _spinY + directionY * resistance / _radiusDivisor, _spinY);
    }

    /// <summary>Hands the results back to the balls, of which the slow ones fall asleep, and becomes empty.</summary>
    public void ApplySleeping()
    {
        // Spins are multiplied by the radius to become surface speeds, and the absolute parts are
        // added up, so a single fast part is enough to keep the ball awake.
        var speed = QLanes.Abs(_velocityX) + QLanes.Abs(_velocityY)
            + QLanes.Abs(_spinX * _radius) + QLanes.Abs(_spinY * _radius) + QLanes.Abs(_spinZ * _radius);
        var sleeps = speed < _sleepVelocity;
        for (var i = 0; i < _count; i++)
        {
            var ball = _balls[i];
            StoreMotion(ball, i);
            ball.linearVelocity = new QVector2(_velocityX[i], _velocityY[i]);
            ball.angularVelocity = new QVector3(_spinX[i], _spinY[i], _spinZ[i]);
            // Rest comes after the writes above, which would otherwise overwrite what it sets, and
            // it needs the position just stored.
            if (sleeps[i].RawValue != 0)
                ball.Rest(ball.position);
        }
        _count = 0;
    }

    /// <summary>
    /// Velocities and spins are not written, so dampings applied to this batch would be lost here.
    /// </summary>
    public void Store()
    {
        for (var i = 0; i < _count; i++)
            StoreMotion(_balls[i], i);
        _count = 0;
    }

    private void StoreMotion(Ball ball, int lane)
    {
        ball.position = new QVector2(_positionX[lane], _positionY[lane]);
        ball.rotation = new QQuaternion(_rotationX[lane], _rotationY[lane], _rotationZ[lane], _rotationW[lane]);
    }
}
