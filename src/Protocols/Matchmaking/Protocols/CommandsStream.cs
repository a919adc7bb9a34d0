/*
 * Defines the commands by which the server passes on what a participant did, and the two channels
 * that carry them to a client. Each concrete command derives from BaseReliableCommand or
 * BaseUnreliableCommand, and that base decides which AddCommand accepts it, so the compiler
 * rejects a command on the wrong channel. The gestures (turning the cue, pulling it, dragging a
 * ball, moving the spin point) have a reliable start, unreliable updates and a reliable end with
 * the final value. The state, time, transaction and input index come from BaseCommand.
 */
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.Math;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CommandsStream;

/// <summary>
/// The sender gets an operation for each command, so it can follow the delivery of starts, ends and
/// one-off actions.
/// </summary>
public interface IReliableClient : IRpcProtocol<IReliableClient.ISender, IReliableClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AddCommand(BaseReliableCommand command);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddCommand(BaseReliableCommand command);
    }
}

/// <summary>
/// The attribute covers the whole protocol. Updates may be lost, and the void sender method gives
/// no operation by which to notice it.
/// </summary>
[Unreliable]
public interface IUnreliableClient : IRpcProtocol<IUnreliableClient.ISender, IUnreliableClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddCommand(BaseUnreliableCommand command);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddCommand(BaseUnreliableCommand command);
    }
}

/// <summary>Something that a participant did, as the server passes it on.</summary>
public abstract class BaseCommand
{
    /// <summary>None for what holds in any state.</summary>
    public int? stateId;

    public DateTime timestamp;
    public required TransactionId transactionId;
    /// <summary>
    /// Not marked required, so a command built without it compiles and holds the default value.
    /// </summary>
    public InputIndex inputIndex;
}

/// <summary>
/// Adds no data; it exists as the parameter type of IReliableClient.AddCommand.
/// </summary>
public abstract class BaseReliableCommand : BaseCommand;

public abstract class BaseUnreliableCommand : BaseCommand;

public sealed class ApplyHardDeltaCommand : BaseReliableCommand
{
    /// <summary>
    /// A change rather than a new total; the signed type leaves room for a decrease.
    /// </summary>
    public long delta;
}

public sealed class ApplySoftDeltaCommand : BaseReliableCommand
{
    public long delta;
}

/// <summary>
/// Comes down on the unreliable channel, although the input call BallAimClick goes up on the
/// reliable one.
/// </summary>
public sealed class BallAimClickCommand : BaseUnreliableCommand
{
    public int ballId;
}

public sealed class CallPocketCommand : BaseReliableCommand
{
    public int pocketId;
}

/// <summary>
/// Has no fields of its own, so the type alone tells the receiver what happened.
/// </summary>
public sealed class ConsumeCueChargeCommand : BaseReliableCommand;

/// <summary>Ends the gesture.</summary>
public sealed class DragBallReliableCommand : BaseReliableCommand
{
    public int ballId;
    public required Vector2 newPosition;
    public TimeSpan elapsedTime;
}

public sealed class DragBallStartReliableCommand : BaseReliableCommand
{
    public int ballId;
    public required Vector2 startDragPosition;
}

/// <summary>
/// Falls between DragBallStartReliableCommand and DragBallReliableCommand, and may repeat or be
/// lost.
/// </summary>
public sealed class DragBallUnReliableCommand : BaseUnreliableCommand
{
    public int ballId;
    /// <summary>
    /// The whole new position rather than an offset, so a later update makes up for a lost one.
    /// </summary>
    public required Vector2 newPosition;
    public TimeSpan elapsedTime;
}

public sealed class EndMoveSpinPositionReliableCommand : BaseReliableCommand
{
    public required Vector2 position;
    public TimeSpan elapsedTime;
}

/// <summary>
/// Carries no aim, pull or spin; those travel in the gesture commands.
/// </summary>
public sealed class HitCommand : BaseReliableCommand;

public sealed class MoveSpinPositionUnreliableCommand : BaseUnreliableCommand
{
    public required Vector2 position;
    public TimeSpan elapsedTime;
}

public sealed class RechargeCueCommand : BaseReliableCommand;

/// <summary>Ends the gesture.</summary>
public sealed class RotateCueReliableCommand : BaseReliableCommand
{
    public uint angle;
    public TimeSpan elapsedTime;
}

public sealed class RotateCueUnreliableCommand : BaseUnreliableCommand
{
    public uint angle;
    public TimeSpan elapsedTime;
}

public sealed class SetAutoChargeEnabledCommand : BaseReliableCommand
{
    public bool value;
}

public sealed class SetCoreParametersBoosterEffectActiveCommand : BaseReliableCommand
{
    public required string effectKey;
    public bool isActive;
    /// <summary>
    /// Needed because BaseCommand does not say which participant is meant.
    /// </summary>
    public int participantIndex;
}

/// <summary>
/// Holds the same seven values as NewMatchState.CueParameters, laid flat instead of split into
/// physics and predict.
/// </summary>
public sealed class SetCueParameters : BaseReliableCommand
{
    public uint rawForce;
    public uint force;
    public uint spin;
    public uint bounce;
    public uint accuracy;
    public uint accuracyPredictCoefficient;
    public uint bouncePredictCoefficient;
}

/// <summary>Ends the gesture.</summary>
public sealed class SetCuePullValueReliableCommand : BaseReliableCommand
{
    public uint cuePull;
    public uint forceNorm;
    public TimeSpan elapsedTime;
}

public sealed class SetCuePullValueUnreliableCommand : BaseUnreliableCommand
{
    public uint cuePull;
    public uint forceNorm;
    public TimeSpan elapsedTime;
}

public sealed class ShowReactionUnreliableCommand : BaseUnreliableCommand
{
    public int participantIndex;
    public required string reactionKey;
}

/// <summary>
/// Opens the pull with its first values; it has no elapsed time, unlike the updates and the end.
/// </summary>
public sealed class StartCuePullReliableCommand : BaseReliableCommand
{
    public uint cuePull;
    public uint forceNorm;
}

public sealed class StartMoveSpinPositionReliableCommand : BaseReliableCommand
{
    public required Vector2 position;
}

public sealed class StartRotateCueReliableCommand : BaseReliableCommand
{
    public uint angle;
}
