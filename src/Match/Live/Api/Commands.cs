/*
 * Defines the commands that a live match sends through IExternalCommandsSender and receives from
 * IExternalCommandConsumer, one class for each kind of input or change. They carry data in public
 * fields and have no behaviour. Longer gestures, such as turning the cue or dragging a ball, are
 * split into a start command and later ones that give the time passed since that start. The class
 * itself tells the receiver what happened, so some commands need no fields.
 */
using Quelnum;

namespace Common.Core.Pool8.Api;

/// <summary>An input of either player, or a change that the server has made. Elapsed times count from the gesture's start.</summary>
public abstract class BaseCommand;

public sealed class HitCommand : BaseCommand;

public sealed class CallPocketCommand : BaseCommand
{
    public int pocketId;
}

public sealed class BallAimClickCommand : BaseCommand
{
    public int ballId;
}

public sealed class StartRotateCueCommand : BaseCommand
{
    public quelnum angle;
}

public sealed class RotateCueCommand : BaseCommand
{
    /// <summary>
    /// Counts from StartRotateCueCommand, which has no time of its own because it marks zero.
    /// </summary>
    public TimeSpan elapsedTimeSinceStartRotate;
    public quelnum angle;
}

/// <summary>Only sent: the opponent's pull begins with a value like any other.</summary>
public sealed class StartCuePullValueCommand : BaseCommand
{
    public quelnum cuePull;
    public quelnum forceNorm;
}

public sealed class SetCuePullValueCommand : BaseCommand
{
    public quelnum cuePull;
    public quelnum forceNorm;
    public TimeSpan elapsedTimeSinceStartCuePull;
}

public sealed class DragBallStartCommand : BaseCommand
{
    public int ballId;
    public QVector2 startPosition;
}

public sealed class DragBallCommand : BaseCommand
{
    public int ballId;
    public TimeSpan elapsedTimeSinceStartDrag;
    public QVector2 newPosition;
}

/// <summary>
/// Brings its own time and position, so the ball's final place needn't be taken from the last
/// DragBallCommand.
/// </summary>
public sealed class DragBallEndCommand : BaseCommand
{
    public int ballId;
    public TimeSpan elapsedTimeSinceStartDrag;
    public QVector2 newPosition;
}

/// <summary>
/// Shared by the start, the moves and the end of the gesture, so that code which needs only the
/// position can treat them alike.
/// </summary>
public abstract class BaseSpinPositionCommand : BaseCommand
{
    public QVector2 position;
}

/// <summary>
/// Adds no time, since the elapsed times of the other two count from here.
/// </summary>
public sealed class StartMoveSpinPositionCommand : BaseSpinPositionCommand;

public sealed class MoveSpinPositionCommand : BaseSpinPositionCommand
{
    public TimeSpan elapsedTimeSinceStartMove;
}

public sealed class EndMoveSpinPositionCommand : BaseSpinPositionCommand
{
    public TimeSpan elapsedTimeSinceStartMove;
}

public sealed class SetAutoChargeEnabledCommand : BaseCommand
{
    public bool value;
}

public sealed class RechargeCueCommand : BaseCommand;

public sealed class ConsumeCueChargeCommand : BaseCommand;

public sealed class ApplySoftDeltaCommand : BaseCommand
{
    /// <summary>
    /// A change to the amount and not a new total, so applying one command twice would count twice.
    /// </summary>
    public long delta;
}

public sealed class ApplyHardDeltaCommand : BaseCommand
{
    public long delta;
}

/// <summary>
/// Carries the cue's values as one set: the raw force beside the four of the specification, and the
/// two prediction coefficients. BilliardControllerDecorator.RefreshCueSpecification hands over the
/// same set.
/// </summary>
public sealed class SetCueParameters : BaseCommand
{
    public quelnum rawForce;
    public quelnum force;
    public quelnum spin;
    public quelnum bounce;
    public quelnum accuracy;
    public quelnum accuracyPredictCoefficient;
    public quelnum bouncePredictCoefficient;
}

/// <summary>
/// Serves for switching an effect on and off alike; isActive tells which.
/// </summary>
public sealed class SetCoreParametersBoosterEffectActiveCommand : BaseCommand
{
    /// <summary>
    /// Required, so an object initializer that leaves out the key doesn't compile.
    /// </summary>
    public required string effectKey;
    public bool isActive;
    public int participantIndex;
}

public sealed class ShowReactionCommand : BaseCommand
{
    public int participantIndex;
    public required string reactionKey;
}
