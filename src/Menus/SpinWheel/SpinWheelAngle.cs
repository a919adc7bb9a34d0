/*
 * Works out the angle of the wheel through a chain of states, each with a constant acceleration
 * and a set time. Start leaves Idle, Tick moves the angle and calls Next when the time of a state
 * is up, and Enter sets state, speed, acceleration and time together. Stop or Release is meant for
 * the time of speeding up or even turning, which has no end until one of them is called.
 */
namespace Client.Ui.Utilities.SpinWheelAngle;

public enum State
{
    Idle,
    Acceleration,
    EvenlyRotation,
    Deceleration,
    FallingBackAcceleration,
    FallingBackDeceleration,
}

/// <summary>
/// The motion of a wheel, in turns and seconds: it speeds up, turns until it is told where to stop, runs out on that sector,
/// and is pushed back a little by the pointer where it came to rest on a handle.
/// </summary>
public sealed class Utility(
    int sectorsCount, float wheelDeceleration, float forwardPointerDeviationOffset, float backwardPointerDeviationOffset, float pointerAcceleration,
    Random? random = null)
{
    private const double Accuracy = .001;

    private readonly Random _random = random ?? Random.Shared;
    private double _angle;
    private double _velocity;
    private double _acceleration;
    private double _timeLeft = double.PositiveInfinity;
    /// <summary>
    /// Kept through braking, so that direction is still known when _velocity has come down to 0.
    /// </summary>
    private double _desiredVelocity;
    private double? _normalizedStopAngle;

    public State state { get; private set; }

    /// <summary>From 0 up to 1; sector k is under the pointer from k / n up to (k + 1) / n.</summary>
    public float normalizedAngle => (float)Fraction(_angle) % 1;

    private int direction => Math.Sign(_desiredVelocity);

    public void AddAngle(float angle)
    {
        RequireIdle();
        _angle += angle;
    }

    public void Start(float startVelocity, float targetVelocity, float accelerationDuration)
    {
        if (accelerationDuration < 0)
            throw new InvalidStartParametersException(accelerationDuration);
        RequireIdle();
        (_desiredVelocity, _normalizedStopAngle) = (targetVelocity, null);
        // A duration of 0 avoids the division; the next Tick ends the state at once, and
        // TurnEvenly sets the target speed.
        Enter(State.Acceleration, startVelocity, accelerationDuration > 0 ? (targetVelocity - startVelocity) / accelerationDuration : 0, accelerationDuration);
    }

    public void Stop(int sectorIndex)
    {
        if (sectorIndex < 0 || sectorIndex >= sectorsCount)
            throw new InvalidStopParametersException(sectorIndex, sectorsCount);
        // A random point at least .001 off either border: sector 2 of 8 gives .251 to .374.
        var point = (double)sectorIndex / sectorsCount + Accuracy + (1.0 / sectorsCount - 2 * Accuracy) * _random.NextDouble();
        // The angle at which braking has to begin: from 1.5 turns per second, a brake of .5 takes
        // 2.25 turns. The forward offset is added on top: at .01 the wheel comes to rest from .261
        // to .384, clear of the handle behind it, and where the handle ahead has bent the pointer,
        // the push takes it back into sector 2.
        _normalizedStopAngle = point + direction * (forwardPointerDeviationOffset - _desiredVelocity * _desiredVelocity / (2 * wheelDeceleration));
        // While the wheel speeds up the angle is only stored, and TurnEvenly reads it when that
        // state ends.
        if (state == State.EvenlyRotation)
            TurnEvenly();
    }

    /// <summary>Lets the wheel run out wherever it will.</summary>
    public void Release()
    {
        // In even turning this leaves no way to go, so the next Tick begins to brake.
        _normalizedStopAngle = _angle;
        if (state == State.EvenlyRotation)
            TurnEvenly();
    }

    /// <summary>Each state begins at the very moment that the last one ended, however long the frame is.</summary>
    public void Tick(float deltaTime)
    {
        for (double left = deltaTime; ; Next())
        {
            var time = Math.Min(left, _timeLeft);
            _angle += _velocity * time + _acceleration * time * time / 2;
            _velocity += _acceleration * time;
            left -= time;
            // The rest of the frame goes to the next state: if .02 seconds were left and the frame
            // has .05, .03 are spent after Next. Idle lasts forever, which ends the loop.
            if ((_timeLeft -= time) > 0)
                return;
        }
    }

    private static double Fraction(double value) => value - Math.Floor(value);

    private void Next()
    {
        switch (state)
        {
            case State.Acceleration:
                TurnEvenly();
                break;
            case State.EvenlyRotation:
                RunOut(State.Deceleration);
                break;
            case State.Deceleration when GetPointerDeviationDistance() is > 0 and var distance:
                // The time follows from distance = acceleration * time^2 / 2, starting from rest.
                Enter(State.FallingBackAcceleration, 0, -direction * pointerAcceleration, Math.Sqrt(2 * distance / pointerAcceleration));
                break;
            case State.FallingBackAcceleration:
                RunOut(State.FallingBackDeceleration);
                break;
            default:
                Enter(State.Idle, 0, 0, double.PositiveInfinity);
                break;
        }
    }

    /// <summary>
    /// Fraction gives the way ahead in the direction of travel, under one turn: forwards from 3.2
    /// to a stop at -1.95 it is .85 turns.
    /// </summary>
    private void TurnEvenly() => Enter(State.EvenlyRotation, _desiredVelocity, 0,
        _normalizedStopAngle is { } stop ? Fraction((stop - _angle) * direction) / Math.Abs(_desiredVelocity) : double.PositiveInfinity);

    /// <summary>
    /// Brakes against the present speed, not against direction, since falling back runs the other
    /// way.
    /// </summary>
    private void RunOut(State next) => Enter(next, _velocity, -Math.Sign(_velocity) * wheelDeceleration, Math.Abs(_velocity) / wheelDeceleration);

    private void Enter(State next, double velocity, double acceleration, double duration)
        => (state, _velocity, _acceleration, _timeLeft) = (next, velocity, acceleration, duration);

    /// <summary>How far the last handle has bent the pointer; 0 once it has slipped past.</summary>
    private double GetPointerDeviationDistance()
    {
        // The way since the handle first touched the pointer. At rest on .38, with 8 sectors and
        // offsets of .01, .39 * 8 = 3.12 leaves .12 / 8 = .015, within the limit of .02.
        var distance = Fraction((_angle * direction + backwardPointerDeviationOffset) * sectorsCount) / sectorsCount;
        return distance > forwardPointerDeviationOffset + backwardPointerDeviationOffset ? 0 : distance;
    }

    private void RequireIdle()
    {
        if (state != State.Idle)
            throw new WrongStateException(State.Idle, state);
    }
}

public sealed class InvalidStartParametersException : Exception
{
    public InvalidStartParametersException(float accelerationDuration) : base("Invalid start parameters")
        => Data["accelerationDuration"] = accelerationDuration;
}

public sealed class InvalidStopParametersException : Exception
{
    public InvalidStopParametersException(int sectorIndex, int sectorsCounts) : base("Invalid stop parameters")
        => (Data["sectorIndex"], Data["sectorsCounts"]) = (sectorIndex, sectorsCounts);
}

public sealed class WrongStateException : Exception
{
    public WrongStateException(State targetState, State currentState) : base("Wrong current state")
        => (Data["targetState"], Data["currentState"]) = (targetState, currentState);
}
